using Morningline.Country;
using Morningline.Zorvel;

namespace Tests.Country;

public sealed class WoodTests(SurveyedCountry country) : CountryTest(country)
{
    [Fact]
    public void Who_flies_over_a_mountain_stays_above_its_trees()
    {
        TrackPiece tunnel = Survey.Ways.SelectMany(way => way).First(piece => piece.Track.name == "奈良下" && piece.Begin > 23500);
        PlotKey key = PlotKey.Of(tunnel.Middle);
        using Plot plot = new(Survey, key, new(key.West, 0, key.South));
        new GroundBuilder().Build(plot);
        ZPoint[] tops =
        [
            .. from kind in plot.Trees.ToArray().Concat(plot.Thicket.ToArray())
               let height = kind.Mesh.Vertices.Max(corner => corner.Position.Y)
               from place in kind.Places
               select plot.ToWorld(Vector3.Transform(new(0, height, 0), place)),
            .. plot.Treetops.Mesh().Vertices.Select(corner => plot.ToWorld(corner.Position)),
        ];
        Assert.InRange(tops.Length, 500, int.MaxValue);
        Assert.All(tops, top => Assert.InRange(top.y, 0, Woods.Top(Survey, top.x, top.z)));
    }
}
