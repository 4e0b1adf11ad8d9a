using System.Collections.Concurrent;
using Morningline.Country;
using Morningline.Railway;

namespace Tests.Country;

public sealed class OverheadTests(SurveyedCountry country) : CountryTest(country)
{
    const int CornersABox = 24;

    [Fact]
    public void Arms_and_signals_above_the_tracks_hang_from_beams()
    {
        const float touching = 0.1f;
        ConcurrentBag<string> hovering = [];
        AbsSignal[] signals = [.. new LRailway.LCRailway(Railway).signalList.Where(signal => signal.Hangs)];
        Parallel.ForEach(Survey.Ways.SelectMany(way => way).ToLookup(piece => PlotKey.Of(piece.Middle)), pieces =>
        {
            // What hangs in tunnels has no beams.
            if (pieces.Any(piece => piece.Structure == Structure.Tunnel))
                return;
            using Plot plot = new(Survey, pieces.Key, new(pieces.Key.West, 0, pieces.Key.South));
            new WireBuilder().Build(plot);
            new SignalBridgeBuilder(signals).Build(plot);
            Vector3[][] boxes = [.. plot.Far.Mesh().Vertices.Select(corner => corner.Position).Chunk(CornersABox)];
            IEnumerable<Vector3> arms = plot.NearInstances.ToArray()
                .SelectMany(kind => kind.Places, (kind, place) => Vector3.Transform(new(0, kind.Mesh.Vertices.Max(corner => corner.Position.Y), 0), place))
                .GroupBy(top => (top.X, top.Z), (_, tops) => tops.MaxBy(top => top.Y));
            IEnumerable<Vector3> heads = signals.Select(signal => signal.liList[0].li.pos).Where(head => PlotKey.Of(head) == plot.Key).Select(head => plot.ToLocal(head) + Vector3.UnitY);
            foreach (Vector3 top in arms.Concat(heads))
                if (!Array.Exists(boxes, box => Vector3.Distance(top, Vector3.Clamp(top, box.Aggregate(Vector3.Min), box.Aggregate(Vector3.Max))) < touching))
                    hovering.Add($"{plot.ToWorld(top)}");
        });
        Assert.Empty(hovering);
    }
}
