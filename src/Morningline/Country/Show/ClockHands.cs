using Morningline.Zorvel;
using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>The hands on a clock's face, which tell the game's time.</summary>
sealed class ClockHands : Component
{
    const float Hour = 3600, HalfDay = 12 * Hour;

    static readonly Mesh shortHand = Hand(0.017f, 0.13f, 0.008f), longHand = Hand(0.012f, 0.2f, 0.012f);

    Transform hours = null!, minutes = null!;

    /// <param name="face">One reads it looking along its z axis.</param>
    public static void Place(SceneObject parent, in Matrix4x4 face)
    {
        ClockHands hands = new SceneObject("Clock", parent).Add<ClockHands>();
        (hands.Transform.LocalPosition, hands.Transform.LocalRotation) = (face.Translation, Quaternion.CreateFromRotationMatrix(face));
        hands.hours = Solid.Place("Hours", hands.Object, shortHand).Transform;
        hands.minutes = Solid.Place("Minutes", hands.Object, longHand).Transform;
    }

    protected override void Update()
    {
        hours.LocalRotation = Turned(TimeManager.Now / HalfDay);
        minutes.LocalRotation = Turned(TimeManager.Now / Hour);
    }

    static Quaternion Turned(float rounds) => Quaternion.CreateFromAxisAngle(Vector3.UnitZ, -rounds * MathF.Tau);

    /// <summary>A hand that points to twelve.</summary>
    static Mesh Hand(float halfWidth, float length, float inFront) => new Shape { Exposure = ShelterLight.Sign }
        .Quad(new(-halfWidth, -0.04f, -inFront), new(-halfWidth, length, -inFront), new(halfWidth, length, -inFront), new(halfWidth, -0.04f, -inFront), PlatformClock.Ink)
        .Mesh();
}
