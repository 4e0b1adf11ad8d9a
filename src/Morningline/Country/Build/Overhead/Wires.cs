using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Draws the wires of a span: the one that the pantographs touch, and the one that carries it.</summary>
static class Wires
{
    /// <summary>Of a wire, a little more than it is: it shakes.</summary>
    public const float Width = 0.028f;

    /// <summary>At a portal. Half way to the next, the carrying wire hangs lower.</summary>
    public const float CarrierAboveWire = 0.95f;
    const float LongestSpanSag = 0.7f;

    /// <summary>The light that wires and what holds them get in tunnels.</summary>
    public static readonly Exposure Underground = new(0, 0.2f);

    /// <summary>Of the curve in which it hangs.</summary>
    const int CarrierParts = 6;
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
        float shareOfLongest = Vector3.Distance(from, to) / WireSurvey.LongestSpan, sag = begins || ends ? 0 : LongestSpanSag * shareOfLongest * shareOfLongest;
        for (int i = 0; i < CarrierParts; i++)
            plot.WireLines.Line(Carrier(i / (float)CarrierParts), Carrier((i + 1) / (float)CarrierParts), copper);
        int droppers = (int)(Vector3.Distance(from, to) / DropperSpacing);
        for (int i = 1; i < droppers; i++)
            plot.WireLines.Line(Vector3.Lerp(from, to, i / (float)droppers), Carrier(i / (float)droppers), copper);

        Vector3 Carrier(float part)
        {
            // Where a wire leaves another, both of its wires begin in one place.
            float height = float.Lerp(begins ? 0 : CarrierAboveWire, ends ? 0 : CarrierAboveWire, part);
            return Vector3.Lerp(from, to, part) + new Vector3(0, height - sag * 4 * part * (1 - part), 0);
        }
    }
}
