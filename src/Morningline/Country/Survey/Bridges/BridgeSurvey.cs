using Morningline.Zorvel;

namespace Morningline.Country;

/// <summary>Finds places for the piers of the bridges: at regular distances, but on no track and in no river.</summary>
sealed class BridgeSurvey
{
    const double PierSpacing = 12;
    const double SharedDeckGap = 6.1;

    /// <summary>A wider river gets piers after all.</summary>
    const double WidestRiver = 62;

    /// <summary>Between a column and a track below.</summary>
    const double TrackClearance = 2.6, Headroom = 1.2;

    /// <summary>On a platform below, people pass between a column and the yellow line.</summary>
    const double PlatformClearance = 3.7;

    /// <summary>Tracks below the bridge, or no farther beside it, run through between the columns.</summary>
    const double AstrideMargin = 4.5;

    /// <summary>From the outermost tracks. Below a single one, columns stand outside it.</summary>
    const float ColumnInset = 0.8f;

    /// <summary>So far outside the tracks columns go where something is in their way.</summary>
    const float FarthestOutside = 9;

    const float WidestColumnGap = 8;

    readonly TrackMap tracks;
    readonly StationMap stations;
    readonly List<Pier> piers = [];
    readonly List<WideSpan> spans = [];

    BridgeSurvey(TrackPiece[][] ways, TrackMap tracks, StationMap stations)
    {
        (this.tracks, this.stations) = (tracks, stations);
        foreach (TrackPiece[] way in ways)
            SetPiers(way);
    }

    public static BridgeMap Of(TrackPiece[][] ways, TrackMap tracks, StationMap stations)
    {
        BridgeSurvey survey = new(ways, tracks, stations);
        return new(survey.piers, survey.spans);
    }

    void SetPiers(TrackPiece[] way)
    {
        Pier? last = null;
        double lastPos = 0;
        foreach (TrackPiece piece in way)
        {
            if (piece.Structure != Structure.Bridge)
                last = null;
            else
                foreach (double pos in piece.Every(PierSpacing))
                {
                    ZLocInfo place = BesideStreet(piece, pos);
                    List<Neighbour> bundle = tracks.Bundle(piece, place, SharedDeckGap);
                    if (!piece.Track.Leads(bundle))
                        last = null;
                    else if (PierAt(place, bundle[0].Away, bundle[^1].Away, wet: last != null && pos - lastPos > WidestRiver) is { } pier)
                    {
                        if (last != null && pos - lastPos > 1.5 * PierSpacing)
                            spans.Add(new(last, pier));
                        piers.Add(pier);
                        (last, lastPos) = (pier, pos);
                    }
                }
        }
    }

    /// <summary>The nearest place to one on a bridge at which no street passes below.</summary>
    static ZLocInfo BesideStreet(in TrackPiece piece, double pos)
    {
        const double fromStreet = 0.8, farthest = 8, step = 0.5;
        for (double away = 0; away < farthest; away += step)
            foreach (double at in (ReadOnlySpan<double>)[pos - away, pos + away])
                if (piece.PlaceAt(at) is var place && StreetGrid.ToCrossStreet(place.pos, place.ang.y) > fromStreet)
                    return place;
        return piece.PlaceAt(pos);
    }

    Pier? PierAt(in ZLocInfo place, float left, float right, bool wet)
    {
        float inside = left == right ? -ColumnInset : ColumnInset;
        if (ClearColumn(place, left + inside, -1, wet) is not { } first || ClearColumn(place, right - inside, 1, wet) is not { } last)
            return null;
        List<float> columns = [first];
        int gaps = (int)MathF.Ceiling((last - first) / WidestColumnGap);
        for (int i = 1; i < gaps; i++)
            if (float.Lerp(first, last, (float)i / gaps) is var x && IsClear(place, x, wet))
                columns.Add(x);
        columns.Add(last);
        bool astride = !tracks.IsFree(place.Beside((left + right) / 2), (right - left) / 2 + AstrideMargin, place.pos.y - Headroom);
        return new(place, left, right, columns, astride);
    }

    /// <summary>The first place for a column as one goes outwards.</summary>
    float? ClearColumn(in ZLocInfo place, float from, int side, bool wet)
    {
        for (float away = 0; away <= FarthestOutside; away++)
            if (IsClear(place, from + side * away, wet))
                return from + side * away;
        return null;
    }

    bool IsClear(in ZLocInfo place, float x, bool wet)
    {
        ZPoint foot = place.Beside(x);
        return (wet || !Waters.IsWater(foot.x, foot.z)) && tracks.IsFree(foot, TrackClearance, place.pos.y - Headroom) && !BlocksPlatform(foot, place.pos.y - Headroom);
    }

    /// <summary>Whether people on a platform below would have to step over the yellow line to pass a column.</summary>
    bool BlocksPlatform(in ZPoint foot, double below)
    {
        foreach (ref readonly TrackPiece piece in tracks.Around(foot))
            if (piece.From.pos.y < below && piece.Distance2(foot, out _) < PlatformClearance * PlatformClearance && stations.HasPlatform(piece, piece.SideOf(foot)))
                return true;
        return false;
    }
}
