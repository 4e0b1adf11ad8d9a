using System.Collections.Concurrent;
using Morningline.Country;
using Morningline.Zorvel;
using Stage.World;

namespace Tests.Country;

public sealed class StreetTests(SurveyedCountry country) : CountryTest(country)
{
    [Fact]
    public void Wires_along_main_roads_end_at_poles()
    {
        const float pole = 8;
        HashSet<PlotKey> plots = [.. Plots];
        ConcurrentBag<ZPoint> ends = [], poles = [];
        Parallel.ForEach(plots.SelectMany(plot => plot.Around()).Distinct(), key =>
        {
            using Plot plot = new(Survey, key, new(key.West, 0, key.South));
            foreach (Block block in StreetGrid.On(key))
                Streets.Pave(plot, block, main: true, lanes: false);
            // Within a wire, one part begins where another ends.
            foreach (IGrouping<Vector3, MeshVertex> point in plot.WireLines.Mesh().Vertices.GroupBy(vertex => vertex.Position).Where(point => point.Count() == 2))
                ends.Add(plot.ToWorld(point.Key));
            foreach (MeshVertex[] side in plot.Near.Mesh().Vertices.Chunk(4).Where(side => side[1].Position.Y - side[0].Position.Y > pole))
                poles.Add(plot.ToWorld(side[1].Position));
        });
        ILookup<(int, int), ZPoint> standing = poles.ToLookup(pole => TrackMap.SquareOf(pole));
        Assert.NotEmpty(ends);
        Assert.DoesNotContain(ends, end => plots.Contains(PlotKey.Of(end)) && !standing[TrackMap.SquareOf(end)].Any(pole => ZVCoordinateUtil.distXZ2D(pole, end) < 1));
    }
}
