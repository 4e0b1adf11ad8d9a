using Morningline.Country;
using Stage.World;

namespace Tests.Country;

public sealed class GroundTests(SurveyedCountry country) : CountryTest(country)
{
    [Fact]
    public void Haze_hides_small_pieces_of_the_ground_but_leaves_no_hole()
    {
        foreach (PlotKey key in Plots.Where((_, number) => number % 10 == 0))
        {
            using Plot plot = new(Survey, key, new(key.West, 0, key.South));
            new GroundBuilder().Build(plot);
            PlotModel model = new(plot);
            double seen = Area(model.Hazy) + Area(model.Treetops);
            Assert.True(seen > 0.999 * PlotKey.Size * PlotKey.Size, $"From above one sees {seen:0} square metres of the ground on {key}.");
        }
    }

    /// <summary>How much of the land a mesh covers.</summary>
    static double Area(Mesh? mesh) => mesh is null ? 0 : mesh.Vertices.Chunk(4).Sum(piece =>
        Math.Abs(Vector3.Cross(piece[2].Position - piece[0].Position, piece[3].Position - piece[1].Position).Y) / 2.0);
}
