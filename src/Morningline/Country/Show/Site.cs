using Morningline.Zorvel;

namespace Morningline.Country;

/// <summary>The place of a plot in the landscape: empty until someone builds it.</summary>
/// <param name="builders">They build it, one after the other.</param>
sealed class Site(Tile tile, PlotKey key, IBuilder[] builders)
{
    /// <summary>Between these, who flies sees what he has seen before. One sees mere walls and roofs only farther away: there must be time to replace the rest.</summary>
    const double RestComesMetres = 550, RestGoesMetres = 650;

    readonly ZPoint middle = new(key.West + PlotKey.Size / 2, 0, key.South + PlotKey.Size / 2);

    PlotView? view;

    /// <summary>What is built here only for who flies, if there is anything.</summary>
    Site? rest;
    bool hasTracks;

    /// <summary>Whether tracks come to the surface here: then one sees the ground from their tunnel.</summary>
    bool opensToSky;

    /// <summary>Whether the plot has been built, or is being built.</summary>
    public bool Begun { get; private set; }

    public bool Built { get; private set; }

    public IBuilder[] Builders => builders;

    /// <summary>How far it is from a place in plan to the middle of the plot.</summary>
    public double Away(in ZPoint place) => Math.Sqrt(ZVCoordinateUtil.distXZ2D(middle, place));

    /// <summary>What is to be built here next for who is at a place, if anything.</summary>
    public Site? NextToBuild(in ZPoint place, bool flies) => !Begun ? this : rest is { Begun: false } && ShowsRest(place, flies) ? rest : null;

    /// <summary>Whether all has been built that one sees from a place.</summary>
    public bool IsBuiltFor(in ZPoint place, bool flies) => Built && (rest is null or { Built: true } || !ShowsRest(place, flies));

    /// <summary>How high what has been built here reaches around a place, if it does.</summary>
    public float Top(in ZPoint place) => Math.Max(view?.Top((place - tile.Middle).ToVect(false)) ?? float.NegativeInfinity, rest?.Top(place) ?? float.NegativeInfinity);

    /// <summary>An empty plot for the builders.</summary>
    public Plot BeginPlot(Survey survey)
    {
        Begun = tile.Begun = true;
        Plot plot = new(survey, key, tile.Middle);
        hasTracks = plot.Pieces().Any();
        opensToSky = plot.Pieces().Any(piece => piece.SkyFrom + piece.SkyTo > 0);
        return plot;
    }

    /// <summary>Puts up what has been built, if anything has and someone still wants it.</summary>
    public void PutUp(PlotModel? model)
    {
        if (!Begun || Built)
            return;
        Built = true;
        if (model is null)
            return;
        view = new(model, tile.Object);
        if (!model.LaterParts.Empty)
            rest = new(tile, key, [model.LaterParts]);
    }

    /// <summary>Lets go of all that stands there.</summary>
    public void Clear()
    {
        view?.Destroy();
        rest?.Clear();
        (view, rest) = (null, null);
        Begun = Built = false;
    }

    /// <summary>It will come into sight anew.</summary>
    public void Hide()
    {
        view?.Hide();
        rest?.Clear();
    }

    /// <summary>Shows the details to who is near enough, and from deep in a tunnel nothing but the tracks' surroundings.</summary>
    public void Show(in Onlooker onlooker)
    {
        if (view is null)
            return;
        double away = Away(onlooker.Eye);
        view.Show(hasTracks || !onlooker.Buried, away, opensToSky, onlooker);
        // What stands in for the rest goes once that has come, and comes back before that goes: one never sees through both.
        bool near = ShowsRest(onlooker.Eye, onlooker.Flies);
        bool standIns = view.ShowStandIns(!near || rest?.view is not { IsOpaque: true }, onlooker.Arrives);
        if (rest is not { view: { } others })
            return;
        others.Show(near || !standIns, away, groundOpen: false, onlooker);
        if (others.Hidden && !near)
            rest.Clear();
    }

    bool ShowsRest(in ZPoint place, bool flies) => flies && rest is not null && Away(place) < (rest.Begun ? RestGoesMetres : RestComesMetres);
}
