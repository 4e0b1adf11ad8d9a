using Morningline.Zorvel;
using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Uses the strips of land that two lines leave between them. No street leads there: people grow vegetables, and whoever keeps the tracks stores what that takes.</summary>
static class SpareLand
{
    const double FromTrack = 7.8;

    /// <summary>Each of its two tracks has one half of a strip. A narrower one stays grass.</summary>
    const float NarrowestHalf = 3.5f;

    /// <summary>Neighbours do the same.</summary>
    const int LotsOfAKind = 5;

    static readonly Color soil = Color.Rgb(142, 126, 104);
    static readonly Color pole = Color.Rgb(186, 172, 136);
    static readonly Color solarCells = Color.Rgb(58, 74, 108);
    static readonly Color steel = Color.Rgb(168, 172, 174);
    static readonly Color rust = Color.Rgb(134, 104, 86);
    static readonly Color concrete = Color.Rgb(180, 177, 168);
    static readonly Color[] greens = [Color.Rgb(112, 146, 80), Color.Rgb(138, 164, 92), Color.Rgb(96, 128, 78), Color.Rgb(150, 168, 110)];

    public static void Build(Plot plot, in TrackPiece piece, int side)
    {
        if (piece.Structure == Structure.Tunnel)
            return;
        foreach (double pos in piece.Every(LinesideRow.Frontage))
        {
            double part = piece.PartAt(pos);
            if (plot.Survey.Tracks.Next(piece.PlaceAt(pos), side, 2 * LinesideRow.Reach) is not { } next)
                continue;
            float depth = (float)(Math.Abs(next.Away) / 2 - FromTrack);
            ZPoint middle = piece.Beside(part, side * (FromTrack + depth / 2));
            if (depth < NarrowestHalf || !plot.Survey.Ground.IsFree(middle, FromTrack) || !LinesideRow.IsBuildable(plot.Survey, middle, Cover.Town) || StreetGrid.ToCrossStreet(middle, piece.From.ang.y) < LinesideRow.Frontage / 2)
                continue;
            Dice dice = new(Noise.Hash((int)middle.x, (int)middle.z));
            Lot lot = Lot.Level(plot, middle, Lot.Facing(piece, part, side), (float)LinesideRow.Frontage - 0.8f, depth - 0.6f);
            if (lot.Drop < 1)
                BuildOnLot(plot, lot, Noise.Hash((int)(pos / LinesideRow.Frontage) / LotsOfAKind, side + piece.Track.name.Length), ref dice);
        }
    }

    static void BuildOnLot(Plot plot, in Lot lot, uint kind, ref Dice dice)
    {
        switch (kind % 8)
        {
            case < 4 when dice.Chance(0.12f):
                Greenhouses.Shed(plot, lot.Part(0, 0, 5.5f, Math.Min(lot.Depth, 4)));
                break;
            case < 4:
                Vegetables(plot, lot, ref dice);
                break;
            case 4:
                SolarPanels(plot.Far, lot);
                break;
            case 5:
                TrackStores(plot.Near, lot, ref dice);
                break;
            default:
                for (int i = dice.Below(4); i > 0; i--)
                    Greenery.WildBush(plot, plot.ToWorld(lot.At(dice.Between(-0.5f, 0.5f) * lot.Width, 0, dice.Between(-0.5f, 0.5f) * lot.Depth)), ref dice);
                break;
        }
    }

    /// <summary>Beds side by side, and on some of them poles on which beans climb.</summary>
    public static void Vegetables(Plot plot, in Lot lot, ref Dice dice)
    {
        const float bedWidth = 1.3f, poleSpacing = 1.2f;
        (float x, float z) = (lot.Width / 2, lot.Depth / 2);
        plot.Far.Box(lot, new(-x, -lot.Drop - 0.2f, -z), new(x, 0.08f, z), soil);
        for (float left = -x + 0.3f; left + bedWidth < x; left += bedWidth + 0.3f)
        {
            if (dice.Chance(0.2f))
                continue;
            Color green = dice.Of(greens);
            if (!dice.Chance(0.2f))
                plot.Near.Box(lot, new(left, 0, -z + 0.3f), new(left + bedWidth, dice.Between(0.16f, 0.38f), z - 0.3f), green);
            else
                for (float at = -z + 0.9f; at < z - 0.5f; at += poleSpacing)
                    plot.Near.Lathe(lot.At(left + bedWidth / 2, 0, at), 5, (_, ring) => ring == 0 ? green : pole, (0, 0.5f), (1.5f, 0.1f), (1.9f, 0.02f));
        }
    }

    /// <summary>A row of panels that face the sun at noon, wherever the line runs.</summary>
    static void SolarPanels(Shape far, in Lot lot)
    {
        const float panelDepth = 2.6f;
        bool across = MathF.Abs(lot.Right.X) < 0.7f;
        Lot field = across ? lot.Turned() : lot;
        if (field.Back.Z < 0)
            field = field.FromBehind();
        float x = field.Width / 2 - 0.2f;
        for (float z = -field.Depth / 2; z + panelDepth < field.Depth / 2; z += panelDepth + 1)
        {
            Vector3 a = field.At(-x, 0.5f, z), b = field.At(-x, 0.95f, z + panelDepth), c = field.At(x, 0.95f, z + panelDepth), d = field.At(x, 0.5f, z);
            far.Quad(a, b, c, d, solarCells).Quad(d, c, b, a, steel);
            far.Box(field, new(-x + 0.5f, -lot.Drop, z + panelDepth - 0.5f), new(-x + 0.6f, 0.85f, z + panelDepth - 0.4f), steel).Box(field, new(x - 0.6f, -lot.Drop, z + panelDepth - 0.5f), new(x - 0.5f, 0.85f, z + panelDepth - 0.4f), steel);
        }
    }

    /// <summary>Rails on their supports, and sleepers in stacks.</summary>
    static void TrackStores(Shape near, in Lot lot, ref Dice dice)
    {
        float x = lot.Width / 2;
        for (float z = -0.8f; z < 0; z += 0.3f)
            near.Box(lot, new(-x, 0.25f, z), new(x, 0.4f, z + 0.08f), rust);
        foreach (float support in (ReadOnlySpan<float>)[-0.7f, 0, 0.7f])
            near.Box(lot, new(support * x - 0.1f, -lot.Drop, -1), new(support * x + 0.1f, 0.25f, 0.2f), concrete);
        for (int i = dice.Below(3); i > 0; i--)
            near.Box(lot, new(3.2f * i - 6, -lot.Drop, 0.8f), new(3.2f * i - 3.8f, dice.Between(0.4f, 1.1f), 2.2f), concrete);
    }
}
