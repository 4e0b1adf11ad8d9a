using System.Collections.Concurrent;
using Morningline.Country;
using Morningline.Zorvel;
using Stage.World;

namespace Tests.Country;

public sealed class StreetTests(SurveyedCountry country) : CountryTest(country)
{
    [Fact]
    public void Nothing_stands_among_the_cars_that_cross_a_line()
    {
        const double crossingRadius = 8, insideStreet = 0.3, low = 0.5, high = 1.8, largest = 20;
        ILookup<PlotKey, ZLocInfo> crossings = Survey.Ways.SelectMany(way => way).Select(piece => LevelCrossing.On(Survey, piece)?.Place).OfType<ZLocInfo>().ToLookup(place => PlotKey.Of(place.pos));
        Assert.InRange(crossings.Count, 50, 200);
        ConcurrentBag<string> faults = [];
        Build(crossings.Select(plot => plot.Key), [new TrackBuilder(new([])), new WireBuilder(), new TownBuilder(), new BoardBuilder(Survey, Railway.mainLineList, [.. Railway.trackList])], (plot, mesh, place) =>
        {
            if (place != Matrix4x4.Identity && !crossings[plot.Key].Any(crossing => ZVCoordinateUtil.distXZ2D(plot.ToWorld(place.Translation), crossing.pos) < largest * largest))
                return;
            for (int i = 0; i < mesh.Vertices.Length; i += 2)
            {
                // Two corners of each side that one sees lie above each other.
                ZPoint foot = plot.ToWorld(Vector3.Transform(mesh.Vertices[i].Position, place)), top = plot.ToWorld(Vector3.Transform(mesh.Vertices[i + 1].Position, place));
                foreach (ZLocInfo crossing in crossings[plot.Key])
                    if (Math.Min(foot.y, top.y) < crossing.pos.y + high && Math.Max(foot.y, top.y) > crossing.pos.y + low
                        && ZVCoordinateUtil.distXZ2D(foot, crossing.pos) < crossingRadius * crossingRadius && StreetGrid.ToCrossStreet(foot, crossing.ang.y, beyond: true) < -insideStreet)
                        faults.Add($"{foot.x:0} {foot.z:0}");
            }
        });
        Assert.Empty(faults.Distinct());
    }

    [Fact]
    public void Viaducts_stand_beside_the_streets_that_pass_below()
    {
        const double deepInStreet = 1.5;
        IEnumerable<ZPoint> inStreets = from plot in Plots
                                        from pier in Survey.Bridges.Piers(plot)
                                        from column in pier.Columns
                                        let foot = pier.Place.Beside(column)
                                        where StreetGrid.ToCrossStreet(foot, pier.Place.ang.y) < -deepInStreet
                                        select foot;
        Assert.Empty(inStreets);
    }

    [Fact]
    public void Who_leaves_a_station_comes_to_its_forecourt()
    {
        const double farthest = 10;
        foreach (Concourse station in Plots.SelectMany(Survey.Stations.ConcoursesOn).Where(station => station.Outwards == 0))
        {
            Assert.NotEmpty(station.WaysIn);
            foreach (ZLocInfo wayIn in station.WaysIn)
                Assert.Contains(Survey.Ways.SelectMany(way => way), piece => piece.Distance2(wayIn.pos, out _) < farthest * farthest && Forecourt.LiesBeside(Survey, piece, piece.SideOf(wayIn.pos)));
        }
    }

    [Fact]
    public void Wires_along_main_roads_end_at_poles()
    {
        const float leastPoleHeight = 8;
        HashSet<PlotKey> plots = [.. Plots];
        ConcurrentBag<ZPoint> ends = [], poles = [];
        IEnumerable<PlotKey> around = from plot in plots
                                      from x in Enumerable.Range(plot.X - 1, 3)
                                      from z in Enumerable.Range(plot.Z - 1, 3)
                                      select new PlotKey(x, z);
        Parallel.ForEach(around.Distinct(), key =>
        {
            using Plot plot = new(Survey, key, new(key.West, 0, key.South));
            foreach (Block block in StreetGrid.On(key))
                Streets.Pave(plot, block, mainRoads: true, lanes: false);
            // Within a wire, one part begins where another ends.
            foreach (IGrouping<Vector3, MeshVertex> point in plot.WireLines.Mesh().Vertices.GroupBy(vertex => vertex.Position).Where(point => point.Count() == 2))
                ends.Add(plot.ToWorld(point.Key));
            foreach (MeshVertex[] side in plot.Near.Mesh().Vertices.Chunk(4).Where(side => side[1].Position.Y - side[0].Position.Y > leastPoleHeight))
                poles.Add(plot.ToWorld(side[1].Position));
        });
        ILookup<(int, int), ZPoint> standing = poles.ToLookup(pole => TrackMap.SquareOf(pole));
        Assert.NotEmpty(ends);
        Assert.DoesNotContain(ends, end => plots.Contains(PlotKey.Of(end)) && !standing[TrackMap.SquareOf(end)].Any(pole => ZVCoordinateUtil.distXZ2D(pole, end) < 1));
    }
}
