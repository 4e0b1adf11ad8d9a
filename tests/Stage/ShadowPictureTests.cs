using Stage.Drawing;
using Stage.Scene;
using Stage.World;

namespace Tests.Stage;

public class ShadowPictureTests : StageTest
{
    readonly Camera camera = new SceneObject("Eye").Add<Camera>();
    readonly ShadowPicture picture = new(length: 100, width: 100, ahead: 0, height: 5, stride: 10, lifetime: 60, frames: 1);

    [Fact]
    public void The_land_is_drawn_again_once_the_eye_has_gone_on_but_not_when_the_ground_counts_from_another_point()
    {
        Daylight.GroundPointInScene = new(-500, 0, 0);
        // At first, the land may still be missing.
        for (int i = 0; i < 200; i++)
            DrawsLand();
        Assert.False(DrawsLand());

        (Daylight.GroundPointInScene, Daylight.GroundPoint) = (new(523, 0, 0), new(1024, 0, 0));
        Assert.False(DrawsLand());

        Daylight.GroundPointInScene = new(512, 0, 0);
        Assert.True(DrawsLand());
    }

    bool DrawsLand()
    {
        picture.Plan(camera);
        return picture.NextShare(camera, out _, out _);
    }
}
