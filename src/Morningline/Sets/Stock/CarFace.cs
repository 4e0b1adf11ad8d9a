using Stage.Scene;

namespace Morningline.Sets;

/// <summary>A lamp, or a pair of them on both sides of the middle, in metres.</summary>
readonly record struct LampSpot(float Right, float Up, float Radius);

/// <summary>What belongs to a cab: the car's end with its lamps and its sign.</summary>
sealed record CarFace(CarEnd End, LampSpot Head, LampSpot Tail)
{
    /// <summary>The middle of the sign that tells the train's type and where it goes.</summary>
    public float SignHeight { get; init; } = 2.2f;

    public float SignHalfWidth { get; init; } = 0.62f;

    /// <summary>None without a skirt below the cab.</summary>
    public float SkirtDepth { get; init; }

    /// <summary>How high the car's number stands in the middle of the front.</summary>
    public float NumberHeight { get; init; } = 0.87f;

    public float NumberSize { get; init; } = 0.1f;

    public Color NumberColor { get; init; } = Color.White;

    public Color SkirtColor { get; init; } = Color.Rgb(84, 88, 92);

    /// <summary>A wiper on each side of the middle: its foot and its tip, to the right and up.</summary>
    public (Vector2 Foot, Vector2 Tip) Wiper { get; init; } = (new(0.72f, 0.99f), new(0.98f, 1.5f));

    /// <summary>Where the saloon ends and the cab begins, from half-way between the bogies.</summary>
    public float Partition { get; init; } = 8.15f;
}
