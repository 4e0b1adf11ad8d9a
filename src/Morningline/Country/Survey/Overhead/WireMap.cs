namespace Morningline.Country;

/// <summary>The overhead line, found by the plots on which it stands.</summary>
sealed class WireMap(IEnumerable<Portal> portals, IEnumerable<WireSpan> spans)
{
    readonly ILookup<(int X, int Z), Portal> portals = portals.ToLookup(portal => Plot.Of(portal.Place.pos));
    readonly ILookup<(int X, int Z), WireSpan> spans = spans.ToLookup(span => Plot.Of(0.5 * (span.From + span.To)));

    public IEnumerable<Portal> Portals(Plot plot) => portals[(plot.X, plot.Z)];

    public IEnumerable<WireSpan> Spans(Plot plot) => spans[(plot.X, plot.Z)];
}
