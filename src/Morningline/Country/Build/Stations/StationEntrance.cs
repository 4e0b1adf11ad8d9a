using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Builds the way into a station from the street: a lit hall with ticket gates below the station's name.</summary>
static class StationEntrance
{
    const float HalfOpening = 4.2f, OpeningHeight = 2.9f;
    const float CanopyDepth = 1.3f, CanopyThickness = 0.15f;
    const float FloorHeight = 0.28f;

    /// <summary>Stairs and a lift go on upwards in a shaft of glass.</summary>
    const float HalfShaft = 2.4f;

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
    static readonly Exposure glowing = new(0, 2.5f);

    public static void Build(Plot plot, in Lot lot, StationName name, float hallHeight, float shaftTop)
    {
        (float halfWidth, float halfDepth) = (lot.Width / 2, lot.Depth / 2);
        Shape far = plot.Far, near = plot.Near;
        far.Box(lot, new(-halfWidth, -lot.Drop, -halfDepth), new(-HalfOpening, hallHeight, halfDepth), wall).Box(lot, new(HalfOpening, -lot.Drop, -halfDepth), new(halfWidth, hallHeight, halfDepth), wall);
        far.Box(lot, new(-HalfOpening, OpeningHeight, -halfDepth), new(HalfOpening, hallHeight, halfDepth), wall);
        far.Exposure = inside;
        far.Quad(lot.At(-HalfOpening, 0, halfDepth - 0.1f), lot.At(-HalfOpening, OpeningHeight, halfDepth - 0.1f), lot.At(HalfOpening, OpeningHeight, halfDepth - 0.1f), lot.At(HalfOpening, 0, halfDepth - 0.1f), tiles);
        far.Quad(lot.At(-HalfOpening, OpeningHeight, halfDepth), lot.At(-HalfOpening, OpeningHeight, -halfDepth), lot.At(HalfOpening, OpeningHeight, -halfDepth), lot.At(HalfOpening, OpeningHeight, halfDepth), white);
        far.Deck(lot, new(-HalfOpening, FloorHeight, -halfDepth), new(HalfOpening, FloorHeight, halfDepth), floor);
        far.Exposure = ShelterLight.Sign;
        far.Box(lot, new(-halfWidth + 0.3f, OpeningHeight + 0.1f, -halfDepth - 0.1f), new(halfWidth - 0.3f, hallHeight - 0.1f, -halfDepth), white);
        far.Exposure = Exposure.Open;
        if (shaftTop > hallHeight + 1)
            far.Walls(lot, new(-HalfShaft, hallHeight, -halfDepth + 0.6f), new(HalfShaft, shaftTop, halfDepth - 0.6f), glass);
        near.Exposure = ShelterLight.Sign;
        near.FrontPanel(lot with { Depth = lot.Depth + 0.2f }, -halfWidth + 0.3f, OpeningHeight + 0.1f, halfWidth - 0.3f, OpeningHeight + 0.2f, band);
        Furnish(near, lot, halfDepth);
        near.Exposure = Exposure.Open;
        near.Box(lot, new(-HalfOpening - 0.4f, OpeningHeight - CanopyThickness, -halfDepth - CanopyDepth), new(HalfOpening + 0.4f, OpeningHeight, -halfDepth), dark);
        float middle = (OpeningHeight + 0.2f + hallHeight - 0.1f) / 2;
        lot.Write(plot, name.Japanese + "駅", 0.52f, -1.6f, middle, ink);
        lot.Write(plot, name.Latin + " Station", 0.24f, 2.7f, middle, ink);
    }

    /// <summary>Gates, and machines for tickets on the left of them.</summary>
    static void Furnish(Shape near, in Lot lot, float halfDepth)
    {
        for (float gate = -1.4f; gate < HalfOpening; gate += 1.1f)
        {
            near.Exposure = inside;
            near.Box(lot, new(gate - 0.12f, 0, -0.3f), new(gate + 0.12f, 1, 1.3f), dark);
            near.Exposure = glowing;
            near.Deck(lot, new(gate - 0.08f, 1.02f, -0.2f), new(gate + 0.08f, 1.02f, 0.2f), green);
        }
        Lot machines = lot with { Depth = -2 * (halfDepth - 0.6f) };
        for (float machine = -HalfOpening + 0.2f; machine < -2; machine += 0.9f)
        {
            near.Exposure = inside;
            near.Box(lot, new(machine, 0, halfDepth - 0.6f), new(machine + 0.8f, 1.9f, halfDepth - 0.1f), dark);
            near.Exposure = glowing;
            near.FrontPanel(machines, machine + 0.1f, 1.1f, machine + 0.7f, 1.7f, screen);
        }
    }
}
