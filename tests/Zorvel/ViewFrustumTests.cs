/*
 * Checks how ZVViewFrustum sorts boxes into inside, outside and intersecting. Each case places a
 * cube relative to a camera that stands away from the origin and is turned, so the result cannot
 * depend on world axes. At 50 metres ahead the view reaches 100 to each side and 50 up and down.
 */
using Morningline.Zorvel;
using Stage.Device;
using Stage.Scene;
using Stage.World;

namespace Tests.Zorvel;

public class ViewFrustumTests : StageTest
{
    /// <summary>The view is 90 degrees high and, in a window twice as wide as high, about 127 degrees wide.</summary>
    [Theory]
    [InlineData(ZVViewFrustum.State.INSIDE, 0, 0, 50)]
    [InlineData(ZVViewFrustum.State.OUTSIDE, 0, 0, -2)]
    [InlineData(ZVViewFrustum.State.INTERSECTING, 0, 0, 1.5)]
    [InlineData(ZVViewFrustum.State.INTERSECTING, 0, 0, 99.5)]
    [InlineData(ZVViewFrustum.State.OUTSIDE, 0, 0, 102)]
    [InlineData(ZVViewFrustum.State.INSIDE, -90, 0, 50)]
    [InlineData(ZVViewFrustum.State.INTERSECTING, -100, 0, 50)]
    [InlineData(ZVViewFrustum.State.OUTSIDE, -105, 0, 50)]
    [InlineData(ZVViewFrustum.State.INTERSECTING, 100, 0, 50)]
    [InlineData(ZVViewFrustum.State.OUTSIDE, 105, 0, 50)]
    [InlineData(ZVViewFrustum.State.INTERSECTING, 0, 50, 50)]
    [InlineData(ZVViewFrustum.State.OUTSIDE, 0, 53, 50)]
    [InlineData(ZVViewFrustum.State.OUTSIDE, 0, -53, 50)]
    [InlineData(ZVViewFrustum.State.OUTSIDE, 100, 53, 50)]
    public void A_box_of_two_metres_lies_where_the_camera_sees_it(ZVViewFrustum.State state, float right, float up, float ahead)
    {
        (Display.Width, Display.Height) = (1600, 800);
        Camera camera = new SceneObject("Camera").Add<Camera>();
        (camera.FieldOfView, camera.Near, camera.Far) = (90, 1, 100);
        // A quarter turn keeps the cube's faces parallel to the view's axes, so the limits can be
        // worked out exactly.
        camera.Transform.Place(new(1000, 20, -300), Angles.ToRotation(new(0, 90, 0)));
        ZVViewFrustum frustum = camera.Object.Add<ZVViewFrustum>();
        frustum.camera = camera;
        // One frame has to run before the check, so that the component takes in the camera's
        // settings and place.
        Frames(1);
        // Vector3.One is half the cube's size. At 105 to the right its near side is at 104, beyond
        // the 102 that the view reaches at its far face, 51 ahead.
        Assert.Equal(state, frustum.CheckBox(camera.Transform.ToWorld(new(right, up, ahead)), Vector3.One));
    }
}
