using Morningline.Railway;
using Morningline.Zorvel;

namespace Morningline.Country;

/// <summary>Cuts a track into pieces, and tells how each crosses the land.</summary>
static class TrackSurvey
{
    /// <summary>The length of a piece on straight track, and in the sharpest curve.</summary>
    const double Longest = 20;
    const double Shortest = 2.5;

    /// <summary>How much a piece may turn, in radians times its metres: eight times what its middle then misses the track by.</summary>
    const double Bend = 0.17;

    /// <summary>No bank is higher than this, from the land to the rails.</summary>
    const double Bridged = 4.5;

    /// <summary>No cutting is deeper than this: the wire and the roof of a tunnel fit in.</summary>
    const double Buried = 7.5;

    /// <summary>Nobody builds a tunnel or a bridge as short as this, or interrupts one for so short a stretch, in metres.</summary>
    const double Fragment = 45;

    /// <summary>So far daylight reaches into a tunnel.</summary>
    const double Daylight = 40;

    public static TrackPiece[] Of(Track track)
    {
        List<TrackPiece> pieces = [];
        LineTrailer trailer = new(new(track, 0));
        ZLocInfo from = trailer.LI;
        for (double begin = 0; begin < track.length;)
        {
            double step = Math.Min(Longest, track.length - begin);
            ZLocInfo to = Ahead(begin + step);
            while (step > Shortest && step * Turn(from, to) > Bend)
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
    public static void Settle(TrackPiece[] pieces, Relief relief)
    {
        for (int i = 0; i < pieces.Length; i++)
        {
            ZPoint rails = pieces[i].Middle;
            double above = rails.y - relief.At(rails.x, rails.z);
            pieces[i] = pieces[i] with { Structure = above < -Buried ? Structure.Tunnel : above > Bridged || CrossesWater(pieces[i]) ? Structure.Bridge : Structure.Earthwork };
        }
        for (int begin = 0, end; begin < pieces.Length; begin = end)
        {
            for (end = begin + 1; end < pieces.Length && pieces[end].Structure == pieces[begin].Structure;)
                end++;
            if (begin == 0 || end == pieces.Length || pieces[end - 1].End - pieces[begin].Begin > Fragment || Array.Exists(pieces[begin..end], CrossesWater))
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
    public static void Light(TrackPiece[] pieces)
    {
        // Where a track ends, its tunnel does.
        const double never = 1e6;
        double gone = never;
        for (int i = 0; i < pieces.Length; i++)
            if (pieces[i].Structure == Structure.Tunnel)
                pieces[i] = pieces[i] with { Inside = (gone, gone += pieces[i].End - pieces[i].Begin) };
            else
                gone = 0;
        gone = never;
        for (int i = pieces.Length - 1; i >= 0; i--)
            if (pieces[i].Structure == Structure.Tunnel)
            {
                double to = Math.Min(pieces[i].Inside.To, gone), from = Math.Min(pieces[i].Inside.From, gone += pieces[i].End - pieces[i].Begin);
                pieces[i] = pieces[i] with { Inside = (from, to), SkyFrom = Sky(from), SkyTo = Sky(to) };
            }
            else
                gone = 0;
    }

    static float Sky(double metres) => (float)Math.Pow(Math.Max(0, 1 - metres / Daylight), 2);

    static double Turn(in ZLocInfo from, in ZLocInfo to) =>
        Math.Abs(ZVCoordinateUtil.AngSubtract(to.ang.y, from.ang.y)) + Math.Abs(to.ang.x - from.ang.x);
}
