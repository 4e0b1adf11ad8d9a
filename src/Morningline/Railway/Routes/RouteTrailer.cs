using Morningline.Zorvel;

namespace Morningline.Railway;

/// <summary>A position on the route graph that knows where it is in the world.</summary>
public class RouteTrailer : RouteTrailerCore
{
    public RouteTrailer(LineTrailer? lineTrailer = null) => this.lineTrailer = lineTrailer ?? new LineTrailerRow();

    public RouteTrailer(LinePos<Line> def, LineDir vDir) : base(def, vDir) => lineTrailer = new(def);

    public RouteTrailer(LinePos<Route> at) : base(at) => lineTrailer = new(linePos);

    public LineTrailerRow lineTrailer { get; }

    public override void Copyed(RouteTrailer4Copy copier) => lineTrailer.Copy(copier.lineTrailer);

    protected override void Run(double ds) => lineTrailer.Run(ds);

    protected override void Stride(RouteEdgeInfo edgeInfo) => lineTrailer.Warp(linePos);
}

/// <summary>One end of a train.</summary>
public sealed class RouteTrailer4Head : RouteTrailer
{
    ZPoint pos;

    public RouteTrailer4Head() { }

    public RouteTrailer4Head(LinePos<Line> def, LineDir vDir) : base(def, vDir) { }

    public ZPoint Pos
    {
        get
        {
            lineTrailer.UpdatePos(ref pos, out _);
            return pos;
        }
    }

    /// <summary>Adds the room that the end of a train takes to a box; the first end makes the box.</summary>
    public void SetBounds(ref Bounds whole, ref bool first)
    {
        Bounds end = new(Pos.ToVect(false), new(3, 5, 3));
        if (first)
            whole = end;
        else
            whole.Encapsulate(end);
        first = false;
    }
}

/// <summary>A scratch position, with which others are put in their places.</summary>
public sealed class RouteTrailer4Copy : RouteTrailer
{
    public void CopyTo(RouteTrailerCore dest)
    {
        dest.Take(this);
        dest.Copyed(this);
    }

    public void CopyFrom(RouteTrailer4Head src)
    {
        Take(src);
        lineTrailer.Copy(src.lineTrailer);
    }
}

/// <summary>The position of a bogie, with its orientation.</summary>
/// <param name="dir">A bogie that runs in this direction stands turned round.</param>
public sealed class RouteTrailerWTrans(LineDir dir) : RouteTrailer
{
    /// <summary>Writes the bogie's location, if it has moved.</summary>
    public void ReflectTransform(ref ZLocInfo li)
    {
        lineTrailer.UpdateLI(ref li, out bool changed);
        if (changed && vDir == dir)
            li.Reverse();
    }
}
