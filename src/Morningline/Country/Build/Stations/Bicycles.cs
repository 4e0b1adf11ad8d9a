using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Parks bicycles: those of the people who have gone on by train.</summary>
static class Bicycles
{
    const float Spacing = 0.55f, TakenShare = 0.85f;
    const float VisibleWithin = 110;
    const float WheelRadius = 0.33f, TyreThickness = 0.05f;
    const int WheelCorners = 8;

    static readonly Color rubber = Color.Rgb(58, 60, 64);
    static readonly Color steel = Color.Rgb(168, 174, 178);

    static readonly Mesh[] kinds =
    [
        Bicycle(Color.Rgb(178, 184, 190)),
        Bicycle(Color.Rgb(78, 96, 128)),
        Bicycle(Color.Rgb(150, 62, 58)),
        Bicycle(Color.Rgb(206, 198, 178)),
    ];

    /// <summary>Side by side along the front of a lot.</summary>
    public static void Park(Plot plot, in Lot lot, ref Dice dice)
    {
        List<Matrix4x4>[] places = Array.ConvertAll(kinds, _ => new List<Matrix4x4>());
        for (float x = (Spacing - lot.Width) / 2; x < lot.Width / 2; x += Spacing)
            if (dice.Chance(TakenShare))
            {
                Matrix4x4 place = Matrix4x4.CreateRotationY(dice.Between(-0.06f, 0.06f)) * lot;
                place.Translation = lot.At(x, 0, 1 - lot.Depth / 2 + dice.Between(-0.1f, 0.1f));
                places[dice.Below(kinds.Length)].Add(place);
            }
        for (int kind = 0; kind < kinds.Length; kind++)
            if (places[kind].Count > 0)
                plot.Closeups.Add(new(kinds[kind], [.. places[kind]], VisibleWithin));
    }

    /// <summary>With its front to the street, against the z axis.</summary>
    static Mesh Bicycle(Color paint)
    {
        Shape shape = new();
        Vector3 front = new(0, WheelRadius, -0.55f), back = new(0, WheelRadius, 0.55f), pedals = new(0, 0.3f, 0.1f), saddle = new(0, 0.82f, 0.28f), head = new(0, 0.85f, -0.36f);
        foreach (Vector3 hub in (ReadOnlySpan<Vector3>)[front, back])
            for (int i = 0; i < WheelCorners; i++)
                shape.Sheet(RimCorner(hub, i, WheelRadius), RimCorner(hub, i + 1, WheelRadius), RimCorner(hub, i + 1, WheelRadius - TyreThickness), RimCorner(hub, i, WheelRadius - TyreThickness), rubber);
        shape.Rod(front, head, 0.018f, paint).Rod(head - new Vector3(0, 0.12f, 0), pedals, 0.022f, paint).Rod(pedals, saddle, 0.018f, paint).Rod(pedals, back, 0.015f, paint);
        shape.Box(new(-0.27f, 0.98f, -0.34f), new(0.27f, 1.01f, -0.3f), steel).Box(new(-0.08f, 0.82f, 0.16f), new(0.08f, 0.88f, 0.42f), rubber);
        return shape.Box(new(-0.17f, 0.72f, -0.75f), new(0.17f, 0.95f, -0.47f), steel).Mesh();
    }

    static Vector3 RimCorner(Vector3 hub, int corner, float radius)
    {
        (float sin, float cos) = MathF.SinCos(corner * MathF.Tau / WheelCorners);
        return hub + radius * new Vector3(0, cos, sin);
    }
}
