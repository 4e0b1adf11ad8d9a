using Morningline.Railway;

namespace Morningline.Country;

/// <summary>Builds the platforms of a plot, with all that stands on them.</summary>
sealed class PlatformBuilder : IBuilder
{
    public void Build(Plot plot)
    {
        StationMap stations = plot.Survey.Stations;
        foreach ((Platform platform, int number) in stations.PlatformsOn(plot.Key))
            Build(plot, new(plot, platform, number), stations.Name(platform.Station));
        foreach (Concourse concourse in stations.ConcoursesOn(plot.Key))
            ConcourseShape.Build(plot, concourse);
        HallTracks.Build(plot);
        foreach (TrackPiece piece in plot.Pieces())
        {
            Forecourt.Build(plot, piece, -1);
            Forecourt.Build(plot, piece, 1);
        }
        foreach (Stop mark in stations.MarksOn(plot.Key))
            StopBoards.Build(plot, mark);
    }

    static void Build(Plot plot, in PlatformStretch stretch, StationName? name)
    {
        plot.Far.Exposure = stretch.Shelter.Light();
        PlatformFloor.Build(plot, stretch);
        TactilePaving.Lay(plot, stretch);
        PlatformBack.Build(plot, stretch);
        if (stretch.Shelter == Shelter.Roof)
            PlatformRoof.Build(plot, stretch);
        if (stretch.Shelter == Shelter.Hall)
            PlatformHall.Build(plot, stretch);
        if (stretch.AtStairs)
            Stairs.Build(plot, stretch, plot.Survey.Stations.HasConcourse(stretch.Platform.Station));
        else
            PlatformFurniture.Build(plot, stretch);
        Passengers.Build(plot, stretch);
        if (name == null)
            return;
        NameBoards.Build(plot, stretch, name);
        if (stretch.InMiddle && !stretch.Platform.Island && stretch.Structure == Structure.Earthwork && !plot.Survey.Stations.HasConcourse(stretch.Platform.Station))
            StationHouse.Build(plot, stretch, name);
    }
}
