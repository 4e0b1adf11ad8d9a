using Morningline.Trains;
using Stage.Scene;
using Stage.World;

namespace Morningline.Sets;

/// <summary>Builds bogies, which stand on the rails and carry the cars.</summary>
static class Bogies
{
    const float WheelRadius = 0.43f;
    const float TreadWidth = 0.13f;

    /// <summary>From the middle of the bogie.</summary>
    const float WheelOutside = 0.8f, FrameInside = 0.94f;

    /// <summary>Farther away, a bogie is wheels and a beam.</summary>
    const float SpringsVisibleMetres = 60;

    static readonly Color tyre = Color.Rgb(104, 100, 96);
    static readonly Color wheel = Color.Rgb(56, 50, 46);
    static readonly Color axle = Color.Rgb(74, 68, 62);
    static readonly Color rubber = Color.Rgb(38, 40, 42);
    static readonly Color spring = Color.Rgb(132, 134, 134);
    static readonly Color mark = Color.Rgb(206, 200, 188);

    static Mesh? wheels;

    public static Action<SceneObject> Of(float wheelbase, Color frame)
    {
        Mesh? mesh = null;
        return bogie =>
        {
            bogie.Add<Solid>().Mesh = mesh ??= Build(wheelbase, frame);
            Wheelsets turning = bogie.Add<Wheelsets>();
            turning.Radius = WheelRadius;
            foreach (int end in (ReadOnlySpan<int>)[-1, 1])
            {
                Transform place = Solid.Place("Wheels", bogie, wheels ??= Wheelset()).Transform;
                place.LocalPosition = new(0, WheelRadius, end * wheelbase / 2);
                turning.Add(place);
            }
        };
    }

    static Mesh Build(float wheelbase, Color frame)
    {
        float reach = wheelbase / 2;
        Shape near = new() { Exposure = CarPaint.Outside };
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            // The frame is lower between the wheels than over them.
            Block(side, FrameInside, 0.15f, 0.42f, 0.6f, 0, 0.42f, frame);
            // The air spring carries the car.
            near.Lathe(new(side * (FrameInside + 0.02f), 0.6f, 0), 8, rubber, (0, 0.2f), (0.1f, 0.27f), (0.24f, 0.27f), (0.35f, 0.2f));
            // It keeps the bogie from swinging.
            near.Rod(new(side * (FrameInside + 0.24f), 0.72f, -0.34f), new(side * (FrameInside + 0.24f), 0.72f, 0.34f), 0.045f, spring, 5);
            foreach (int end in (ReadOnlySpan<int>)[-1, 1])
            {
                Arm(side, end);
                float at = end * reach;
                Block(side, FrameInside - 0.01f, 0.19f, 0.3f, 0.56f, at, 0.15f, axle);
                near.Disc(new(side * (FrameInside + 0.185f), WheelRadius, at), side * Vector3.UnitX, 0.1f, spring);
                foreach (int beside in (ReadOnlySpan<int>)[-1, 1])
                    near.Rod(new(side * (FrameInside + 0.08f), 0.4f, at + beside * 0.22f), new(side * (FrameInside + 0.08f), 0.64f, at + beside * 0.22f), 0.055f, spring, 5);
                // The brake presses on the tread from the middle.
                near.Box(new(side * (WheelOutside - TreadWidth), 0.3f, at - end * 0.5f), new(side * WheelOutside, 0.56f, at - end * 0.44f), rubber);
            }
        }
        near.Box(new(-FrameInside, 0.46f, -0.25f), new(FrameInside, 0.64f, 0.25f), frame);
        Shape far = new Shape { Exposure = CarPaint.Outside }
            .Box(new(-0.8f, 0.05f, -reach - 0.3f), new(0.8f, 0.6f, reach + 0.3f), wheel)
            .Box(new(-1.08f, 0.42f, -reach - 0.3f), new(1.08f, 0.72f, reach + 0.3f), frame);
        return near.Mesh().WithLowerDetail(SpringsVisibleMetres, far.Mesh());

        void Arm(int side, int end)
        {
            (float inner, float outer) = (side * FrameInside, side * (FrameInside + 0.15f));
            Vector3 low = new(inner, 0.42f, end * 0.42f), high = new(inner, 0.6f, end * 0.42f);
            Vector3 lowEnd = new(inner, 0.62f, end * (reach - 0.26f)), highEnd = lowEnd with { Y = 0.76f };
            foreach ((float x, bool mirrored) in (ReadOnlySpan<(float, bool)>)[(outer, side * end < 0), (inner, side * end > 0)])
                near.Quad(low with { X = x }, high with { X = x }, highEnd with { X = x }, lowEnd with { X = x }, frame, mirrored);
            near.Quad(high, highEnd, highEnd with { X = outer }, high with { X = outer }, frame, mirrored: side * end < 0);
            near.Quad(low, lowEnd, lowEnd with { X = outer }, low with { X = outer }, frame, mirrored: side * end > 0);
            Block(side, FrameInside, 0.15f, 0.62f, 0.76f, end * (reach + 0.02f), 0.28f, frame);
        }

        void Block(int side, float inner, float thickness, float bottom, float top, float middle, float halfLength, Color color) =>
            near.Box(new(side * inner, bottom, middle - halfLength), new(side * (inner + thickness), top, middle + halfLength), color);
    }

    /// <summary>A mark across each wheel shows whether its tyre has slipped, and that it turns.</summary>
    static Mesh Wheelset()
    {
        const float inFront = 0.004f;
        Shape shape = new() { Exposure = CarPaint.Outside };
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            Vector3 outside = new(side * WheelOutside, 0, 0), inside = new(side * (WheelOutside - TreadWidth), 0, 0), outwards = new(side, 0, 0);
            shape.Cylinder(outside, inside, WheelRadius, wheel, tyre);
            shape.Disc(outside + inFront * outwards, outwards, WheelRadius * 0.84f, wheel);
            shape.Disc(outside + 2 * inFront * outwards, outwards, WheelRadius * 0.42f, axle);
            float x = side * (WheelOutside + 3 * inFront);
            foreach (int end in (ReadOnlySpan<int>)[-1, 1])
            {
                Vector3 a = new(x, end * 0.25f, -0.022f), b = new(x, end * 0.405f, -0.022f), c = b with { Z = 0.022f }, d = a with { Z = 0.022f };
                shape.Quad(a, b, c, d, end > 0 ? mark : axle, mirrored: side * end > 0);
            }
        }
        shape.Rod(new(-WheelOutside + TreadWidth, 0, 0), new(WheelOutside - TreadWidth, 0, 0), 0.09f, axle, 6);
        return shape.Mesh().WithLowerDetail(SpringsVisibleMetres, CarBody.Nothing);
    }
}
