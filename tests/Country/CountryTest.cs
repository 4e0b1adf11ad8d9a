using Morningline.Country;
using Morningline.Railway;
using Stage.World;
using Tests.Railway;

namespace Tests.Country;

/// <summary>The real network and the survey of its land.</summary>
public sealed class SurveyedCountry
{
    public SurveyedCountry()
    {
        Statics.Reset();
        Railway = RailwayTest.Load(out _);
        Survey = new(new(Railway));
    }

    public LRailway Railway { get; }

    internal Survey Survey { get; }
}

/// <summary>A test that only looks at the country. It is surveyed once for all of them.</summary>
[Collection(nameof(CountryTest))]
public abstract class CountryTest(SurveyedCountry country)
{
    protected LRailway Railway => country.Railway;

    private protected Survey Survey => country.Survey;

    /// <summary>Every plot with a track on it.</summary>
    private protected IEnumerable<PlotKey> Plots => Survey.Ways.SelectMany(way => way).Select(piece => PlotKey.Of(piece.Middle)).Distinct();

    /// <summary>Every tenth of them.</summary>
    private protected IEnumerable<PlotKey> EveryTenth => Plots.Where((_, number) => number % 10 == 0);

    /// <summary>Builds plots, several at a time, as one sees them from a train and by air, and looks at each mesh in each of its places.</summary>
    private protected void Build(IEnumerable<PlotKey> plots, IBuilder[] builders, Action<Plot, Mesh, Matrix4x4> check) =>
        Parallel.ForEach(plots, key =>
        {
            Plot plot = new(Survey, key, new(key.West, 0, key.South)), rest = new(Survey, key, new(key.West, 0, key.South));
            foreach (IBuilder builder in builders)
                builder.Build(plot);
            plot.LaterParts.Build(rest);
            foreach (Shape shape in (Shape[])[plot.Far, plot.Near, plot.StandIns, rest.Far, rest.Near])
                check(plot, shape.Mesh(), Matrix4x4.Identity);
            foreach (Plot built in (Plot[])[plot, rest])
                foreach ((Mesh mesh, Matrix4x4[] places) in built.FarInstances.ToArray().Concat(built.NearInstances.ToArray()).Concat(built.Trees.ToArray()).Concat(built.Closeups.Concat(built.HouseDetails.Closeups()).Select(one => (one.Mesh, one.Places))))
                    Array.ForEach(places, place => check(plot, mesh, place));
        });

    [CollectionDefinition(nameof(CountryTest))]
    public sealed class Surveyed : ICollectionFixture<SurveyedCountry>;
}
