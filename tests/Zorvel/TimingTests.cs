/*
 * Checks the game clock and the helpers that wait on it. ZVWeather.time is static and serves as
 * the current time, so the tests move it by hand instead of running frames; the constructor sets
 * it to 100 before each test. Requests and queued values fall due at the time of asking plus their
 * delay, which makes the expected moments simple sums.
 */
using Morningline.Zorvel;
using Stage.Device;
using Stage.Scene;

namespace Tests.Zorvel;

public class TimingTests : StageTest
{
    enum Door { Closed, Opening, Open }

    sealed class Conductor() : StateManaged<Door>(Door.Opening)
    {
        public int Steps { get; private set; }

        protected override void Run() => Steps++;
    }

    public TimingTests() => ZVWeather.time = 100;

    public override void Dispose()
    {
        // The clock's state is static and would otherwise carry over into later tests.
        TimeManager.Reset();
        base.Dispose();
    }

    [Fact]
    public void The_game_clock_keeps_time_through_the_morning()
    {
        TimeManager.Reset();
        Assert.Equal(" 4:45:30", TimeManager.NowStr);
        // These are 1,728,000 steps of a sixtieth of a second. Adding each to a single-precision
        // time of day would round every time, and the small tolerance below leaves no room for
        // such drift.
        for (int step = 0; step < 8 * 3600 * 60; step++)
            TimeManager.FixedStep(Clock.StepSeconds);
        Assert.Equal(TimeManager.start + 8 * 3600, TimeManager.Now, 0.01f);
    }

    [Fact]
    public void The_clock_skips_until_it_has_reached_a_time()
    {
        // From 100 a skip of 19 reaches 119, short of 120, so there is more to skip; one more
        // second arrives and gives false.
        Assert.True(TimeManager.Skip(120, 19));
        Assert.False(TimeManager.Skip(120, 1));
    }

    [Fact]
    public void A_step_that_passes_again_leaves_the_clock_where_it_stood_even_when_it_fails()
    {
        List<float> times = [];
        // The replay starts one second back, at 99, and calls the step after each advance of 0.25.
        // The third call throws, and the clock must still return to 100.
        Assert.Throws<TimeoutException>(() => TimeManager.Replay(1, 0.25f, times, static (times, part) =>
        {
            times.Add(TimeManager.Now);
            if (times.Count == 3)
                throw new TimeoutException();
        }));
        Assert.Equal([99.25f, 99.5f, 99.75f], times);
        Assert.Equal(100, TimeManager.Now);
    }

    [Theory]
    [InlineData(0, -55, -180)]
    [InlineData(6, 0, -90)]
    [InlineData(12, 55, 0)]
    public void The_sun_turns_with_the_time_of_day(int hour, float pitch, float heading)
    {
        ZVWeather.time = hour * 3600;
        SceneObject sun = new("Sun");
        sun.Add<ZVWeather>();
        Frames(1);
        // Directions are compared instead of angles, since different angles, such as headings of
        // 180 and -180, can mean the same direction.
        Vector3 light = Vector3.Transform(Vector3.UnitZ, Angles.ToRotation(new(pitch, heading, 0)));
        Assert.True((sun.Transform.Forward - light).Length() < 1e-4f, $"{sun.Transform.EulerAngles}");
    }

    [Fact]
    public void A_change_takes_effect_at_its_time()
    {
        PhaseRequest<Door> door = new(Door.Closed);
        door.Request(1, Door.Opening);
        Assert.Equal("Closed → Opening", door.ToString());
        ZVWeather.time = 100.5f;
        // Asking again for the pending target does not postpone it: it still falls due at 101, not
        // at 105.5.
        door.Request(5, Door.Opening);
        Assert.Equal((true, Door.Closed), (door.ShouldReturn, door.Now));
        ZVWeather.time = 101;
        Assert.Equal((false, Door.Opening), (door.ShouldReturn, door.Now));
    }

    [Fact]
    public void Another_change_replaces_a_pending_one_and_waits_anew()
    {
        PhaseRequest<Door> door = new(Door.Closed);
        door.Request(1, Door.Opening);
        ZVWeather.time = 100.5f;
        // A different target drops the pending one and counts from now, so it falls due at 105.5.
        door.Request(5, Door.Open);
        ZVWeather.time = 105;
        Assert.True(door.ShouldReturn);
        ZVWeather.time = 105.5f;
        Assert.Equal((false, Door.Open), (door.ShouldReturn, door.Now));
    }

    [Fact]
    public void A_parked_change_never_comes_unless_another_is_asked_for()
    {
        PhaseRequest<Door> door = new(Door.Closed);
        // A negative delay parks the request: it stays pending however late it gets.
        door.Request(-1, Door.Closed);
        ZVWeather.time = 86400;
        Assert.True(door.ShouldReturn);
        door.Request(0, Door.Open);
        Assert.Equal((false, Door.Open), (door.ShouldReturn, door.Now));
        door.Request(-1, Door.Closed);
        // Unlike a timed request, a parked one gives way even to the same target.
        door.Request(Door.Closed);
        Assert.Equal((false, Door.Closed), (door.ShouldReturn, door.Now));
    }

    [Fact]
    public void A_state_machine_rests_while_a_change_is_pending()
    {
        Conductor conductor = new();
        conductor.RunSuper();
        Assert.Equal((1, Door.Opening), (conductor.Steps, conductor.pm.Now));
        conductor.pm.Request(2, Door.Open);
        conductor.RunSuper();
        Assert.Equal(1, conductor.Steps);
        // After this returns false, the next RunSuper finds the change in force and runs again,
        // though no line here sets the clock.
        Assert.False(conductor.pm.WaitUntil(101));
        conductor.RunSuper();
        Assert.Equal((2, Door.Open), (conductor.Steps, conductor.pm.Now));
    }

    [Fact]
    public void A_notch_arrives_after_the_delay_and_one_a_step()
    {
        DelayQueue<string> notches = new();
        notches.Reset("B7");
        List<string> inForce = [];
        foreach (string asked in (string[])["P1", "P1", "P2", "P2", "P2", "P2"])
        {
            notches.Run(new(asked, 0.5f));
            inForce.Add(notches.Current);
            ZVWeather.time += 0.25f;
        }
        // P1, asked at 100, takes over at 100.5, and P2, asked at 100.5, at 101. Repeating a value
        // does not restart its delay.
        Assert.Equal(["B7", "B7", "P1", "P1", "P2", "P2"], inForce);

        notches.Run(new("N", 0.5f));
        notches.Run(new("B1", 0.5f));
        ZVWeather.time += 10;
        // N and B1 are both long due, but each Run lets only one through, so B1 needs another
        // call.
        notches.Run(new("B1", 0.5f));
        Assert.Equal("N", notches.Current);
        notches.Run(new("B1", 0.5f));
        Assert.Equal("B1", notches.Current);
    }

    [Fact]
    public void A_status_tells_once_that_it_has_changed()
    {
        ZVStatus<string?> status = new() { Value = "a" };
        Assert.True(status.ChangedAndOff());
        Assert.False(status.ChangedAndOff());
        status.Value = null;
        status.Value = null;
        // Changed speaks for the last assignment: the second null equals the first, so the unread
        // change from "a" is no longer reported.
        Assert.False(status.Changed);
    }
}
