namespace Morningline.Country;

/// <summary>The overhead line, found by the plots on which it stands.</summary>
sealed class WireMap(IEnumerable<Portal> portals, IEnumerable<WireSpan> spans)
{
    readonly ILookup<PlotKey, Portal> portals = portals.ToLookup(portal => PlotKey.Of(portal.Place.pos));
    readonly ILookup<PlotKey, WireSpan> spans = spans.ToLookup(span => PlotKey.Of(0.5 * (span.From + span.To)));

    public IEnumerable<Portal> Portals(PlotKey plot) => portals[plot];

    public IEnumerable<WireSpan> Spans(PlotKey plot) => spans[plot];
}
