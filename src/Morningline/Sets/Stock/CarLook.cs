using Stage.Scene;

namespace Morningline.Sets;

/// <summary>What tells one kind of car body from another. Lengths are in metres, from half-way between the bogies and from the lower edge of the walls.</summary>
/// <param name="Stripes">The livery from the lower edge up: each colour with the height at which it ends.</param>
sealed record CarLook((float Top, Color Color)[] Stripes, Color RoofColor)
{
    public float Front { get; init; } = 10.1f;

    public float Rear { get; init; } = 10.1f;

    /// <summary>The end with the cab; none on a car between others.</summary>
    public CarFace? Face { get; init; }

    /// <summary>How much the walls lean inwards up to the eaves.</summary>
    public float Lean { get; init; }

    /// <summary>The middles of the doors from the rear on.</summary>
    public float[] Doors { get; init; } = [-7.3f, -2.43f, 2.43f, 7.3f];

    public float DoorWidth { get; init; } = 1.3f;

    /// <summary>They part in the middle of the door. A single leaf slides towards the middle of the car.</summary>
    public bool TwoLeafDoors { get; init; } = true;

    /// <summary>The colour of the doors; by default they have the livery's.</summary>
    public Color? DoorColor { get; init; }

    public float WindowWidth { get; init; } = 0.94f;

    public float PillarWidth { get; init; } = 0.13f;

    public float Sill { get; init; } = 0.98f;

    public float Lintel { get; init; } = 1.86f;

    public Color FrameColor { get; init; } = Color.Rgb(70, 72, 76);

    public Color SeatColor { get; init; } = Color.Rgb(150, 44, 52);

    /// <summary>Otherwise they stand along the walls.</summary>
    public bool SeatsInRows { get; init; }

    /// <summary>The air-conditioning on the roof: from where to where.</summary>
    public (float From, float To)[] Coolers { get; init; } = [(-4.6f, -1.2f), (1.2f, 4.6f)];

    public float CoolerHeight { get; init; } = 0.34f;

    /// <summary>How far the body reaches down between the bogies.</summary>
    public float WellDepth { get; init; }

    /// <summary>Where the saloon ends towards the front.</summary>
    public float SaloonEnd => Face?.Partition ?? Front - 0.05f;

    /// <summary>The heights at which the slope of the front changes.</summary>
    IEnumerable<float> FrontBends => Face?.End.Slope.Select(corner => corner.X).Where(height => height is > 0 and < CarSection.Eaves) ?? [];

    public Color LiveryAt(float height)
    {
        int stripe = 0;
        while (stripe + 1 < Stripes.Length && height > Stripes[stripe].Top)
            stripe++;
        return Stripes[stripe].Color;
    }

    /// <summary>The heights at which the colour of the walls changes, or their slope.</summary>
    public IEnumerable<float> EdgeHeights() =>
        [-WellDepth, 0, CarSection.Waist, .. Stripes.Select(stripe => stripe.Top), .. FrontBends, CarSection.Eaves];

    /// <summary>Where something upright stands in the middle of the front, before whatever slopes behind it.</summary>
    public float Foremost(float middle, float height) => MathF.Max(FrontAt(0, middle - height / 2), FrontAt(0, middle + height / 2));

    /// <summary>Where the front is at a place across the car and at a height.</summary>
    public float FrontAt(float across, float height) => Front - (Face?.End.SetBackAt(across, height) ?? 0);
}
