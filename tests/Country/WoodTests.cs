using Morningline.Country;
using Stage.World;

namespace Tests.Country;

public sealed class WoodTests(SurveyedCountry country) : CountryTest(country)
{
    [Fact]
    public void Bushes_are_wider_than_high_and_have_their_feet_in_the_ground_however_steep_it_is()
    {
        List<string> faults = [];
        Build(Plots, [new GroundBuilder()], (plot, mesh, place) =>
        {
            if (mesh != Trees.Bush && mesh != Trees.Shrub)
                return;
            float half = 0, height = 0;
            foreach (MeshVertex corner in mesh.Vertices)
            {
                Vector3 at = Vector3.Transform(corner.Position, place);
                float above = at.Y - plot.OnGround(at).Y;
                (half, height) = (Math.Max(half, Vector3.Distance(at with { Y = 0 }, place.Translation with { Y = 0 })), Math.Max(height, above));
                if (corner.Position.Y < 0.1f && above > 0.3f)
                    lock (faults)
                        faults.Add($"{plot.ToWorld(at)}: a foot hangs {above:0.0} m above the ground.");
            }
            if (height > 2 * half)
                lock (faults)
                    faults.Add($"{plot.ToWorld(place.Translation)}: {height:0.0} m high, and {2 * half:0.0} m wide.");
        });
        Assert.True(faults.Count == 0, string.Join("\n", faults.Take(20)));
    }
}
