using Morningline.Zorvel;

namespace Morningline.Railway;

/// <summary>A moving position on a line, and where that is in the world.</summary>
public class LineTrailerRow
{
    static readonly Func<LinePos<Line>, LongitudinalCrossSection?> lcsAt = at => at.line.Lcs(at.pos);
    static readonly Func<LinePos<Line>, Alignment?> alignmentAt = at => at.line.Alignment(at.pos);

    // The sections follow the position when somebody asks for them: nobody looks at most trains.
    readonly LineSectionTrailer<Line, LongitudinalCrossSection> profile = new(lcsAt);
    readonly LineSectionTrailer<Line, Alignment> plan = new(alignmentAt);

    bool dirty = true;

    public LineTrailerRow() { }

    public LineTrailerRow(LinePos<Line> at) => Warp(at);

    public LineSectionTrailer<Line, LongitudinalCrossSection> longitudinalTrailer => Followed(profile);

    public LineSectionTrailer<Line, Alignment> alignmentTrailer => Followed(plan);

    public LinePos<Line> linePos { get; private set; }

    public double Altitude => Lcs.Altitude(linePos.pos);

    // Past an open end there is no section under the position; the last one goes on straight.
    LongitudinalCrossSection Lcs => longitudinalTrailer.current ?? linePos.line.Lcs(linePos.pos);

    Alignment Alignment => alignmentTrailer.current ?? linePos.line.Alignment(linePos.pos);

    public void Warp(LinePos<Line> at)
    {
        linePos = at;
        profile.Warp(at);
        plan.Warp(at);
        dirty = true;
    }

    public void Run(double ds)
    {
        if (ds == 0 || linePos.line is null)
            return;
        linePos = linePos with { pos = linePos.pos + ds };
        dirty = true;
    }

    public void Copy(LineTrailerRow other)
    {
        linePos = other.linePos;
        profile.Copy(other.profile);
        plan.Copy(other.plan);
        dirty = true;
    }

    /// <summary>Writes the place in the world, if it has changed since it was last asked for.</summary>
    public void UpdatePos(ref ZPoint pos, out bool changed)
    {
        changed = dirty;
        if (!dirty)
            return;
        Lcs.updatePos(ref pos, linePos.pos, out double ohPos);
        Alignment.UpdatePos(ref pos, ohPos);
        dirty = false;
    }

    /// <summary>As <see cref="UpdatePos"/>, with the pitch, the heading and the cant.</summary>
    public void UpdateLI(ref ZLocInfo li, out bool changed)
    {
        changed = dirty;
        if (!dirty)
            return;
        Lcs.updateLI(ref li, linePos.pos, out double ohPos);
        Alignment.updateLI(ref li, ohPos);
        dirty = false;
    }

    LineSectionTrailer<Line, S> Followed<S>(LineSectionTrailer<Line, S> trailer) where S : Section<S>
    {
        trailer.MoveTo(linePos.pos);
        return trailer;
    }
}

/// <summary>A moving position on a line that remembers its last location.</summary>
public sealed class LineTrailer : LineTrailerRow
{
    ZLocInfo li;

    public LineTrailer() { }

    public LineTrailer(LinePos<Line> at) : base(at) { }

    public ZLocInfo LI
    {
        get
        {
            UpdateLI(ref li, out _);
            return li;
        }
    }
}
