namespace Morningline.Country;

/// <summary>A gap between two piers that is too wide for the deck alone.</summary>
readonly record struct WideSpan(Pier From, Pier To);

/// <summary>What holds the bridges up, found by the plots on which it stands.</summary>
sealed class BridgeMap(List<Pier> piers, List<WideSpan> spans)
{
    readonly ILookup<(int X, int Z), Pier> piers = piers.ToLookup(pier => Plot.Of(pier.Place.pos));
    readonly ILookup<(int X, int Z), WideSpan> spans = spans.ToLookup(span => Plot.Of(0.5 * (span.From.Place.pos + span.To.Place.pos)));

    public IEnumerable<Pier> Piers(Plot plot) => piers[(plot.X, plot.Z)];

    public IEnumerable<WideSpan> Spans(Plot plot) => spans[(plot.X, plot.Z)];
}
