using System.Collections;
using Stage.Motion;
using Stage.Scene;

namespace Tests.Stage;

public sealed class MotionTests : StageTest
{
    sealed class Host : Component;

    [Fact]
    public void Nobody_waits_for_a_coroutine_whose_host_has_gone()
    {
        Host host = new SceneObject("Host").Add<Host>();
        Host other = new SceneObject("Other").Add<Host>();
        IEnumerator Wait(object? what)
        {
            yield return what;
        }
        Coroutine waiting = Coroutines.Start(other, Wait(Coroutines.Start(host, Wait(new WaitSeconds(10)))));
        Frames(2);
        Assert.False(waiting.Finished);
        host.Object.Destroy();
        Frames(2);
        Assert.True(waiting.Finished);
    }

    [Fact]
    public void A_tween_that_fails_is_over()
    {
        Tween tween = Tween.To(() => 0, value => throw new InvalidOperationException("No such door."), 1, 1);
        Frames(3);
        Assert.True(tween.Finished);
        Assert.Single(Logged);
    }
}
