using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Builds the way into a station from the street: a lit hall with ticket gates below the station's name.</summary>
static class StationEntrance
{
    /// <summary>Half as wide as the hall is open, and how high.</summary>
    const float Half = 4.2f, Door = 2.9f;

    const float Canopy = 1.3f, Thick = 0.15f;

    /// <summary>A step above the pavement.</summary>
    const float Floor = 0.28f;

    /// <summary>Half as wide as the glass shaft in which stairs and a lift go on upwards.</summary>
    const float Shaft = 2.4f;

    static readonly Color wall = Color.Rgb(226, 222, 212);
    static readonly Color tiles = Color.Rgb(206, 200, 188);
    static readonly Color floor = Color.Rgb(178, 172, 162);
    static readonly Color dark = Color.Rgb(76, 84, 92);
    static readonly Color white = Color.Rgb(246, 247, 246);
    static readonly Color band = Color.Rgb(206, 56, 44);
    static readonly Color ink = Color.Rgb(28, 32, 38);
    static readonly Color green = Color.Rgb(80, 200, 130);
    static readonly Color glass = Color.Rgb(158, 186, 198);
    static readonly Color screen = Color.Rgb(150, 196, 214);

    static readonly Exposure inside = new(0.15f, 1.5f);

    /// <param name="height">Of the hall, on its lot.</param>
    /// <param name="platforms">How high the shaft leads.</param>
    public static void Build(Plot plot, in Lot lot, StationName name, float height, float platforms)
    {
        (float x, float z) = (lot.Width / 2, lot.Depth / 2);
        Shape far = plot.Far, near = plot.Near;
        far.Box(lot, new(-x, -lot.Drop, -z), new(-Half, height, z), wall).Box(lot, new(Half, -lot.Drop, -z), new(x, height, z), wall);
        far.Box(lot, new(-Half, Door, -z), new(Half, height, z), wall);
        far.Exposure = inside;
        far.Quad(lot.At(-Half, 0, z - 0.1f), lot.At(-Half, Door, z - 0.1f), lot.At(Half, Door, z - 0.1f), lot.At(Half, 0, z - 0.1f), tiles);
        far.Quad(lot.At(-Half, Door, z), lot.At(-Half, Door, -z), lot.At(Half, Door, -z), lot.At(Half, Door, z), white);
        far.Deck(lot, new(-Half, Floor, -z), new(Half, Floor, z), floor);
        far.Exposure = ShelterLight.Sign;
        far.Box(lot, new(-x + 0.3f, Door + 0.1f, -z - 0.1f), new(x - 0.3f, height - 0.1f, -z), white);
        far.Exposure = Exposure.Open;
        if (platforms > height + 1)
            far.Walls(lot, new(-Shaft, height, -z + 0.6f), new(Shaft, platforms, z - 0.6f), glass);
        near.Exposure = ShelterLight.Sign;
        near.FrontPanel(lot with { Depth = lot.Depth + 0.2f }, -x + 0.3f, Door + 0.1f, x - 0.3f, Door + 0.2f, band);
        Furnish(near, lot, z);
        near.Exposure = Exposure.Open;
        near.Box(lot, new(-Half - 0.4f, Door - Thick, -z - Canopy), new(Half + 0.4f, Door, -z), dark);
        float middle = (Door + 0.2f + height - 0.1f) / 2;
        lot.Write(plot, name.Japanese + "駅", 0.52f, -1.6f, middle, ink);
        lot.Write(plot, name.Latin + " Station", 0.24f, 2.7f, middle, ink);
    }

    /// <summary>Gates, and machines for tickets on the left of them.</summary>
    static void Furnish(Shape near, in Lot lot, float z)
    {
        near.Exposure = inside;
        for (float gate = -1.4f; gate < Half; gate += 1.1f)
            near.Box(lot, new(gate - 0.12f, 0, -0.3f), new(gate + 0.12f, 1, 1.3f), dark);
        for (float machine = -Half + 0.2f; machine < -2; machine += 0.9f)
            near.Box(lot, new(machine, 0, z - 0.6f), new(machine + 0.8f, 1.9f, z - 0.1f), dark);
        near.Exposure = new(0, 2.5f);
        for (float gate = -1.4f; gate < Half; gate += 1.1f)
            near.Deck(lot, new(gate - 0.08f, 1.02f, -0.2f), new(gate + 0.08f, 1.02f, 0.2f), green);
        Lot machines = lot with { Depth = -2 * (z - 0.6f) };
        for (float machine = -Half + 0.2f; machine < -2; machine += 0.9f)
            near.FrontPanel(machines, machine + 0.1f, 1.1f, machine + 0.7f, 1.7f, screen);
    }
}
