using Morningline.Zorvel;
using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Plants the green of the towns.</summary>
static class Greenery
{
    static readonly Color hedgeSides = Color.Rgb(104, 132, 78);
    static readonly Color hedgeTop = Color.Rgb(130, 156, 92);

    /// <summary>A clipped bush.</summary>
    public static void Bush(Plot plot, in Lot lot, float x, float z, float height, float halfWidth) =>
        plot.Stand(Trees.Bush, Matrix4x4.CreateScale(2 * halfWidth, lot.Drop + height, 2 * halfWidth) * Matrix4x4.CreateTranslation(lot.At(x, -lot.Drop, z)), near: true);

    /// <summary>A bush on land that nobody has levelled.</summary>
    public static void WildBush(Plot plot, in ZPoint place, ref Dice dice)
    {
        float halfWidth = dice.Between(0.7f, 1.6f);
        plot.Stand(Trees.Bush, Matrix4x4.CreateScale(2 * halfWidth, halfWidth * dice.Between(0.9f, 1.4f), 2 * halfWidth) * Matrix4x4.CreateRotationY(dice.Between(0, MathF.Tau)) * Trees.OnSlope(plot, place, halfWidth), near: true);
    }

    /// <summary>A clipped hedge that hides a wall's foot, from one place to another along the front of a lot.</summary>
    public static void Hedge(Shape shape, in Lot lot, float from, float to, float z, float height) =>
        shape.Box(lot, new(from, -lot.Drop, z - 0.35f), new(to, height, z + 0.35f), hedgeSides, hedgeTop);

    /// <summary>A round tree beside a road.</summary>
    public static void StreetTree(Plot plot, Vector3 foot, float size) =>
        plot.Stand(Trees.Street, Matrix4x4.CreateScale(size) * Matrix4x4.CreateTranslation(foot), near: true);

    /// <summary>A tree. From afar one sees every other.</summary>
    public static void Tree(Plot plot, in Lot lot, float x, float z, ref Dice dice)
    {
        const double widestCrown = 3.4;
        if (!plot.Survey.Bridges.IsFree(plot.ToWorld(lot.At(x, 0, z)), widestCrown))
            return;
        bool round = dice.Chance(0.5f);
        Matrix4x4 place = Matrix4x4.CreateScale(dice.Between(0.6f, 1.1f) * (round ? 1.3f : 1)) * Matrix4x4.CreateRotationY(dice.Between(0, MathF.Tau));
        place.Translation = lot.At(x, 0, z);
        plot.Plant(round ? Trees.Street : dice.Chance(0.5f) ? Trees.Oak : Trees.Beech, place, seenFromAfar: !round);
    }
}
