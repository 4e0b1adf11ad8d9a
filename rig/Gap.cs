using Morningline.Railway;
using Morningline.Zorvel;

namespace Rig;

/// <summary>How a train that crosses a turnout is moved beside its run, because two route ends don't quite meet: metres and radians.</summary>
public sealed record Gap(string Turnout, double Sideways, double Lengthwise, double Height, double Heading)
{
    /// <summary>The gaps of every turnout, in both its positions.</summary>
    public static IEnumerable<Gap> All(Point[] turnouts) =>
        turnouts.SelectMany(turnout => (Gap[])[At(turnout, true), At(turnout, false)]);

    static Gap At(Point turnout, bool assign)
    {
        RouteJointInfo path = turnout.Path(assign);
        ZLocInfo from = End(path.edge1.edge);
        ZLocInfo to = End(path.edge2.edge);
        if (path.reverse)
            to.Reverse();
        ZPoint gap = to.pos - from.pos;
        (double sin, double cos) = Math.SinCos(from.ang.y);
        return new(
            $"{turnout.name} {(assign ? "normal" : "reverse")}",
            Math.Abs(gap.x * cos - gap.z * sin),
            Math.Abs(gap.x * sin + gap.z * cos),
            Math.Abs(gap.y),
            Math.Abs(ZVCoordinateUtil.AngSubtract(to.ang.y, from.ang.y)));
    }

    static ZLocInfo End(RouteEdge edge) =>
        new LineTrailer(new(edge.route.line, edge.be == BE.B ? edge.route.begin : edge.route.end)).LI;
}
