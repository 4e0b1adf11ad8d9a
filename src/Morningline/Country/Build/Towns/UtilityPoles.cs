using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Draws the poles that carry electricity and telephones along streets, and the wires between them.</summary>
static class UtilityPoles
{
    const float Height = 9;

    static readonly float[] wireHeights = [Height - 0.5f, Height - 1.1f, Height - 2.4f];

    static readonly Color concrete = Color.Rgb(164, 160, 152);
    static readonly Color wire = Color.Rgb(74, 78, 84);
    static readonly Color transformer = Color.Rgb(140, 144, 146);

    /// <param name="foot">Its depth axis points away from the street.</param>
    public static void Stand(Shape near, in Lot foot, bool carriesTransformer)
    {
        near.Walls(foot, new(-0.15f, -foot.Drop, -0.15f), new(0.15f, Height, 0.15f), concrete);
        near.Box(foot, new(-0.08f, Height - 0.6f, -0.9f), new(0.08f, Height - 0.5f, 0.9f), concrete);
        if (carriesTransformer)
            near.Box(foot, new(-0.3f, Height - 2.2f, -0.75f), new(0.3f, Height - 1.3f, -0.15f), transformer);
    }

    /// <summary>Hangs the wires from one pole to the next.</summary>
    public static void HangWires(LineShape lines, Vector3 from, Vector3 to)
    {
        const int parts = 4;
        const float sag = 0.5f;
        foreach (float height in wireHeights)
            for (int i = 0; i < parts; i++)
                lines.Line(At(i / (float)parts, height), At((i + 1) / (float)parts, height), wire);

        Vector3 At(float part, float height) => Vector3.Lerp(from, to, part) + new Vector3(0, height - 4 * sag * part * (1 - part), 0);
    }
}
