using Morningline.Country;
using Morningline.Game;
using Morningline.Zorvel;
using Stage;
using Stage.Scene;
using Stage.World;

namespace Tests.Country;

public sealed class FlightTests(SurveyedCountry country) : CountryTest(country)
{
    static readonly Color roof = Color.Red, house = Color.Blue;

    [Fact]
    public void Who_flies_near_sees_houses_in_place_of_a_roof_and_never_nothing()
    {
        Statics.Reset();
        SceneObject root = new("Country");
        Tile tile = new(root, 20, 5, [new Village()]);
        tile.Object.Active = true;
        Site site = tile.Sites[0];
        Build(site);
        (bool Flies, double Away, Color Seen)[] flight =
        [
            (false, 0, roof), (true, 900, roof), (true, 500, house),
            // Who stays at a border sees no change.
            (true, 560, house), (true, 540, house),
            (true, 660, roof), (true, 100, house), (false, 100, roof),
        ];
        foreach ((bool flies, double away, Color seen) in flight)
        {
            ZPoint eye = tile.Middle + new ZPoint(away - 375, 0, -375);
            if (site.NextToBuild(eye, flies) is { } rest)
                Build(rest);
            Assert.True(site.IsBuiltFor(eye, flies));
            for (int frame = 0; frame < 4 * 60; frame++)
            {
                Loop.Frame();
                site.Show(new(eye, flies, Buried: false, Arrives: false));
                Assert.True(frame < Layer.FadeSeconds * 60 && away == 0 || Stands(root, roof) || Stands(root, house), $"There is nothing {away} m away.");
            }
            Assert.Equal((seen == roof, seen == house), (Stands(root, roof), Stands(root, house)));
        }
        Assert.DoesNotContain(root.GetDownwards<Solid>(inactiveToo: true), solid => Is(solid, house));
    }

    [Fact]
    public void Who_flies_stays_above_all_that_is_built()
    {
        Statics.Reset();
        SceneObject root = new("Country");
        foreach (PlotKey key in EveryTenth)
        {
            using Plot plot = new(Survey, key, new(key.West, 0, key.South));
            foreach (IBuilder builder in (IBuilder[])[new GroundBuilder(), new BridgeBuilder(), new WireBuilder(), new PlatformBuilder(), new TownBuilder()])
                builder.Build(plot);
            PlotView view = new(new(plot), root);
            Assert.All(plot.Far.Mesh().Vertices, corner => Assert.True(corner.Position.Y < view.Top(corner.Position) + UFOPhysics.LeastHeightMetres, $"{plot.ToWorld(corner.Position)}"));
        }
    }

    void Build(Site site)
    {
        using Plot plot = site.BeginPlot(Survey);
        foreach (IBuilder builder in site.Builders)
            builder.Build(plot);
        site.PutUp(new(plot));
    }

    static bool Stands(SceneObject root, Color color) => root.GetDownwards<Solid>().Any(solid => Is(solid, color) && solid.Opacity == 1);

    static bool Is(Solid solid, Color color) => solid.Mesh!.Vertices[0].Color is var seen && seen.R == 255 * color.R && seen.B == 255 * color.B;

    /// <summary>One house, and a roof that stands in for it.</summary>
    sealed class Village : IBuilder
    {
        public void Build(Plot plot)
        {
            plot.StandIns.Box(new(-5), new(5), roof);
            plot.LaterParts.Add(later => later.Far.Box(new(-4), new(4), house));
        }
    }
}
