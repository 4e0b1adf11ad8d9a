using Morningline.Zorvel;
using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Where a line runs through the fields, now and then something stands so near that one looks at it: a bed of vegetables with someone at work, a small truck, a fruit tree, a stone saint, some graves.</summary>
static class Wayside
{
    /// <summary>From the track to the middle of such a place.</summary>
    const float Nearest = 13, Farthest = 21;

    const float UsedLotShare = 0.28f;

    static readonly Color granite = Color.Rgb(164, 164, 160);
    static readonly Color slab = Color.Rgb(188, 186, 178);
    static readonly Color timber = Color.Rgb(120, 98, 80);
    static readonly Color tile = Color.Rgb(92, 98, 106);
    static readonly Color red = Color.Rgb(200, 70, 56);

    public static void Build(Plot plot, in TrackPiece piece, int side)
    {
        if (piece.Structure == Structure.Tunnel || plot.Survey.Stations.IsAt(piece) || !plot.Survey.Tracks.IsOutermost(piece, side, 2 * LinesideRow.Reach))
            return;
        foreach (double pos in piece.Every(LinesideRow.Frontage))
        {
            Dice dice = new(Noise.Hash((int)pos, side + (int)piece.Track.length));
            double part = piece.PartAt(pos);
            ZPoint middle = piece.Beside(part, side * dice.Between(Nearest, Farthest));
            if (!dice.Chance(UsedLotShare) || Fields.IsFlooded(middle) || !LinesideRow.IsBuildable(plot.Survey, middle, Cover.Field)
                || !plot.Survey.Ground.IsFree(middle, Nearest - 2) || !Streets.IsClear(plot.Survey, middle, Nearest - 2) || StreetGrid.ToCrossStreet(middle, piece.From.ang.y) < LinesideRow.Frontage)
                continue;
            Lot lot = Lot.Level(plot, middle, Lot.Facing(piece, part, side), dice.Between(4, 9.5f), 4.5f);
            if (lot.Drop < 0.7f)
                BuildOnLot(plot, lot, ref dice);
        }
    }

    static void BuildOnLot(Plot plot, in Lot lot, ref Dice dice)
    {
        switch (dice.Below(12))
        {
            case < 4:
                SpareLand.Vegetables(plot, lot, ref dice);
                if (dice.Chance(0.6f))
                    plot.Stand(Person.Farmer.MeshIn(Shelter.Sky), Matrix4x4.CreateRotationY(dice.Between(0, MathF.Tau)) * Matrix4x4.CreateTranslation(lot.At(lot.Width / 2 + 0.6f, 0, dice.Between(-2, 2))), near: true);
                break;
            case < 6:
                ParkedCar.ParkTruck(plot.Near, lot.Part(0, 0, 2, 4).Turned());
                break;
            case < 9:
                Greenery.Tree(plot, lot, 0, 0, ref dice);
                break;
            case 9:
                Saint(plot.Near, lot);
                break;
            case 10:
                Graves(plot.Near, lot, ref dice);
                break;
            default:
                for (int i = 0; i < 4; i++)
                    Greenery.Bush(plot, lot, (i - 1.5f) * 1.6f, dice.Between(-0.5f, 0.5f), dice.Between(0.7f, 1.2f), 0.8f);
                break;
        }
    }

    /// <summary>With a red bib, below a small roof.</summary>
    static void Saint(Shape near, in Lot lot)
    {
        near.Box(lot, new(-0.9f, -lot.Drop - 0.2f, -0.7f), new(0.9f, 0.35f, 0.7f), slab);
        foreach (float post in (ReadOnlySpan<float>)[-0.75f, 0.75f])
            near.Box(lot, new(post - 0.05f, 0.35f, -0.5f), new(post + 0.05f, 1.75f, -0.4f), timber);
        near.Box(lot, new(-0.8f, 0.35f, 0.45f), new(0.8f, 1.75f, 0.55f), timber).Gable(lot, 1.8f, 1.3f, 1.75f, 0.6f, tile, timber);
        near.Lathe(lot.At(0, 0.35f, 0.1f), 6, (_, ring) => ring == 1 ? red : granite, (0, 0.2f), (0.5f, 0.2f), (0.72f, 0.12f), (0.8f, 0.14f), (0.95f, 0.13f), (1.04f, 0));
    }

    static void Graves(Shape near, in Lot lot, ref Dice dice)
    {
        for (float x = -lot.Width / 2 + 0.8f; x < lot.Width / 2; x += 1.5f)
            foreach (float z in (ReadOnlySpan<float>)[-1.2f, 1.2f])
            {
                float height = dice.Between(1.2f, 1.8f);
                near.Box(lot, new(x - 0.55f, -lot.Drop - 0.2f, z - 0.55f), new(x + 0.55f, 0.25f, z + 0.55f), slab);
                near.Box(lot, new(x - 0.36f, 0.25f, z - 0.36f), new(x + 0.36f, 0.6f, z + 0.36f), granite).Box(lot, new(x - 0.17f, 0.6f, z - 0.17f), new(x + 0.17f, height, z + 0.17f), granite);
            }
    }
}
