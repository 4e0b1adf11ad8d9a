using Morningline.Zorvel;

namespace Morningline.Country;

/// <summary>A gap between two piers that is too wide for the deck alone.</summary>
readonly record struct WideSpan(Pier From, Pier To);

/// <summary>What holds the bridges up, found by the plots on which it stands.</summary>
sealed class BridgeMap(List<Pier> piers, List<WideSpan> spans)
{
    const double LongestBeam = 60;

    readonly ILookup<PlotKey, Pier> piers = piers.ToLookup(pier => PlotKey.Of(pier.Place.pos));
    readonly ILookup<PlotKey, WideSpan> spans = spans.ToLookup(span => PlotKey.Of(0.5 * (span.From.Place.pos + span.To.Place.pos)));

    public IEnumerable<Pier> Piers(PlotKey plot) => piers[plot];

    /// <summary>Whether no column stands within so many metres of a place.</summary>
    public bool IsFree(in ZPoint place, double metres)
    {
        PlotKey plot = PlotKey.Of(place);
        for (int i = 0; i < 9; i++)
            foreach (Pier pier in piers[new(plot.X - 1 + i / 3, plot.Z - 1 + i % 3)])
                if (ZVCoordinateUtil.distXZ2D(pier.Place.pos, place) < LongestBeam * LongestBeam)
                    foreach (float column in pier.Columns)
                        if (ZVCoordinateUtil.distXZ2D(pier.Place.Beside(column), place) < metres * metres)
                            return false;
        return true;
    }

    public IEnumerable<WideSpan> Spans(PlotKey plot) => spans[plot];
}
