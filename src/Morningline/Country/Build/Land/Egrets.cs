using Morningline.Zorvel;
using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>White egrets look for frogs where the rice stands in water.</summary>
static class Egrets
{
    const float VisitedShare = 0.16f;
    const int MostTogether = 4;
    const float VisibleWithin = 260;

    static readonly Color white = Color.Rgb(244, 246, 244);
    static readonly Color dark = Color.Rgb(70, 66, 58);
    static readonly Color bill = Color.Rgb(214, 170, 70);

    static readonly Mesh bird = new Shape()
        .Box(new(-0.07f, -0.1f, -0.02f), new(-0.03f, 0.5f, 0.02f), dark).Box(new(0.03f, -0.1f, -0.02f), new(0.07f, 0.5f, 0.02f), dark)
        .Lathe(default, 6, white, (0.46f, 0.04f, 0.1f), (0.56f, 0.14f, 0.3f), (0.72f, 0.13f, 0.26f), (0.82f, 0.03f, 0.08f))
        .Rod(new(0, 0.66f, -0.16f), new(0, 0.92f, -0.36f), 0.065f, white, 5).Rod(new(0, 0.9f, -0.36f), new(0, 1.2f, -0.28f), 0.055f, white, 5)
        .Box(new(-0.055f, 1.16f, -0.42f), new(0.055f, 1.26f, -0.22f), white).Box(new(-0.015f, 1.19f, -0.6f), new(0.015f, 1.22f, -0.42f), bill)
        .Mesh();

    /// <summary>Lets some settle on a large square of the ground, now and then.</summary>
    public static void Settle(Plot plot, GroundGrid grid, int x, int z)
    {
        (int east, int north) = grid.Number(x, z);
        Dice dice = new(Noise.Hash(north, east));
        if (!dice.Chance(VisitedShare))
            return;
        Matrix4x4[] places = new Matrix4x4[1 + dice.Below(MostTogether)];
        for (int i = 0; i < places.Length; i++)
        {
            ZPoint place = new(grid.East((x + dice.Between(0.1f, 0.9f)) * GroundGrid.SmallInLarge), 0, grid.North((z + dice.Between(0.1f, 0.9f)) * GroundGrid.SmallInLarge));
            if (!plot.Survey.Ground.IsFree(place, 9) || StreetGrid.HasMainRoad(place, 1))
                return;
            places[i] = Matrix4x4.CreateRotationY(dice.Between(0, MathF.Tau)) * Matrix4x4.CreateTranslation(plot.OnGround(plot.ToLocal(place)));
        }
        plot.Closeups.Add(new(bird, places, VisibleWithin));
    }
}
