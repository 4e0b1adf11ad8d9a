using Morningline.Zorvel;

namespace Morningline.Country;

/// <summary>Finds out where main roads run through the country: from one junction, town or station to the next, or into a wood. Nobody builds one that ends in a field, at a yard or before a river.</summary>
static class MainRoads
{
    const double SearchStep = 12;

    /// <summary>No bridge is longer, and no junction farther from the next.</summary>
    const double SearchReach = 600;

    /// <summary>Whether a road leads on in both directions from a place on it. In a wood it is lost from sight, and in a clearing there would be no more than a patch of it.</summary>
    public static bool LeadOn(Survey survey, Street road, double way) => survey.Cover.Of(road.At(way, 0)) switch
    {
        Cover.Town => true,
        Cover.Wood => false,
        _ => MeetsRoad(survey, road, way) || Arrives(survey, road, way, -SearchStep, out bool comesFromWood) && Arrives(survey, road, way, SearchStep, out bool goesIntoWood) && !(comesFromWood && goesIntoWood),
    };

    static bool Arrives(Survey survey, Street road, double way, double step, out bool inWood)
    {
        inWood = false;
        // From wherever one comes, one looks around at the same places: else single parts of a road would be missing.
        for (double at = Math.Ceiling(way / step) * step; Math.Abs(at - way) < SearchReach; at += step)
        {
            ZPoint place = road.At(at, 0);
            if (!Streets.RunsAcross(survey, place, road) || !Streets.IsClear(survey, place, Streets.TrackClearance) && !LevelCrossing.CanCross(survey, place))
                return false;
            Cover cover = survey.Cover.Of(place);
            inWood = cover == Cover.Wood;
            if (inWood || cover == Cover.Town || MeetsRoad(survey, road, at))
                return true;
        }
        return false;
    }

    /// <summary>Whether another main road comes to a place, and neither water nor a line is in its way there, or the one that leads from a station.</summary>
    static bool MeetsRoad(Survey survey, Street road, double way) =>
        road.MainRoadAcross(way, SearchStep / 2) is { } other && road.At(other.Middle, 0) is var place && Streets.MayLie(survey, place, other) && Waters.BelowLand(place.x, place.z) is null
        || StationRoad.Meets(survey, road.At(way, 0));
}
