using Morningline.Zorvel;

namespace Morningline.Railway;

/// <summary>Where a stretch of the vertical profile starts: the distance in plan, the altitude, and the gradient as an angle, positive when rising.</summary>
public readonly record struct LCSStartInfo(double ohPos, double y, double angX);

/// <summary>A stretch of a line's vertical profile: gives the altitude and the pitch at a position, and the distance in plan.</summary>
public abstract class LongitudinalCrossSection(LLCS row) : Section<LongitudinalCrossSection>(row)
{
    public LCSStartInfo startInfo { get; } = row.si;

    /// <summary>What the cab shows of the gradient, by direction of travel.</summary>
    public ByDir<string> Description { get; } = Describe(row);

    public double Altitude(double pos)
    {
        At(pos, out double y, out _, out _);
        return y;
    }

    public void updatePos(ref ZPoint point, double pos, out double ohPos) => At(pos, out point.y, out ohPos, out _);

    public void updateLI(ref ZLocInfo li, double pos, out double ohPos) => At(pos, out li.pos.y, out ohPos, out li.ang.x);

    /// <summary>The position along the line, and the altitude, at a distance in plan.</summary>
    public abstract void Pos(out double posZ, out double posY, double ohPos);

    /// <summary>The profile within the stretch.</summary>
    protected abstract void Within(double pos, out double y, out double ohPos, out double pitch);

    /// <summary>As <see cref="Within"/>; past an open end of the line the gradient goes on straight.</summary>
    void At(double pos, out double y, out double ohPos, out double pitch)
    {
        double beyond = Beyond(pos, begin, end);
        Within(pos - beyond, out y, out ohPos, out pitch);
        if (beyond == 0)
            return;
        y += beyond * Math.Sin(pitch);
        ohPos += beyond * Math.Cos(pitch);
    }

    static ByDir<string> Describe(LLCS row)
    {
        if (row.type != AlignmentType.Straight || row.nextAng == 0)
        {
            string text = LTextLocalizerCore.Text(row.type == AlignmentType.Straight ? "cockpit_level" : "cockpit_transition_gradient");
            return new(text, text);
        }
        const string rising = "\u2197\uFE0E";
        const string falling = "\u2198\uFE0E";
        string gradient = Math.Abs(row.nextAng).ToString("0.#");
        (string ahead, string back) = row.nextAng > 0 ? (rising, falling) : (falling, rising);
        return new($"{ahead} {gradient} ‰", $"{back} {gradient} ‰");
    }
}

/// <summary>A constant gradient.</summary>
public sealed class LStraight(LLCS row) : LongitudinalCrossSection(row)
{
    readonly double sin = Math.Sin(row.si.angX);
    readonly double cos = Math.Cos(row.si.angX);

    public override void Pos(out double posZ, out double posY, double ohPos)
    {
        posZ = (ohPos - startInfo.ohPos) / cos + begin;
        posY = startInfo.y + (posZ - begin) * sin;
    }

    protected override void Within(double pos, out double y, out double ohPos, out double pitch)
    {
        y = startInfo.y + (pos - begin) * sin;
        ohPos = startInfo.ohPos + (pos - begin) * cos;
        pitch = startInfo.angX;
    }
}

/// <summary>A vertical curve from one gradient to the next: an arc whose radius is positive on a crest and negative in a sag.</summary>
public sealed class LTransition : LongitudinalCrossSection
{
    readonly double radius;
    readonly double centerY;
    readonly double centerOh;

    public LTransition(LLCS row) : base(row)
    {
        double angle = startInfo.angX;
        radius = (end - begin) / (angle - row.nextAng);
        centerY = startInfo.y - radius * Math.Cos(angle);
        centerOh = startInfo.ohPos + radius * Math.Sin(angle);
    }

    public override void Pos(out double posZ, out double posY, double ohPos)
    {
        posZ = begin + radius * (Math.Asin((ohPos - centerOh) / radius) + startInfo.angX);
        posY = Altitude(posZ);
    }

    protected override void Within(double pos, out double y, out double ohPos, out double pitch)
    {
        pitch = startInfo.angX - (pos - begin) / radius;
        (double sin, double cos) = Math.SinCos(-pitch);
        y = centerY + radius * cos;
        ohPos = centerOh + radius * sin;
    }
}
