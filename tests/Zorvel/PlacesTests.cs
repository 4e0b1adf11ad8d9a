/*
 * Pins down the sign and order conventions of the geometry helpers with small cases that can be
 * worked out by hand. Angles in a ZLocInfo are radians, given as pitch, heading and bank, with x
 * to the right, y up and z ahead. Several tests compare the helpers' results with the scene's own
 * Transform or quaternion, so that both keep turning things the same way. AssertNear absorbs the
 * rounding between double and single precision.
 */
using Morningline.Zorvel;
using Stage.Scene;

namespace Tests.Zorvel;

public class PlacesTests : StageTest
{
    const double RightAngle = Math.PI / 2;

    /// <summary>
    /// Each row gives pitch, heading and bank, then a point and where it should land. In the last
    /// row the bank takes (0, 1, 0) to (1, 0, 0), the pitch leaves that alone, and the heading
    /// takes it to (0, 0, -1); another order would end elsewhere.
    /// </summary>
    [Theory]
    [InlineData(0, RightAngle, 0, 0, 0, 1, /* faces */ 1, 0, 0)]
    [InlineData(0, RightAngle, 0, 1, 0, 0, /* to the right lies */ 0, 0, -1)]
    [InlineData(RightAngle, 0, 0, 0, 0, 1, /* looks up */ 0, 1, 0)]
    [InlineData(0, 0, RightAngle, 1, 0, 0, /* lowers the right side */ 0, -1, 0)]
    [InlineData(RightAngle, RightAngle, RightAngle, 0, 1, 0, /* the bank first, then the pitch, then the heading */ 0, 0, -1)]
    public void Angles_turn_a_point_as_they_turn_an_object_of_the_scene(
        double pitch, double heading, double bank, double x, double y, double z, double toX, double toY, double toZ)
    {
        ZLocInfo location = new(0, 0, 0, pitch, heading, bank);
        ZPoint point = new(x, y, z);
        ZVCoordinateUtil.pointRotation(ref point, location.ang);
        AssertNear(new(toX, toY, toZ), point);
        AssertNear(point, new(Vector3.Transform(new((float)x, (float)y, (float)z), location.ToQt(false))));
    }

    [Fact]
    public void A_location_on_a_banked_slope_looks_back_the_way_it_came()
    {
        ZLocInfo location = new(1, 2, 3, 0.3, 1, 0.2);
        SceneObject car = new("Car");
        location.SetToTransform(car.Transform, reverse: true);
        // The direction has to be read before the next call overwrites the transform.
        Vector3 back = car.Transform.Forward;
        location.SetToTransform(car.Transform, reverse: false);
        AssertNear(new(-car.Transform.Forward), new(back));

        // Reverse turns the location itself, whereas reverse: true above turned only the
        // transform; the position stays in both cases.
        location.Reverse();
        location.SetToTransform(car.Transform, reverse: false);
        AssertNear(new(back), new(car.Transform.Forward));
        AssertNear(location.pos, new(car.Transform.Position));
    }

    [Fact]
    public void A_point_seen_from_a_location_is_placed_in_the_world_or_moves_the_location()
    {
        ZLocInfo location = new(10, 1, 5, 0, RightAngle, 0);
        ZPoint point = new(0, 2, 1);
        ZVCoordinateUtil.pointTransform(point, ref location);
        // Here the location moves against its heading: one ahead takes x from 10 to 9, and y rises
        // from 1 to 3.
        AssertNear(new(9, 3, 5), location.pos);
        ZVCoordinateUtil.pointTransform(ref point, location);
        // The other overload counts ahead along the heading and starts from the moved location: 9
        // + 1 = 10 and 3 + 2 = 5.
        AssertNear(new(10, 5, 5), point);
    }

    /// <summary>
    /// Whole turns are taken off or added, as in 1000 - 3 × 360 = -80. Exactly half a turn comes
    /// out as +180, also when it came in negative.
    /// </summary>
    [Theory]
    [InlineData(180, 180)]
    [InlineData(-180, 180)]
    [InlineData(540, 180)]
    [InlineData(-540, 180)]
    [InlineData(-190, 170)]
    [InlineData(1000, -80)]
    public void An_angle_wraps_into_half_a_turn_either_way(double angle, double wrapped)
    {
        double degrees = angle;
        float radians = (float)angle * MathF.PI / 180;
        ZVCoordinateUtil.AngAdjustDeg(ref degrees);
        ZVCoordinateUtil.AngAdjustf(ref radians);
        Assert.Equal(wrapped, degrees);
        Assert.Equal(wrapped, ZVCoordinateUtil.AdjustedAngDegf((float)angle));
        // Only the size is compared, because in single-precision radians half a turn may round to
        // either side and change its sign.
        Assert.Equal(Math.Abs(wrapped), Math.Abs(radians) * 180 / Math.PI, 1e-3);
    }

