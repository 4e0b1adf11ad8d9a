using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>What someone wears, and the colour of the hair.</summary>
/// <param name="Hem">How far above the feet the coat ends.</param>
readonly record struct Clothes(Color Coat, Color Legs, Color Hair, float Hem = 0.74f, bool LongHair = false);

/// <summary>Draws people: plain figures, as an architect puts them into a model. They are 1.7 m tall, look against the z axis, and have their left hand on the side of the x axis.</summary>
static class Person
{
    const float SeatHeight = 0.45f;
    const int Sides = 6;

    /// <summary>How much lower everything above the hips is than of who stands.</summary>
    static readonly Vector3 downToSeat = new(0, SeatHeight - 0.78f, 0);

    static readonly Color skin = Color.Rgb(224, 188, 160);
    static readonly Color shoes = Color.Rgb(44, 40, 40);
    static readonly Color black = Color.Rgb(46, 42, 42);
    static readonly Color brown = Color.Rgb(96, 72, 56);
    static readonly Color grey = Color.Rgb(150, 146, 142);
    static readonly Color leather = Color.Rgb(92, 66, 50);
    static readonly Color screen = Color.Rgb(196, 220, 240);

    static readonly Clothes suit = new(Color.Rgb(58, 64, 80), Color.Rgb(50, 56, 68), black);
    static readonly Clothes trench = new(Color.Rgb(204, 190, 162), Color.Rgb(58, 56, 62), brown, 0.5f, LongHair: true);
    static readonly Clothes jacket = new(Color.Rgb(84, 118, 158), Color.Rgb(66, 68, 76), black);
    static readonly Clothes cardigan = new(Color.Rgb(160, 104, 96), Color.Rgb(96, 92, 98), grey, 0.56f);
    static readonly Clothes uniform = new(Color.Rgb(40, 48, 74), Color.Rgb(112, 118, 134), black);
    static readonly Clothes parka = new(Color.Rgb(112, 128, 96), Color.Rgb(74, 84, 108), brown);

    static readonly Clothes overall = new(Color.Rgb(196, 200, 204), Color.Rgb(76, 92, 124), grey, 0.8f);
    static readonly Color straw = Color.Rgb(214, 192, 138);

    static readonly PlatformProp[] standing =
    [
        StandingFigure(suit, shape => shape.HangingArm(suit, 1).HangingArm(suit, -1), shape => shape.Handbag(Color.Rgb(54, 46, 44))),
        StandingFigure(trench, shape => shape.ArmWithPhone(trench, -1).HangingArm(trench, 1), shape => shape.ShoulderBag(leather)),
        StandingFigure(jacket, shape => shape.HangingArm(jacket, -1).ArmOnSuitcase(jacket), shape => shape.Suitcase(Color.Rgb(66, 100, 128))),
        StandingFigure(cardigan, shape => shape.HangingArm(cardigan, 1).HangingArm(cardigan, -1), shape => shape.Handbag(Color.Rgb(222, 214, 196))),
        StandingFigure(uniform, shape => shape.ArmWithPhone(uniform, 1).HangingArm(uniform, -1), shape => shape.Backpack(Color.Rgb(70, 76, 92))),
        StandingFigure(parka, shape => shape.HangingArm(parka, -1).HangingArm(parka, 1), shape => shape.Backpack(Color.Rgb(164, 74, 58))),
    ];

    static readonly PlatformProp[] sitting =
    [
        SittingFigure(jacket, shape => shape.ArmWithPhone(jacket, 1, downToSeat.Y).ArmInLap(jacket, -1)),
        SittingFigure(cardigan, shape => shape.ArmInLap(cardigan, -1).ArmInLap(cardigan, 1)),
        SittingFigure(trench, shape => shape.ArmInLap(trench, 1).ArmWithPhone(trench, -1, downToSeat.Y)),
    ];

    public static readonly PlatformProp Farmer = StandingFigure(overall, shape => shape.HangingArm(overall, -1).HangingArm(overall, 1), shape => shape.StrawHat());

    public static PlatformProp Standing(uint chance) => standing[chance % standing.Length];

    public static PlatformProp Sitting(uint chance) => sitting[chance % sitting.Length];

    /// <param name="drawBelongings">Draws what one sees from afar too.</param>
    static PlatformProp StandingFigure(Clothes clothes, Action<Shape> drawArms, Action<Shape> drawBelongings) => new(
        shape =>
        {
            drawArms(Stand(shape, clothes));
            drawBelongings(shape);
        },
        shape => drawBelongings(Outline(shape, clothes, default)));

    static PlatformProp SittingFigure(Clothes clothes, Action<Shape> drawArms) => new(shape => drawArms(Sit(shape, clothes)), shape => Outline(shape, clothes, downToSeat));

    /// <summary>What is left of someone from farther away. The legs of who sits end in the floor.</summary>
    static Shape Outline(Shape shape, Clothes clothes, Vector3 at) =>
        shape.Lathe(at, 4, (_, ring) => ring == 0 ? clothes.Legs : ring == 1 ? clothes.Coat : clothes.Hair, (0, 0.15f, 0.1f), (clothes.Hem, 0.22f, 0.16f), (1.42f, 0.15f, 0.12f), (1.7f, 0.07f, 0.08f));

