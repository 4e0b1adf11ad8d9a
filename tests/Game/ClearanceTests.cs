using System.Collections.Concurrent;
using Morningline.Country;
using Morningline.Zorvel;
using Stage.World;
using Tests.Railway;

namespace Tests.Game;

public sealed class ClearanceTests : RailwayTest
{
    /// <summary>The room of a train: half the way between the closest tracks, above what lies between the rails, and below the wire.</summary>
    const double Side = 1.75, Floor = 0.5, Wire = 4.9;

    const float Step = 0.7f, Thin = 0.03f;

    /// <summary>Buffers stand in the way of trains.</summary>
    const double AtEnd = 3;

    [Fact]
    public void Nothing_that_belongs_to_the_line_stands_where_trains_run()
    {
        Survey survey = new(Loaded.mainLineList, [.. Loaded.trackList], Loaded.lsm.list);
        IBuilder[] builders = [new TrackBuilder(new([])), new BridgeBuilder(), new WireBuilder()];
        ConcurrentDictionary<string, int> faults = [];
        Parallel.ForEach(survey.Ways.SelectMany(way => way).Select(piece => PlotKey.Of(piece.Middle)).Distinct(), at =>
        {
            ZPoint corner = new(at.West, 0, at.South);
            Plot plot = new(survey, at, corner);
            foreach (IBuilder builder in builders)
                builder.Build(plot);
            foreach ((Mesh mesh, Matrix4x4 place) in Everything(plot))
                for (int i = 0; i < mesh.Vertices.Length; i += 4)
                    if (Fault(survey.Tracks, corner, [.. mesh.Vertices[i..(i + 4)].Select(one => Vector3.Transform(one.Position, place))]) is { } fault)
                        faults.AddOrUpdate(fault, 1, (_, count) => count + 1);
        });
        Assert.True(faults.IsEmpty, string.Join("\n", faults.OrderBy(fault => fault.Key).Select(fault => $"{fault.Key} ({fault.Value})").Take(40)));
    }

    static IEnumerable<(Mesh, Matrix4x4)> Everything(Plot plot) =>
        plot.Closeups.Select(one => (one.Mesh, one.Places))
            .Concat(plot.FarInstances.ToArray()).Concat(plot.NearInstances.ToArray())
            // Sleepers are many, and low.
            .Where(one => one.Item1.Vertices.Max(corner => corner.Position.Y) > Floor)
            .SelectMany(one => one.Item2.Select(place => (one.Item1, place)))
            .Append((plot.Far.Mesh(), Matrix4x4.Identity))
            .Append((plot.Near.Mesh(), Matrix4x4.Identity));

    static string? Fault(TrackMap map, ZPoint corner, Vector3[] quad)
    {
        // Wires go with their own track, however near the next one is.
        if (Vector3.Distance(quad[0], quad[1]) < Thin || Vector3.Distance(quad[1], quad[2]) < Thin)
            return null;
        Vector3 middle = (quad[0] + quad[2]) / 2;
        double radius = quad.Max(one => Vector3.Distance(one, middle));
        (double lowest, double highest) = (quad.Min(one => one.Y), quad.Max(one => one.Y));
        foreach (ref readonly TrackPiece piece in map.Around(corner + new ZPoint(middle)))
        {
            (double from, double to) = (piece.From.pos.y, piece.To.pos.y);
            if (highest < Math.Min(from, to) + Floor || lowest > Math.Max(from, to) + Wire || piece.Distance2(corner + new ZPoint(middle), out _) > (radius + Side) * (radius + Side))
                continue;
            int across = Steps(quad[0], quad[1], quad[3], quad[2]), along = Steps(quad[0], quad[3], quad[1], quad[2]);
            for (int i = 0; i <= across; i++)
                for (int j = 0; j <= along; j++)
                {
                    float part = (float)i / across;
                    ZPoint at = corner + new ZPoint(Vector3.Lerp(Vector3.Lerp(quad[0], quad[1], part), Vector3.Lerp(quad[3], quad[2], part), (float)j / along));
                    double pos = piece.PosOf(at);
                    if (piece.Distance2(at, out double rails) < Side * Side && at.y > rails + Floor && at.y < rails + Wire && pos > AtEnd && pos < piece.Track.length - AtEnd && !Clash(map, piece, at, rails))
                        return $"{piece.Track.name} {Math.Round(pos / 20) * 20:f0} m, {piece.Structure}, {at.y - rails:f1} m up, {Math.Sqrt(piece.Distance2(at, out _)):f1} beside";
                }
        }
        return null;
    }

    /// <summary>Whether the tables themselves lead two tracks too near above each other.</summary>
    static bool Clash(TrackMap map, TrackPiece piece, ZPoint at, double rails)
    {
        const double apart = 4.8, level = 0.4, storey = 6.9;
        ZPoint place = piece.PlaceAt(piece.PosOf(at)).pos;
        foreach (ref readonly TrackPiece other in map.Around(place))
            if (other.Track != piece.Track && other.Distance2(place, out double height) < apart * apart && Math.Abs(height - rails) is > level and < storey)
                return true;
        return false;
    }

    static int Steps(Vector3 a, Vector3 b, Vector3 c, Vector3 d) =>
        1 + (int)(MathF.Max(Vector3.Distance(a, b), Vector3.Distance(c, d)) / Step);
}
