namespace Morningline.Country;

/// <summary>A gap between two piers that is too wide for the deck alone.</summary>
readonly record struct WideSpan(Pier From, Pier To);

/// <summary>What holds the bridges up, found by the plots on which it stands.</summary>
sealed class BridgeMap(List<Pier> piers, List<WideSpan> spans)
{
    readonly ILookup<PlotKey, Pier> piers = piers.ToLookup(pier => PlotKey.Of(pier.Place.pos));
    readonly ILookup<PlotKey, WideSpan> spans = spans.ToLookup(span => PlotKey.Of(0.5 * (span.From.Place.pos + span.To.Place.pos)));

    public IEnumerable<Pier> Piers(PlotKey plot) => piers[plot];

    public IEnumerable<WideSpan> Spans(PlotKey plot) => spans[plot];
}
