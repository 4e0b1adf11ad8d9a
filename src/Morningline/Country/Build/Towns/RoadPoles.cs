using Morningline.Zorvel;

namespace Morningline.Country;

/// <summary>Accompanies main roads through the fields with poles, and hangs wires from each to the next. Where nothing hangs, none stands.</summary>
static class RoadPoles
{
    const double Spacing = 34, CheckSpacing = Spacing / 4;
    const double FromRoad = 0.8, FromTrack = 16;

    public static void Build(Plot plot, Street road, double from, double to)
    {
        double first = Math.Ceiling(from / Spacing) * Spacing;
        bool wiresArrive = HasWires(plot.Survey, road, first - Spacing);
        for (double way = first; way < to; way += Spacing)
        {
            bool wiresLeave = HasWires(plot.Survey, road, way);
            Vector3 foot = Foot(way);
            if (wiresArrive || wiresLeave)
                UtilityPoles.Stand(plot.Near, new(foot, Vector3.Normalize((road.At(way, 0) - road.At(way + 1, 0)).ToVect(false)), 0, 0, 0.8f), way % (4 * Spacing) == 0);
            if (wiresLeave)
                UtilityPoles.HangWires(plot.WireLines, foot, Foot(way + Spacing));
            wiresArrive = wiresLeave;
        }

        Vector3 Foot(double way) => Streets.Surface(plot, Beside(road, way));
    }

    /// <summary>Whether wires hang from a place beside a road to the next: there is room for both poles, and neither a town nor a line between them.</summary>
    static bool HasWires(Survey survey, Street road, double way)
    {
        for (double at = way; at <= way + Spacing; at += CheckSpacing)
            if (Beside(road, at) is var place && !(LinesideRow.IsBuildable(survey, place, Cover.Field) && survey.Ground.IsFree(place, FromTrack)))
                return false;
        return HasRoom(way) && HasRoom(way + Spacing);

        bool HasRoom(double pole) => road.MainRoadAcross(pole, road.Width / 2) is null && MainRoads.LeadOn(survey, road, pole);
    }

    static ZPoint Beside(Street road, double way) => road.At(way, road.Width / 2 + FromRoad);
}
