using System.Collections.Concurrent;
using Morningline.Country;
using Morningline.Zorvel;
using Stage.World;

namespace Tests.Country;

public sealed class ClearanceTests(SurveyedCountry country) : CountryTest(country)
{
    /// <summary>With a little room beside it, above what lies between the rails, and below the wire.</summary>
    const double TrainHalfWidth = 1.65, TrainBottom = 0.5, TrainTop = 4.9;

    const float SampleSpacing = 0.7f, ThickestWire = 0.03f;

    /// <summary>Buffers stand in the way of trains.</summary>
    const double BufferLength = 3;

    [Fact]
    public void Nothing_that_belongs_to_the_line_stands_where_trains_run()
    {
        ConcurrentDictionary<string, int> faults = [];
        Build(Plots, [new TrackBuilder(new([])), new BridgeBuilder(), new WireBuilder()], (plot, mesh, place) =>
        {
            // Sleepers are many, and low.
            if (place != Matrix4x4.Identity && mesh.Vertices.All(corner => corner.Position.Y < TrainBottom))
                return;
            for (int i = 0; i < mesh.Vertices.Length; i += 4)
                if (FaultOf(Survey.Tracks, plot.ToWorld(default), [.. mesh.Vertices[i..(i + 4)].Select(one => Vector3.Transform(one.Position, place))]) is { } fault)
                    faults.AddOrUpdate(fault, 1, (_, count) => count + 1);
        });
        Assert.True(faults.IsEmpty, string.Join("\n", faults.OrderBy(fault => fault.Key).Select(fault => $"{fault.Key} ({fault.Value})").Take(40)));
    }

    [Fact]
    public void Neither_platforms_nor_towns_stand_where_trains_run()
    {
        Assert.Empty(InCars(new PlatformBuilder(), 0));
        // Streets lie as high as the rails that they cross.
        Assert.Empty(InCars(new TownBuilder(), 0.05));
    }

    /// <summary>What stands where cars run, more than so much above the rails.</summary>
    IEnumerable<string> InCars(IBuilder builder, double lowest)
    {
        ConcurrentBag<string> faults = [];
        Build(Plots, [builder], (plot, mesh, place) =>
        {
            foreach (MeshVertex corner in mesh.Vertices)
            {
                ZPoint at = plot.ToWorld(Vector3.Transform(corner.Position, place));
                foreach (ref readonly TrackPiece piece in Survey.Tracks.Around(at))
                    if (piece.Distance2(at, out double rails) is var away2 && IsInCar(Math.Sqrt(away2), at.y - rails) && at.y - rails + Lean(piece, at, Math.Sqrt(away2)) > lowest)
                        faults.Add($"{piece.Track.name} {piece.Begin:0}: {Math.Sqrt(away2):0.0} m beside, {at.y - rails:0.0} m above");
            }
        });
        return faults.Distinct().Order();
    }

    /// <summary>How much lower than their middle the rails lie beside it, where they lean in a curve.</summary>
    static double Lean(in TrackPiece piece, in ZPoint at, double away) => piece.SideOf(at) * away * Math.Tan(piece.PlaceAt(piece.PosOf(at)).ang.z);

    /// <summary>Cars are wider above the platforms than below.</summary>
    static bool IsInCar(double beside, double above) => above < 1.2 ? beside < 1.5 : above < 4.4 && beside < 1.9;

    [Fact]
    public void Neither_ground_nor_water_covers_a_track()
    {
        const double step = 5;
        foreach (TrackPiece piece in Survey.Ways.SelectMany(pieces => pieces).Where(piece => piece.Structure != Structure.Tunnel))
        {
            ZPoint at = piece.Middle;
            (double x, double z) = (Math.Floor(at.x / step) * step, Math.Floor(at.z / step) * step);
            double highest = new[] { Survey.Ground.At(x, z), Survey.Ground.At(x + step, z), Survey.Ground.At(x, z + step), Survey.Ground.At(x + step, z + step) }.Max();
            Assert.True(highest < at.y - 0.9, $"{piece.Track} lies under the ground at {piece.Begin:f0} m");
            Assert.False(Survey.Ground.Water(at.x, at.z) > at.y - 0.9, $"{piece.Track} lies under water at {piece.Begin:f0} m");
        }
    }

    static string? FaultOf(TrackMap map, ZPoint corner, Vector3[] quad)
    {
        // Wires go with their own track, however near the next one is.
        if (Vector3.Distance(quad[0], quad[1]) < ThickestWire || Vector3.Distance(quad[1], quad[2]) < ThickestWire)
            return null;
        Vector3 middle = (quad[0] + quad[2]) / 2;
        double radius = quad.Max(one => Vector3.Distance(one, middle));
        (double lowest, double highest) = (quad.Min(one => one.Y), quad.Max(one => one.Y));
        foreach (ref readonly TrackPiece piece in map.Around(corner + new ZPoint(middle)))
        {
            (double from, double to) = (piece.From.pos.y, piece.To.pos.y);
            if (highest < Math.Min(from, to) + TrainBottom || lowest > Math.Max(from, to) + TrainTop || piece.Distance2(corner + new ZPoint(middle), out _) > (radius + TrainHalfWidth) * (radius + TrainHalfWidth))
                continue;
            int across = StepsAcross(quad[0], quad[1], quad[3], quad[2]), along = StepsAcross(quad[0], quad[3], quad[1], quad[2]);
            for (int i = 0; i <= across; i++)
                for (int j = 0; j <= along; j++)
                {
                    float part = (float)i / across;
                    ZPoint at = corner + new ZPoint(Vector3.Lerp(Vector3.Lerp(quad[0], quad[1], part), Vector3.Lerp(quad[3], quad[2], part), (float)j / along));
                    double pos = piece.PosOf(at);
                    if (piece.Distance2(at, out double rails) < TrainHalfWidth * TrainHalfWidth && at.y > rails + TrainBottom && at.y < rails + TrainTop && pos > BufferLength && pos < piece.Track.length - BufferLength && !TracksClash(map, piece, at, rails))
                        return $"{piece.Track.name} {Math.Round(pos / 20) * 20:f0} m, {piece.Structure}, {at.y - rails:f1} m up, {Math.Sqrt(piece.Distance2(at, out _)):f1} beside";
                }
        }
        return null;
    }

    /// <summary>Whether the tables themselves lead two tracks too near above each other.</summary>
    static bool TracksClash(TrackMap map, TrackPiece piece, ZPoint at, double rails)
    {
        const double apart = 4, level = 0.4, storey = 6.9;
        ZPoint place = piece.PlaceAt(piece.PosOf(at)).pos;
        foreach (ref readonly TrackPiece other in map.Around(place))
            if (other.Track != piece.Track && other.Distance2(place, out double height) < apart * apart && Math.Abs(height - rails) is > level and < storey)
                return true;
        return false;
    }

    static int StepsAcross(Vector3 a, Vector3 b, Vector3 c, Vector3 d) =>
        1 + (int)(MathF.Max(Vector3.Distance(a, b), Vector3.Distance(c, d)) / SampleSpacing);
}
