using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Draws people: plain figures, as an architect puts them into a model.</summary>
static class Person
{
    static readonly Color skin = Color.Rgb(224, 188, 160);
    static readonly Color black = Color.Rgb(46, 42, 42);
    static readonly Color grey = Color.Rgb(120, 116, 112);

    // The coat, the legs, the hair and the height.
    static readonly PlatformProp[] people =
    [
        Draw(Color.Rgb(58, 64, 80), Color.Rgb(50, 56, 68), black, 1.73f),
        Draw(Color.Rgb(204, 198, 186), Color.Rgb(76, 80, 92), black, 1.6f),
        Draw(Color.Rgb(96, 116, 146), Color.Rgb(60, 62, 68), black, 1.77f),
        Draw(Color.Rgb(172, 98, 88), Color.Rgb(88, 86, 90), grey, 1.57f),
        Draw(Color.Rgb(44, 50, 68), Color.Rgb(104, 112, 132), black, 1.55f),
    ];

    public static PlatformProp Any(uint chance) => people[chance % people.Length];

    static PlatformProp Draw(Color coat, Color legs, Color hair, float height) => new(shape =>
    {
        float part = height / 1.7f;
        foreach (float side in (ReadOnlySpan<float>)[-0.085f, 0.085f])
            shape.Lathe(new(side, 0, 0), 4, legs, (0, 0.055f, 0.075f), (0.8f * part, 0.085f, 0.1f));
        shape.Lathe(default, 6, coat, (0.72f * part, 0.215f, 0.155f), (1.05f * part, 0.165f, 0.115f), (1.36f * part, 0.225f, 0.125f), (1.45f * part, 0.07f, 0.07f));
        shape.Lathe(default, 6, skin, (1.43f * part, 0.055f, 0.06f), (1.6f * part, 0.08f, 0.095f));
        shape.Lathe(default, 6, hair, (1.57f * part, 0.086f, 0.1f), (1.65f * part, 0.08f, 0.094f), (1.71f * part, 0.02f, 0.02f));
    });
}
