using Morningline.Zorvel;

namespace Morningline.Country;

/// <summary>Finds places for the piers of the bridges: at regular distances, but on no track and in no river.</summary>
sealed class BridgeSurvey
{
    const double Spacing = 12;

    /// <summary>A wider river gets piers after all.</summary>
    const double Longest = 62;

    /// <summary>Tracks so near to each other share their deck.</summary>
    const double Deck = 6.1;

    /// <summary>A column keeps so far from a track below, which lies so much lower at least.</summary>
    const double Needs = 2.6;
    const double Headroom = 1.2;

    /// <summary>On a platform below, people pass between a column and the yellow line.</summary>
    const double OnPlatform = 3.7;

    /// <summary>Tracks below the bridge, or so near beside it, run through between the columns.</summary>
    const double Astride = 4.5;

    /// <summary>Columns stand so far inside the outermost tracks, below a single one outside it, and go so far outside them where something is in their way.</summary>
    const float Inside = 0.8f;
    const float Outside = 9;

    /// <summary>Between columns, a cross-beam carries itself no farther.</summary>
    const float Widest = 8;

    readonly TrackMap tracks;
    readonly StationMap stations;
    readonly List<Pier> piers = [];
    readonly List<WideSpan> spans = [];

    BridgeSurvey(TrackPiece[][] ways, TrackMap tracks, StationMap stations)
    {
        (this.tracks, this.stations) = (tracks, stations);
        foreach (TrackPiece[] way in ways)
            Follow(way);
    }

    public static BridgeMap Of(TrackPiece[][] ways, TrackMap tracks, StationMap stations)
    {
        BridgeSurvey survey = new(ways, tracks, stations);
        return new(survey.piers, survey.spans);
    }

    void Follow(TrackPiece[] way)
    {
        Pier? last = null;
        double gone = 0;
        foreach (TrackPiece piece in way)
        {
            if (piece.Structure != Structure.Bridge)
                last = null;
            else
                foreach (double pos in piece.Every(Spacing))
                {
                    ZLocInfo place = piece.PlaceAt(pos);
                    List<Neighbour> bundle = tracks.Bundle(piece, place, Deck);
                    if (!piece.Track.Leads(bundle))
                        last = null;
                    else if (Stand(place, bundle[0].Away, bundle[^1].Away, wet: last != null && pos - gone > Longest) is { } pier)
                    {
                        if (last != null && pos - gone > 1.5 * Spacing)
                            spans.Add(new(last, pier));
                        piers.Add(pier);
                        (last, gone) = (pier, pos);
                    }
                }
        }
    }

    Pier? Stand(in ZLocInfo place, float left, float right, bool wet)
    {
        float inside = left == right ? -Inside : Inside;
        if (Clear(place, left + inside, -1, wet) is not { } first || Clear(place, right - inside, 1, wet) is not { } last)
            return null;
        List<float> columns = [first];
        int gaps = (int)MathF.Ceiling((last - first) / Widest);
        for (int i = 1; i < gaps; i++)
            if (float.Lerp(first, last, (float)i / gaps) is var x && IsClear(place, x, wet))
                columns.Add(x);
        columns.Add(last);
        bool astride = !tracks.IsFree(place.Beside((left + right) / 2), (right - left) / 2 + Astride, place.pos.y - Headroom);
        return new(place, left, right, columns, astride);
    }

    /// <summary>The first place for a column as one goes outwards.</summary>
    float? Clear(in ZLocInfo place, float from, int side, bool wet)
    {
        for (float away = 0; away <= Outside; away++)
            if (IsClear(place, from + side * away, wet))
                return from + side * away;
        return null;
    }

    bool IsClear(in ZLocInfo place, float x, bool wet)
    {
        ZPoint foot = place.Beside(x);
        return (wet || !Waters.IsWater(foot.x, foot.z)) && tracks.IsFree(foot, Needs, place.pos.y - Headroom) && !IsInTheWay(foot, place.pos.y - Headroom);
    }

    /// <summary>Whether people on a platform below would have to step over the yellow line to pass a column.</summary>
    bool IsInTheWay(in ZPoint foot, double below)
    {
        foreach (ref readonly TrackPiece piece in tracks.Around(foot))
            if (piece.From.pos.y < below && piece.Distance2(foot, out _) < OnPlatform * OnPlatform && stations.HasPlatform(piece, piece.SideOf(foot)))
                return true;
        return false;
    }
}