    static Shape Stand(Shape shape, in Clothes clothes)
    {
        Color legs = clothes.Legs;
        // If the legs threw no shadow, that of the body would begin a step away.
        shape.LeastShadowWidth = 0.05f;
        foreach (float side in (ReadOnlySpan<float>)[-0.09f, 0.09f])
            shape.Lathe(new(side, 0, 0), 4, (_, ring) => ring == 0 ? shoes : legs, (0, 0.06f, 0.14f), (0.09f, 0.055f, 0.075f), (0.8f, 0.088f, 0.1f));
        shape.LeastShadowWidth = Shape.WidestWire;
        shape.Lathe(default, Sides, clothes.Coat, (clothes.Hem, 0.215f, 0.16f), (1.06f, 0.165f, 0.12f), (1.34f, 0.215f, 0.125f), (1.44f, 0.07f, 0.07f));
        return Head(shape, clothes, default);
    }

    /// <summary>With the hips on a bench, above the place where someone would stand.</summary>
    static Shape Sit(Shape shape, in Clothes clothes)
    {
        const float thigh = 0.42f;
        foreach (float side in (ReadOnlySpan<float>)[-0.1f, 0.1f])
        {
            Vector3 knee = new(side, SeatHeight + 0.08f, -thigh);
            shape.Beam(new(side, SeatHeight + 0.08f, 0), knee - new Vector3(0, 0, 0.06f), 0.075f, 0.07f, clothes.Legs);
            shape.Beam(knee with { Y = 0.08f }, knee, 0.055f, 0.06f, clothes.Legs);
            shape.Box(new(side - 0.05f, 0, -thigh - 0.16f), new(side + 0.05f, 0.08f, -thigh + 0.07f), shoes);
        }
        shape.Lathe(downToSeat, Sides, clothes.Coat, (0.79f, 0.2f, 0.16f), (1.06f, 0.17f, 0.125f), (1.34f, 0.215f, 0.125f), (1.44f, 0.07f, 0.07f));
        return Head(shape, clothes, downToSeat);
    }

    static Shape Head(Shape shape, Clothes clothes, Vector3 at) => shape.Lathe(at, Sides, (side, ring) => ring switch
    {
        0 => clothes.LongHair && side is not (2 or 3) ? clothes.Hair : skin,
        1 => side is 2 or 3 ? skin : clothes.Hair,
        _ => clothes.Hair,
    }, (1.4f, clothes.LongHair ? 0.085f : 0.06f, clothes.LongHair ? 0.1f : 0.06f), (1.5f, 0.08f, 0.095f), (1.61f, 0.088f, 0.105f), (1.68f, 0.07f, 0.08f), (1.71f, 0, 0));

    static Shape HangingArm(this Shape shape, in Clothes clothes, int side) =>
        shape.Arm(clothes, new(side * 0.2f, 1.36f, 0), new(side * 0.26f, 1.08f, 0.03f), new(side * 0.25f, 0.84f, -0.03f));

    static Shape ArmInLap(this Shape shape, in Clothes clothes, int side) =>
        shape.Arm(clothes, new(side * 0.2f, 1.03f, 0), new(side * 0.26f, 0.76f, 0.02f), new(side * 0.07f, 0.66f, -0.26f));

    static Shape ArmWithPhone(this Shape shape, in Clothes clothes, int side, float down = 0)
    {
        Vector3 hand = new(side * 0.06f, 1.18f + down, -0.32f);
        shape.Arm(clothes, new(side * 0.2f, 1.36f + down, 0), new(side * 0.25f, 1.1f + down, -0.06f), hand);
        Exposure around = shape.Exposure;
        shape.Exposure = new(0.6f, 1.8f);
        shape.Sheet(hand + new Vector3(-0.04f, 0.01f, -0.01f), hand + new Vector3(-0.04f, 0.14f, -0.06f), hand + new Vector3(0.04f, 0.14f, -0.06f), hand + new Vector3(0.04f, 0.01f, -0.01f), screen);
        shape.Exposure = around;
        return shape;
    }

    static Shape Handbag(this Shape shape, Color bag) =>
        shape.Box(new(-0.31f, 0.42f, -0.2f), new(-0.21f, 0.72f, 0.18f), bag).Rod(new(-0.26f, 0.72f, -0.06f), new(-0.26f, 0.8f, -0.02f), 0.02f, bag);

    static Shape ArmOnSuitcase(this Shape shape, in Clothes clothes) =>
        shape.Arm(clothes, new(0.2f, 1.36f, 0), new(0.31f, 1.12f, 0.04f), new(0.42f, 1, -0.1f));

    static Shape Suitcase(this Shape shape, Color box) =>
        shape.Box(new(0.26f, 0.05f, -0.26f), new(0.6f, 0.62f, 0), box).Rod(new(0.42f, 0.62f, -0.04f), new(0.42f, 0.98f, -0.1f), 0.018f, grey);

    static Shape ShoulderBag(this Shape shape, Color bag) => shape.Box(new(0.24f, 0.72f, -0.13f), new(0.36f, 1, 0.15f), bag);

    static Shape Backpack(this Shape shape, Color bag) => shape.Box(new(-0.15f, 0.95f, 0.11f), new(0.15f, 1.36f, 0.27f), bag);

    static Shape StrawHat(this Shape shape) =>
        shape.Lathe(default, 8, straw, (1.6f, 0.27f), (1.76f, 0.1f), (1.77f, 0)).Lathe(default, 8, straw, (1.59f, 0), (1.6f, 0.27f));

    static Shape Arm(this Shape shape, in Clothes clothes, Vector3 shoulder, Vector3 elbow, Vector3 wrist) => shape
        .Rod(shoulder, elbow, 0.05f, clothes.Coat, 4)
        .Rod(elbow, wrist, 0.042f, clothes.Coat, 4)
        .Rod(wrist, wrist + Vector3.Normalize(wrist - elbow) * 0.1f, 0.034f, skin);
}
