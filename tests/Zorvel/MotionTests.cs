using Morningline.Zorvel;

namespace Tests.Zorvel;

public class MotionTests
{
    sealed class Body : ScalarPhysics;

    [Theory]
    [InlineData(1, 0, 5, 1, 0)]
    [InlineData(0, 2, 5, 0.5, 0)]
    [InlineData(0, 5, 2, 0.5, 1.5)]
    [InlineData(-2, 0, 1, 1, -1)]
    public void A_body_starts_only_against_a_weaker_resistance_and_stops_at_rest(float velocity, float power, float resistance, float seconds, float then)
    {
        Body body = new() { velocity = velocity, power = power, resistance = resistance };
        body.Calc(seconds);
        Assert.Equal((then, resistance), (body.velocity, body.resistance));
    }

    [Theory]
    [InlineData(10, 12.5)]
    [InlineData(59, 60)]
    [InlineData(70, 60)]
    public void An_unwatched_body_gains_speed_up_to_its_limit(float velocity, float then)
    {
        Body body = new() { velocity = velocity };
        body.CalcSimple(lim: 60, dt: 1);
        Assert.Equal(then, body.velocity);
    }

    [Fact]
    public void Speed_and_acceleration_have_a_direction()
    {
        Body body = new() { velocity = -36, power = 1, resistance = 0.5f };
        Assert.Equal(-0.2, body.Run(0.02f), 1e-6);
        Assert.Equal(1.5f, body.accel);
        body.velocity = 0;
        Assert.Equal(0.5f, body.accel);
    }

    [Theory]
    [InlineData(0.1, true)]
    [InlineData(0.2, false)]
    public void A_body_that_would_stop_within_a_step_should_rest(float velocity, bool rests) =>
        Assert.Equal(rests, new Body { velocity = velocity, resistance = 9 }.shouldZero);
}
