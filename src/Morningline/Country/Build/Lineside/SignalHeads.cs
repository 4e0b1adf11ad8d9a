using Morningline.Railway;
using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>The lamps, heads and posts of the signals. Drivers see a head from its back: it faces the way that it governs.</summary>
static class SignalHeads
{
    const float LensRadius = 0.085f;
    const float HoodsVisibleWithin = 100, HoodSquareMetres = 0.04f;

    /// <summary>How far the lamps of a shunting signal stand to the right of the first one, and above it.</summary>
    static readonly Vector2[] shuntingLenses = [new(0, 0), new(0.18f, 0.2f), new(0.26f, 0)];

    static readonly Color black = Color.Rgb(24, 26, 28);
    static readonly Color unlit = Color.Rgb(50, 52, 54);
    static readonly Color steel = Color.Rgb(112, 118, 122);

    static readonly Mesh green = Glow(Color.Rgb(38, 240, 140));
    static readonly Mesh yellow = Glow(Color.Rgb(255, 190, 30));
    static readonly Mesh red = Glow(Color.Rgb(255, 48, 36));
    static readonly Mesh white = Glow(Color.Rgb(255, 240, 206));

    static readonly Mesh metreOfPost = new Shape { LeastShadowWidth = 0.1f }.Box(new(-0.07f, -1, 0.08f), new(0.07f, 0, 0.22f), steel).Mesh();
    static readonly Mesh metreOfLadder = DrawLadder();

    static readonly Dictionary<SigType, Mesh> cases = [];

    /// <summary>The lamps of one signal head, lit or not, each to be placed in the world by its signal.</summary>
    public static BSigLight Place(SigType type, SceneObject parent)
    {
        SceneObject head = new($"{type}", parent) { Active = false };
        BSigLight lights = head.Add<BSigLight>();
        lights.Light = Array.ConvertAll(LampsOf(type), color => Solid.Place("Lamp", head, color, glows: true).Transform);
        if (!cases.TryGetValue(type, out Mesh? box))
            cases[type] = box = Case(type);
        Solid.Place("Case", head, box);
        lights.Post = Solid.Place("Post", head, metreOfPost).Transform;
        Solid.Place("Ladder", lights.Post.Object, metreOfLadder);
        return lights;
    }

    /// <summary>The lamps as the aspects light them, from the top; a shunting signal has white ones.</summary>
    static Mesh[] LampsOf(SigType type) => type switch
    {
        SigType.T_2 => [yellow, red],
        SigType.T_3 => [green, yellow, red],
        SigType.T_4YY => [yellow, red, green, yellow],
        SigType.T_4 or SigType.T_4YG => [yellow, red, yellow, green],
        SigType.T_5 => [yellow, yellow, red, yellow, green],
        SigType.T_6 => [yellow, yellow, red, yellow, green, green],
        _ => [white, white, white],
    };

    static Mesh Glow(Color color) => Lens(new(), new(0, 0, -0.05f), color).Mesh();

    /// <summary>The black head with its unlit lenses, each under a hood.</summary>
    static Mesh Case(SigType type)
    {
        bool shunting = type >= SigType.SH_Y;
        Vector2[] lenses = shunting ? shuntingLenses : [.. Enumerable.Range(0, type.LampCount()).Select(lamp => new Vector2(0, -0.203f * lamp))];
        Shape shape = new();
        if (shunting)
            shape.Box(new(-0.17f, -0.17f, 0), new(0.43f, 0.37f, 0.08f), black);
        else
            Plate(shape, lenses[^1].Y);
        foreach (Vector2 at in lenses)
        {
            Lens(shape, new(at, -0.02f), unlit);
            shape.Box(new(at.X - 0.09f, at.Y + 0.088f, -0.14f), new(at.X + 0.09f, at.Y + 0.1f, 0), black);
        }
        return shape.Mesh(HoodsVisibleWithin, HoodSquareMetres);
    }

    /// <summary>The plate round the lenses of a main signal, with its round ends, and the box behind it.</summary>
    static void Plate(Shape shape, float lowest)
    {
        const float half = 0.24f;
        shape.Box(new(-0.14f, lowest - 0.14f, 0.01f), new(0.14f, 0.14f, 0.14f), black);
        foreach (float facing in (ReadOnlySpan<float>)[1, -1])
        {
            shape.Disc(default, new(0, 0, -facing), half, black);
            shape.Disc(new(0, lowest, 0), new(0, 0, -facing), half, black);
            shape.Quad(new(-facing * half, lowest, 0), new(-facing * half, 0, 0), new(facing * half, 0, 0), new(facing * half, lowest, 0), black);
        }
    }

    /// <summary>On it, one reaches the lamps. It is so thin that it is drawn in lines.</summary>
    static Mesh DrawLadder()
    {
        const int rungs = 3;
        const float half = 0.18f, behind = 0.37f;
        LineShape lines = new(0.03f);
        lines.Line(new(-half, -1, behind), new(-half, 0, behind), steel).Line(new(half, -1, behind), new(half, 0, behind), steel);
        for (float rung = 0.5f; rung < rungs; rung++)
            lines.Line(new(-half, rung / rungs - 1, behind), new(half, rung / rungs - 1, behind), steel);
        return lines.Mesh();
    }

    static Shape Lens(Shape shape, Vector3 middle, Color color) =>
        shape.Disc(middle, -Vector3.UnitZ, LensRadius, color);
}
