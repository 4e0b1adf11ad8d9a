using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Draws the wires of a span: the one that the pantographs touch, and the one that carries it.</summary>
static class Wires
{
    /// <summary>Of a wire, a little more than it is: it shakes.</summary>
    public const float Width = 0.028f;

    /// <summary>How far the carrying wire hangs above the other at a portal, and how much lower half way to the next, if that is so far away.</summary>
    public const float Carried = 0.95f;
    const float Sag = 0.7f, Widest = 48;

    /// <summary>The light that wires and what holds them get in tunnels.</summary>
    public static readonly Exposure Underground = new(0, 0.2f);

    /// <summary>The carrying wire hangs in a curve of so many parts.</summary>
    const int Parts = 6;
    const double DropperSpacing = 5;

    static readonly Color copper = Color.Rgb(70, 74, 78);

    public static void Draw(Plot plot, in WireSpan span)
    {
        Vector3 from = plot.ToLocal(span.From), to = plot.ToLocal(span.To);
        (bool begins, bool ends) = (span.Begins, span.Ends);
        if (Vector3.DistanceSquared(from, to) < 1)
            return;
        bool tunnel = span.Structure == Structure.Tunnel;
        plot.WireLines.Exposure = tunnel ? Underground : Exposure.Open;
        plot.WireLines.Line(from, to, copper);
        plot.WireLines.Exposure = Exposure.Open;
        if (tunnel)
            return;
        float length = Vector3.Distance(from, to) / Widest, sag = begins || ends ? 0 : Sag * length * length;
        for (int i = 0; i < Parts; i++)
            plot.WireLines.Line(Carrier(i / (float)Parts), Carrier((i + 1) / (float)Parts), copper);
        int droppers = (int)(Vector3.Distance(from, to) / DropperSpacing);
        for (int i = 1; i < droppers; i++)
            plot.WireLines.Line(Vector3.Lerp(from, to, i / (float)droppers), Carrier(i / (float)droppers), copper);

        Vector3 Carrier(float part)
        {
            // Where a wire leaves another, both of its wires begin in one place.
            float height = float.Lerp(begins ? 0 : Carried, ends ? 0 : Carried, part);
            return Vector3.Lerp(from, to, part) + new Vector3(0, height - sag * 4 * part * (1 - part), 0);
        }
    }
}
