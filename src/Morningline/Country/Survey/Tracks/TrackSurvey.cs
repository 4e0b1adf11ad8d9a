using Morningline.Railway;
using Morningline.Zorvel;

namespace Morningline.Country;

/// <summary>Cuts a track into pieces, and tells how each crosses the land.</summary>
static class TrackSurvey
{
    const double LongestPiece = 20;
    const double ShortestPiece = 2.5;

    /// <summary>Of a piece, in radians times its metres: eight times what its middle then misses the track by.</summary>
    const double MostBend = 0.17;

    const double HighestBank = 4.5;

    /// <summary>The wire and the roof of a tunnel fit in.</summary>
    const double DeepestCutting = 7.5;

    /// <summary>Nobody interrupts a tunnel or a bridge for a shorter stretch, either.</summary>
    const double ShortestStructure = 45;

    const double DaylightReach = 40;

    public static TrackPiece[] Of(Track track)
    {
        List<TrackPiece> pieces = [];
        LineTrailer trailer = new(new(track, 0));
        ZLocInfo from = trailer.LI;
        for (double begin = 0; begin < track.length;)
        {
            double step = Math.Min(LongestPiece, track.length - begin);
            ZLocInfo to = Ahead(begin + step);
            while (step > ShortestPiece && step * Turn(from, to) > MostBend)
                to = Ahead(begin + (step /= 2));
            pieces.Add(new(track, begin, begin + step, from, to));
            (begin, from) = (begin + step, to);
        }
        return [.. pieces];

        ZLocInfo Ahead(double pos)
        {
            trailer.Run(pos - trailer.linePos.pos);
            return trailer.LI;
        }
    }

    /// <summary>Settles how the pieces of one track, in their order, cross the land.</summary>
    public static void SettleStructures(TrackPiece[] pieces, Relief relief)
    {
        for (int i = 0; i < pieces.Length; i++)
        {
            ZPoint rails = pieces[i].Middle;
            double above = rails.y - relief.At(rails.x, rails.z);
            pieces[i] = pieces[i] with { Structure = above < -DeepestCutting ? Structure.Tunnel : above > HighestBank || CrossesWater(pieces[i]) ? Structure.Bridge : Structure.Earthwork };
        }
        for (int begin = 0, end; begin < pieces.Length; begin = end)
        {
            for (end = begin + 1; end < pieces.Length && pieces[end].Structure == pieces[begin].Structure;)
                end++;
            if (begin == 0 || end == pieces.Length || pieces[end - 1].End - pieces[begin].Begin > ShortestStructure || Array.Exists(pieces[begin..end], CrossesWater))
                continue;
            // What lies between a bridge and a tunnel is land.
            Structure around = pieces[begin - 1].Structure == pieces[end].Structure ? pieces[end].Structure : Structure.Earthwork;
            for (int i = begin; i < end; i++)
                pieces[i] = pieces[i] with { Structure = around };
        }
    }

    static bool CrossesWater(TrackPiece piece)
    {
        for (double part = 0; part <= 1; part += 0.25)
            if (piece.From.pos + part * (piece.To.pos - piece.From.pos) is var place && Waters.IsWater(place.x, place.z))
                return true;
        return false;
    }

    /// <summary>Lets the light of day into the tunnels, as far as it reaches from their mouths.</summary>
    public static void LightTunnels(TrackPiece[] pieces)
    {
        // Where a track ends, its tunnel does.
        const double never = 1e6;
        double toMouth = never;
        for (int i = 0; i < pieces.Length; i++)
            if (pieces[i].Structure == Structure.Tunnel)
                pieces[i] = pieces[i] with { MetresInside = (toMouth, toMouth += pieces[i].End - pieces[i].Begin) };
            else
                toMouth = 0;
        toMouth = never;
        for (int i = pieces.Length - 1; i >= 0; i--)
            if (pieces[i].Structure == Structure.Tunnel)
            {
                double to = Math.Min(pieces[i].MetresInside.To, toMouth), from = Math.Min(pieces[i].MetresInside.From, toMouth += pieces[i].End - pieces[i].Begin);
                pieces[i] = pieces[i] with { MetresInside = (from, to), SkyFrom = Sky(from), SkyTo = Sky(to) };
            }
            else
                toMouth = 0;
    }

    static float Sky(double metres) => (float)Math.Pow(Math.Max(0, 1 - metres / DaylightReach), 2);

    static double Turn(in ZLocInfo from, in ZLocInfo to) =>
        Math.Abs(ZVCoordinateUtil.AngSubtract(to.ang.y, from.ang.y)) + Math.Abs(to.ang.x - from.ang.x);
}
