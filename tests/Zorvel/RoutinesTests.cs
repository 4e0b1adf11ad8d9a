/*
 * Checks when the coroutine helpers call back and what stops them. Each test schedules work,
 * advances the stage with Frames, where 60 frames make a second, and then looks at the times
 * gathered by Call. Times are rounded to tenths, so a frame more or less does not matter.
 */
using Morningline.Zorvel;
using Stage.Device;
using Stage.Motion;
using Stage.Scene;

namespace Tests.Zorvel;

public class RoutinesTests : StageTest
{
    /// <summary>When something was called, in tenths of a second.</summary>
    readonly List<double> calls = [];

    void Call() => calls.Add(Math.Round(Clock.Time, 1));

    sealed class Caller : Component
    {
        public long Called;

        protected internal override void Update()
        {
            // Disabling itself makes the component schedule just one call, from inside a frame's
            // update; Called then holds how many frames later it came.
            Enabled = false;
            long now = Clock.Frames;
            LCoroutine.CallWaitForOneFrame(() => Called = Clock.Frames - now);
        }
    }

    [Fact]
    public void A_call_waits_for_the_frame_after_this_one()
    {
        Caller caller = new SceneObject("Caller").Add<Caller>();
        Frames(3);
        Assert.Equal(1, caller.Called);
    }

    [Fact]
    public void Asking_again_with_the_same_handle_postpones_the_call()
    {
        Coroutine? coroutine = null;
        LCoroutine.CallWaitForSeconds(ref coroutine, 1, Call);
        Frames(30);
        LCoroutine.CallWaitForSeconds(ref coroutine, 1, Call);
        Frames(120);
        // The second request, made at 0.5 seconds, cancels the first and waits its full second.
        Assert.Equal([1.5], calls);
    }

    /// <summary>
    /// The last time in each row is that of act4Fin, called when the condition first fails: three
    /// rounds act at 0, 0.5 and 1, and the end comes at 1.5.
    /// </summary>
    [Theory]
    [InlineData(0, 3, "0 0.5 1 1.5")]
    [InlineData(-1, 2, "0 0.5 1")]
    [InlineData(0, 0, "0")]
    public void A_loop_acts_while_its_condition_holds_and_then_ends(float seconds, int rounds, string times)
    {
        LCoroutine.CallLoop(seconds, () => rounds-- > 0, 0.5f, Call, act4Fin: Call);
        Frames(120);
        Assert.Equal(times, string.Join(" ", calls));
    }

    [Fact]
    public void A_loop_without_a_wait_is_done_at_once()
    {
        int rounds = 3;
        LCoroutine.CallLoop(-1, () => rounds > 0, -1, () => rounds--, Call);
        // With both waits negative the whole loop runs inside the call, so no frame has to pass.
        Assert.Equal([0], calls);
    }

    [Fact]
    public void A_loop_can_be_stopped_from_its_first_round()
    {
        LCoroutine.CallLoop(-1, () => true, 0.5f, () =>
        {
            Call();
            // The first round runs before CallLoop has returned, so the stop must also reach a
            // loop that is still being started.
            LCoroutine.StopAll();
        });
        Frames(60);
        Assert.Single(calls);
    }

    [Fact]
    public void Several_routines_are_waited_for_whichever_ends_last()
    {
        // The longer wait is listed first, so waiting for the last in the list alone would call
        // too early.
        LCoroutine.CallWithPlural([LCoroutine.CallWaitForSeconds(1, () => { }), LCoroutine.CallWaitForSeconds(0.5f, () => { })], Call);
        Frames(59);
        Assert.Empty(calls);
        Frames(5);
        Assert.Single(calls);
    }

    [Fact]
    public void Hosts_outlive_a_scene_and_are_stopped_alone()
    {
        LCoroutineMono host = LCoroutine.Host("Power");
        Scenes.Register("Next", () => { });
        Assert.True(Result(Scenes.Load("Next")));
        Assert.Same(host, LCoroutine.Host("Power"));
        Assert.Equal("LCoroutine/Power", host.Object.Path);

        LCoroutine.CallWaitForSeconds(host, 0.5f, Call);
        LCoroutine.CallWaitForSeconds(0.5f, Call);
        LCoroutine.Stop(LCoroutine.CallLoop2(0.5f, () => true, 0.5f, Call));
        // This stops the routines without a host of their own; the one on "Power" goes on and
        // makes the single call.
        LCoroutine.StopAll();
        Frames(60);
        Assert.Single(calls);
    }
}
