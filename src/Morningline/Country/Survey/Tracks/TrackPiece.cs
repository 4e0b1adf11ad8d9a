using Morningline.Railway;
using Morningline.Zorvel;

namespace Morningline.Country;

/// <summary>A piece of track that is straight enough to be drawn as one, with its places on the track and in the world.</summary>
readonly record struct TrackPiece(Track Track, double Begin, double End, ZLocInfo From, ZLocInfo To)
{
    /// <summary>From the middle of the track to that of a rail.</summary>
    public const float HalfGauge = 0.75f;

    public Structure Structure { get; init; }

    /// <summary>How much of the sky one sees at its two ends: in a tunnel only near its mouths.</summary>
    public float SkyFrom { get; init; } = 1;

    public float SkyTo { get; init; } = 1;

    /// <summary>In a tunnel, from its two ends to the nearest mouth.</summary>
    public (double From, double To) MetresInside { get; init; }

    public ZPoint Middle => 0.5 * (From.pos + To.pos);

    /// <summary>The squared distance from a place in plan, and how high the rails lie where they come nearest.</summary>
    public double Distance2(in ZPoint place, out double height)
    {
        ZPoint way = To.pos - From.pos;
        ZPoint there = place - From.pos;
        double part = Math.Clamp((there.x * way.x + there.z * way.z) / (way.x * way.x + way.z * way.z), 0, 1);
        height = From.pos.y + part * way.y;
        return ZVCoordinateUtil.distXZ2D(there, part * way);
    }

    /// <summary>On which side of the piece a place lies, -1 left or 1 right.</summary>
    public int SideOf(in ZPoint place)
    {
        ZPoint way = To.pos - From.pos;
        ZPoint there = place - From.pos;
        return there.x * way.z > there.z * way.x ? 1 : -1;
    }

    public ZLocInfo PlaceAt(double pos)
    {
        double part = PartAt(pos);
        return new((1 - part) * From.pos + part * To.pos, (1 - part) * From.ang + part * To.ang);
    }

    /// <summary>A place beside the piece: what part of the way along it, and how far to the right of its middle.</summary>
    public ZPoint Beside(double part, double right) => PlaceAt(double.Lerp(Begin, End, part)).Beside(right);

    /// <summary>A part of the piece, between two places on its track.</summary>
    public TrackPiece Part(double begin, double end) => this with
    {
        Begin = begin,
        End = end,
        From = PlaceAt(begin),
        To = PlaceAt(end),
        SkyFrom = Sky(begin),
        SkyTo = Sky(end),
        MetresInside = (MetresInsideAt(begin), MetresInsideAt(end)),
    };

    /// <summary>The whole piece in equal parts, none of which is longer than this.</summary>
    public IEnumerable<TrackPiece> Parts(double longest)
    {
        int parts = (int)Math.Ceiling((End - Begin) / longest);
        for (int i = 0; i < parts; i++)
            yield return Part(double.Lerp(Begin, End, (double)i / parts), double.Lerp(Begin, End, (i + 1.0) / parts));
    }

    /// <summary>The position on the track that is nearest to a place.</summary>
    public double PosOf(in ZPoint place)
    {
        ZPoint way = To.pos - From.pos;
        ZPoint there = place - From.pos;
        return Begin + Math.Clamp((there.x * way.x + there.z * way.z) / (way.x * way.x + way.z * way.z), 0, 1) * (End - Begin);
    }

    public float Sky(double pos) => float.Lerp(SkyFrom, SkyTo, (float)PartAt(pos));

    public double MetresInsideAt(double pos) => double.Lerp(MetresInside.From, MetresInside.To, PartAt(pos));

    /// <summary>What part of the way along the piece a place on its track is.</summary>
    public double PartAt(double pos) => (pos - Begin) / (End - Begin);

    /// <summary>The places on the piece that come every so many metres, counted from the beginning of the track.</summary>
    public IEnumerable<double> Every(double spacing)
    {
        for (double pos = Math.Ceiling(Begin / spacing) * spacing; pos < End; pos += spacing)
            yield return pos;
    }

    /// <summary>Whether one meets the piece as one goes straight to the right or to the left from a place.</summary>
    /// <param name="sin">Of the place's heading; <paramref name="cos"/> likewise.</param>
    public bool IsAbreast(in ZLocInfo place, double sin, double cos, out Neighbour neighbour)
    {
        ZPoint from = From.pos - place.pos;
        ZPoint to = To.pos - place.pos;
        double begin = from.x * sin + from.z * cos;
        double end = to.x * sin + to.z * cos;
        if (begin * end > 0 || begin == end)
        {
            neighbour = default;
            return false;
        }
        double part = begin / (begin - end);
        ZPoint at = from + part * (to - from);
        neighbour = new(this, Begin + part * (End - Begin), (float)(at.x * cos - at.z * sin), (float)at.y);
        return true;
    }
}
