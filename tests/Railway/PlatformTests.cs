using Morningline.Country;
using Morningline.Railway;
using Morningline.Zorvel;
using Stage.World;

namespace Tests.Railway;

/// <summary>The platforms of the real network, as they are built beside its tracks.</summary>
public sealed class PlatformTests : RailwayTest
{
    readonly Survey survey;

    public PlatformTests() => survey = new(Loaded.mainLineList, [.. Loaded.trackList], Loaded.lsm.list);

    [Fact]
    public void Every_door_opens_onto_a_platform()
    {
        const double car = 20.7;
        List<string> missing = [];
        foreach (Stop stop in Loaded.lsm.list.SelectMany(station => station.stopList).Where(stop => stop.door != Door.N && stop.carNum != null))
        {
            Line line = stop.routePos.route.line;
            double mark = stop.routePos.route.begin + stop.routePos.pos;
            int ahead = Math.Cos(new LineTrailer(new(line, mark)).LI.ang.y - stop.li.ang.y) > 0 ? 1 : -1;
            int side = stop.door == Door.R ? ahead : -ahead;
            for (int i = 0; i < stop.carNum!.Max(); i++)
            {
                double door = mark - ahead * (i + 0.5) * car;
                TrackPiece piece = survey.Ways.Single(way => way[0].Track == line).First(piece => piece.End >= door);
                if (!survey.Stations.HasPlatform(piece, side))
                    missing.Add($"{stop.station.name}: {line.name} {mark:0}, car {i + 1} of {stop.carNum!.Max()}");
            }
        }
        Assert.Empty(missing);
    }

    [Fact]
    public void Nothing_stands_where_trains_run()
    {
        HashSet<string> obstacles = [];
        PlatformBuilder builder = new();
        foreach (PlotKey key in survey.Ways.SelectMany(way => way).Where(piece => survey.Stations.HasPlatform(piece, -1) || survey.Stations.HasPlatform(piece, 1)).Select(piece => PlotKey.Of(piece.Middle)).Distinct())
        {
            Plot plot = new(survey, key, new(key.West, 0, key.South));
            builder.Build(plot);
            Look(plot, plot.Far.Mesh(), Matrix4x4.Identity);
            Look(plot, plot.Near.Mesh(), Matrix4x4.Identity);
            foreach ((Mesh mesh, Matrix4x4[] places) in plot.FarInstances.ToArray().Concat(plot.NearInstances.ToArray()))
                foreach (Matrix4x4 place in places)
                    Look(plot, mesh, place);
        }
        Assert.Empty(obstacles);

        void Look(Plot plot, Mesh mesh, Matrix4x4 place)
        {
            foreach (MeshVertex corner in mesh.Vertices)
            {
                ZPoint at = plot.ToWorld(Vector3.Transform(corner.Position, place));
                foreach (ref readonly TrackPiece piece in survey.Tracks.Around(at))
                    if (piece.Distance2(at, out double rails) is var away2 && IsInTheWay(Math.Sqrt(away2), at.y - rails))
                        obstacles.Add($"{piece.Track.name} {piece.Begin:0}: {Math.Sqrt(away2):0.0} m beside, {at.y - rails:0.0} m above");
            }
        }
    }

    /// <summary>Cars are wider above the platforms than below.</summary>
    static bool IsInTheWay(double beside, double above) => above is > 0 and < 1.2 ? beside < 1.5 : above is >= 1.2 and < 4.4 && beside < 1.9;
}