    /// <summary>
    /// x comes first, and the result runs from 0 up to a full turn, so (0, -1) gives three right
    /// angles and not minus one as Math.Atan2 would.
    /// </summary>
    [Theory]
    [InlineData(1, 0, 0)]
    [InlineData(0, 1, RightAngle)]
    [InlineData(-1, 0, 2 * RightAngle)]
    [InlineData(0, -1, 3 * RightAngle)]
    public void A_direction_in_plan_counts_from_x_towards_z(double x, double z, double angle) =>
        Assert.Equal(angle, ZVCoordinateUtil.Atan2(x, z), 1e-12);

    /// <summary>
    /// The resistance goes in as a size and comes back signed against the motion. In the first row
    /// 1 - 2 × 1 would pass zero, so the velocity stops at 0 while -2 is still reported; a body at
    /// rest gets 0.
    /// </summary>
    [Theory]
    [InlineData(1, 2, 1, 0, -2)]
    [InlineData(5, 2, 1, 3, -2)]
    [InlineData(-1, 2, 0.25, -0.5, 2)]
    [InlineData(-1, 2, 1, 0, 2)]
    [InlineData(0, 2, 1, 0, 0)]
    public void Resistance_stops_a_motion_but_never_turns_it_round(float velocity, float resistance, float seconds, float then, float acted)
    {
        ZVCoordinateUtil.Resist(ref velocity, ref resistance, seconds);
        Assert.Equal((then, acted), (velocity, resistance));
    }

    /// <summary>
    /// Only the part beyond the play counts: 0.5 - 0.1 = 0.4, squared and times 2 is 0.32, with the
    /// sign opposed to the tilt.
    /// </summary>
    [Theory]
    [InlineData(0.1f, 0)]
    [InlineData(0.5f, -0.32f)]
    [InlineData(-0.5f, 0.32f)]
    public void A_tilt_within_its_play_is_ignored_and_a_greater_one_opposed(float angle, float response) =>
        Assert.Equal(response, ZVCoordinateUtil.AngWithPlayPow(angle, k: 2, play: 0.1f, pow: 2), 1e-6f);

    [Fact]
    public void A_turned_box_is_held_by_a_box_that_fits()
    {
        Quaternion quarter = Angles.ToRotation(new(0, 90, 0));
        // The quarter turn brings the centre from (0, 0, 2) to (2, 0, 0), and the position adds 1;
        // the sizes along x and z change places.
        Bounds box = ZVBoundsUtil.TransformBounds(new(1, 0, 0), quarter, new(new(0, 0, 2), new(2, 1, 4)));
        AssertNear(new(3, 0, 0), new(box.center));
        AssertNear(new(4, 1, 2), new(box.size));

        box.Encapsulate(new(new(0, 2, 0), new(1, 1, 1)));
        // In x the union runs from -0.5 to 5, hence centre 2.25 and size 5.5.
        AssertNear(new(2.25, 1, 0), new(box.center));
        AssertNear(new(5.5, 3, 2), new(box.size));
    }

    [Fact]
    public void A_text_that_holds_no_location_leaves_the_old_one()
    {
        ZLocInfo location = new(1, 2, 3, 0, 0, 0);
        Assert.Throws<FormatException>(() => ZVCoordinateUtil.LIFromStr(ref location, "7,8,9,0,0"));
        Assert.Throws<FormatException>(() => ZVCoordinateUtil.LIFromStr(ref location, "7,8,9,0,0,north"));
        // Nothing is written unless all six numbers can be read, even though the first five were
        // valid; a seventh field, as below, is ignored.
        Assert.Equal(new(1, 2, 3, 0, 0, 0), location);
        ZVCoordinateUtil.LIFromStr(ref location, "7,-8.5,9,0.1,0.2,0.3,more");
        Assert.Equal(new(7, -8.5, 9, 0.1, 0.2, 0.3), location);
    }

    static void AssertNear(ZPoint expected, ZPoint actual)
    {
        ZPoint off = expected - actual;
        Assert.True(Math.Abs(off.x) + Math.Abs(off.y) + Math.Abs(off.z) < 1e-5, $"{actual} instead of {expected}");
    }
}
