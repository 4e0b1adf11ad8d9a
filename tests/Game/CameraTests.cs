using Morningline.Game;
using Stage.Scene;

namespace Tests.Game;

public sealed class CameraTests : StageTest
{
    readonly Vehicle craft;

    public CameraTests()
    {
        craft = new("Craft", -1);
        craft.Body.Transform.Place(new(100, 5, 200), Angles.ToRotation(new(0, 90, 0)));
    }

    [Fact]
    public void A_camera_behind_its_object_looks_down_on_it()
    {
        Transform camera = new SceneObject("Camera", craft.Body).Add<MainCamera>().Transform;
        Frames(1);
        AssertNear(new(93, 6.3f, 200), camera.Position);
        AssertNear(new(8, 90, 0), camera.EulerAngles);
    }

    [Fact]
    public void A_camera_outside_comes_from_afar_and_then_stays_with_the_vehicle()
    {
        ThirdParsonCamera camera = new SceneObject("Camera").Add<ThirdParsonCamera>();
        camera.SetTarget(craft);
        Frames(1);
        Assert.InRange(Vector3.Distance(camera.Transform.Position, craft.Body.Transform.Position), 800, 1000);
        Rehearsal.Pass(10);
        AssertNear(new(98, 5.3f, 200), camera.Transform.Position);
        AssertNear(new(0, 90, 0), camera.Transform.EulerAngles);
    }

    static void AssertNear(Vector3 expected, Vector3 actual) => Assert.True(Vector3.Distance(expected, actual) < 0.05f, $"{actual} isn't near {expected}.");
}
