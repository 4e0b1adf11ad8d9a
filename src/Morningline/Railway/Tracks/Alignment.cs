using Morningline.Zorvel;

namespace Morningline.Railway;

/// <summary>What a stretch of the profile or of the plan is.</summary>
public enum AlignmentType
{
    Straight = 1,
    Transition = 2,
    Curve = 3,
}

/// <summary>A stretch of a line in plan: gives the place, the heading and the cant at a distance in plan.</summary>
public abstract class Alignment(LAlignment row) : Section<Alignment>(row)
{
    /// <summary>The track's gauge in metres.</summary>
    protected const double Gauge = 1.067;

    public ZLocInfo beginLI { get; } = row.beginLI;

    public double beginOh { get; } = row.beginOh;

    public double endOh { get; } = row.endOh;

    /// <summary>What the cab shows of the curve, by direction of travel.</summary>
    public ByDir<string> description { get; } = Describe(row);

    public void UpdatePos(ref ZPoint point, double ohPos) => At(ohPos, out point.x, out point.z, out _);

    /// <summary>Adds the place, the heading and the cant; the cant lifts the middle of the track above the altitude already there.</summary>
    public void updateLI(ref ZLocInfo li, double ohPos)
    {
        At(ohPos, out li.pos.x, out li.pos.z, out li.ang.y);
        Cant(ohPos, out li.ang.z, out double lift);
        li.pos.y += lift;
    }

    /// <summary>A place seen from the stretch: the offset to its right, and the distance in plan of the nearest point, -1 beside the stretch.</summary>
    public abstract void relativeLI(out ZLocInfo relative, in ZLocInfo now);

    protected abstract void Within(double ohPos, out double x, out double z, out double heading);

    /// <summary>How far the track leans to the right, and how much that lifts its middle.</summary>
    protected virtual void Cant(double ohPos, out double bank, out double lift) => bank = lift = 0;

    /// <summary>As <see cref="Within"/>; past an open end of the line the track goes on straight.</summary>
    void At(double ohPos, out double x, out double z, out double heading)
    {
        double beyond = Beyond(ohPos, beginOh, endOh);
        Within(ohPos - beyond, out x, out z, out heading);
        if (beyond == 0)
            return;
        x += beyond * Math.Sin(heading);
        z += beyond * Math.Cos(heading);
    }

    static ByDir<string> Describe(LAlignment row)
    {
        if (row.type == AlignmentType.Curve)
        {
            // The surveyed metres have six decimals; a driver reads one, if any.
            double radius = Math.Round(Math.Abs(row.radius), 1);
            (char ahead, char back) = row.radius < 0 ? ('L', 'R') : ('R', 'L');
            return new($"{ahead} {radius}", $"{back} {radius}");
        }
        string text = LTextLocalizerCore.Text(row.type == AlignmentType.Straight ? "cockpit_straight" : "cockpit_transition_curve");
        return new(text, text);
    }
}

/// <summary>Straight in plan, and level from rail to rail.</summary>
public sealed class AStraight(LAlignment row) : Alignment(row)
{
    readonly double sin = Math.Sin(row.beginLI.ang.y);
    readonly double cos = Math.Cos(row.beginLI.ang.y);

    public override void relativeLI(out ZLocInfo relative, in ZLocInfo now)
    {
        const double tolerance = 0.000001;
        relative = default;
        double dx = now.pos.x - beginLI.pos.x;
        double dz = now.pos.z - beginLI.pos.z;
        double along = dx * sin + dz * cos;
        relative.pos.x = dx * cos - dz * sin;
        if (along < -tolerance || beginOh + along > endOh)
        {
            relative.pos.z = -1;
            return;
        }
        relative.ang = new(now.ang.x, now.ang.y - beginLI.ang.y, now.ang.z);
        relative.pos.z = beginOh + along;
    }

    protected override void Within(double ohPos, out double x, out double z, out double heading)
    {
        double along = ohPos - beginOh;
        x = beginLI.pos.x + along * sin;
        z = beginLI.pos.z + along * cos;
        heading = beginLI.ang.y;
    }
}

/// <summary>An arc in plan; its radius is negative when it turns left.</summary>
public abstract class Arc(LAlignment row) : Alignment(row)
{
    readonly double centerX = row.beginLI.pos.x + row.radius * Math.Cos(row.beginLI.ang.y);
    readonly double centerZ = row.beginLI.pos.z - row.radius * Math.Sin(row.beginLI.ang.y);

    public double radius { get; } = row.radius;

    public override void relativeLI(out ZLocInfo relative, in ZLocInfo now)
    {
        const double farOff = 1000;
        relative = default;
        relative.pos.z = -1;
        double dx = now.pos.x - centerX;
        double dz = now.pos.z - centerZ;
        double absRadius = Math.Abs(radius);
        if (Math.Abs(dx) > absRadius + farOff || Math.Abs(dz) > absRadius + farOff)
            return;
        bool left = radius < 0;
        double angle = ZVCoordinateUtil.Atan2(dx, dz);
        double heading = left ? angle : Math.PI - angle;
        double turned = left ? heading + beginLI.ang.y : heading - beginLI.ang.y;
        if (turned < 0)
            turned += Math.Tau;
        else if (turned > Math.Tau)
            turned -= Math.Tau;
        double distance = Math.Sqrt(dx * dx + dz * dz);
        relative.pos.x = left ? distance - absRadius : absRadius - distance;
        double along = absRadius * turned;
        if (along < 0 || beginOh + along > endOh)
            return;
        relative.ang = new(now.ang.x, left ? now.ang.y + heading : now.ang.y - heading, now.ang.z);
        relative.pos.z = beginOh + along;
    }

    protected override void Within(double ohPos, out double x, out double z, out double heading)
    {
        heading = beginLI.ang.y + (ohPos - beginOh) / radius;
        (double sin, double cos) = Math.SinCos(heading);
        x = centerX - radius * cos;
        z = centerZ + radius * sin;
    }
}

/// <summary>A curve of one radius and one cant.</summary>
public sealed class ACurve(LAlignment row) : Arc(row)
{
    readonly double bank = row.startAngZ;
    readonly double lift = Math.Abs(Math.Tan(row.startAngZ)) * Gauge / 2;

    protected override void Cant(double ohPos, out double bank, out double lift) => (bank, lift) = (this.bank, this.lift);
}

/// <summary>A piece of the way into a curve or out of it, on which the cant changes evenly.</summary>
public sealed class ATransition(LAlignment row) : Arc(row)
{
    readonly double startBank = row.startAngZ;
    readonly double endBank = row.endAngZ;
    readonly double startLift = Math.Abs(Math.Atan(row.startAngZ)) * Gauge / 2;
    readonly double endLift = Math.Abs(Math.Atan(row.endAngZ)) * Gauge / 2;

    protected override void Cant(double ohPos, out double bank, out double lift)
    {
        double part = Math.Clamp((ohPos - beginOh) / (endOh - beginOh), 0, 1);
        bank = double.Lerp(startBank, endBank, part);
        lift = double.Lerp(startLift, endLift, part);
    }
}
