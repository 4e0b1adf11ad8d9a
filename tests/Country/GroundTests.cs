using Morningline.Country;
using Morningline.Data;
using Stage.World;

namespace Tests.Country;

public sealed class GroundTests(SurveyedCountry country) : CountryTest(country)
{
    [Fact]
    public void Haze_hides_small_pieces_of_the_ground_but_leaves_no_hole()
    {
        foreach (PlotKey key in EveryTenth)
        {
            using Plot plot = new(Survey, key, new(key.West, 0, key.South));
            new GroundBuilder().Build(plot);
            PlotModel model = new(plot);
            double seen = Area(model.Hazy) + Area(model.Treetops);
            Assert.True(seen > 0.999 * PlotKey.Size * PlotKey.Size, $"From above one sees {seen:0} square metres of the ground on {key}.");
        }
    }

    [Fact]
    public void Things_stand_on_the_ground_as_it_is_drawn()
    {
        foreach (PlotKey key in EveryTenth)
        {
            using Plot plot = new(Survey, key, new(key.West, 0, key.South));
            new GroundBuilder().Build(plot);
            Vector3[] pieces = [.. plot.Ground.Mesh().Vertices.Chunk(4).Select(piece => (piece[0].Position + piece[2].Position) / 2).Where(IsDry)];
            // Where small pieces meet large ones, some are a little off.
            Assert.InRange(pieces.Count(middle => Math.Abs(plot.OnGround(middle).Y - middle.Y) > 0.3), 0, pieces.Length / 100);

            bool IsDry(Vector3 middle) => plot.ToWorld(middle) is var place && Survey.Ground.Water(place.x, place.z) is null;
        }
    }

    [Fact]
    public void Ponds_lie_level()
    {
        foreach ((int east, int north, int radius) in LandUse.Ponds)
            foreach ((int right, int ahead) in ((int, int)[])[(radius, 0), (0, radius), (-radius, 0), (0, -radius)])
                Assert.Equal(Survey.Ground.Water(east, north), Survey.Ground.Water(east + right, north + ahead));
    }

    /// <summary>How much of the land a mesh covers.</summary>
    static double Area(Mesh? mesh) => mesh is null ? 0 : mesh.Vertices.Chunk(4).Sum(piece =>
        Math.Abs(Vector3.Cross(piece[2].Position - piece[0].Position, piece[3].Position - piece[1].Position).Y) / 2.0);
}
