using System.Collections.Concurrent;
using Morningline.Game;
using Morningline.Railway;
using Morningline.Zorvel;
using Stage.Device;
using Stage.Scene;

namespace Morningline.Sets;

/// <summary>Everything along the tracks that stands still, in tiles of a kilometre. Other threads build it, the nearest and what lies ahead first, before one sees it.</summary>
sealed class Landscape : Component
{
    const int TilesASide = 40;

    /// <summary>A tile's plots are built so many metres before it is shown, and stay for so many metres more.</summary>
    const double Early = 300;
    const double Late = 900;

    /// <summary>While something so near is missing, in metres, every core builds. Otherwise one does, and the others draw.</summary>
    const double Urgent = 900;

    /// <summary>Looks so many metres ahead for what is to be built next.</summary>
    const float Ahead = 300;

    /// <summary>How many seconds of a frame may go into putting up what has been built.</summary>
    const double Share = 0.002;

    readonly List<Tile> tiles = [];
    readonly ConcurrentQueue<(Site Site, PlotModel? Model)> built = [];
    Survey survey = null!;
    IBuilder[] builders = [];
    int atWork;

    public Ground Ground => survey.Ground;

    /// <summary>Whether everything that is shown here has been built.</summary>
    public bool Complete
    {
        get
        {
            foreach (Tile tile in tiles)
                if (tile.Shows(GeneralManager.LI.pos) && !tile.Built)
                    return false;
            return true;
        }
    }

    /// <summary>Lays out the tiles as children of their root, once the railway is there.</summary>
    public static Landscape Build(LRailway.LCRailway railway, SceneObject root)
    {
        Landscape landscape = root.Add<Landscape>();
        landscape.survey = new(railway.mainLineList, railway.trackList, railway.lsm.list);
        landscape.builders =
        [
            new GroundBuilder(),
            new TrackBuilder(),
            new PlatformBuilder(),
            new HouseBuilder(),
            new SignalBridgeBuilder(railway.signalList),
            new BoardBuilder(landscape.survey, railway.mainLineList, railway.trackList),
        ];
        for (int x = 0; x < TilesASide; x++)
            for (int z = 0; z < TilesASide; z++)
                landscape.tiles.Add(Tile.Lay(root, x, z));
        return landscape;
    }

    protected override void Update()
    {
        PutUp();
        foreach (Tile tile in tiles)
            if (tile.Begun && !tile.Shows(GeneralManager.LI.pos, Late))
                tile.Clear();
        while (Next(out double away) is { } site && atWork < (away < Urgent ? Environment.ProcessorCount : 1))
            Begin(site);
    }

    void PutUp()
    {
        double end = Clock.Now + Share;
        while (Clock.Now < end && built.TryDequeue(out (Site Site, PlotModel? Model) plot))
        {
            atWork--;
            plot.Site.Show(plot.Model);
        }
    }

    /// <summary>The nearest place where something is to be built.</summary>
    Site? Next(out double away)
    {
        ZPoint eye = GeneralManager.LI.pos;
        ZPoint view = Camera.Main is { } camera ? eye + new ZPoint(camera.Transform.Forward * Ahead) : eye;
        Site? next = null;
        away = double.PositiveInfinity;
        foreach (Tile tile in tiles)
            if (tile.Shows(eye, Early))
                foreach (Site site in tile.Sites)
                    if (!site.Begun && site.Away(view) is var metres && metres < away)
                        (next, away) = (site, metres);
        return next;
    }

    void Begin(Site site)
    {
        atWork++;
        Plot plot = site.Begin(survey);
        Task.Run(() =>
        {
            PlotModel? model = null;
            try
            {
                foreach (IBuilder builder in builders)
                    builder.Build(plot);
                model = new(plot);
            }
            catch (Exception fault)
            {
                Log.Error($"Plot {plot.X} {plot.Z} stays empty: {fault}");
            }
            built.Enqueue((site, model));
        });
    }
}
