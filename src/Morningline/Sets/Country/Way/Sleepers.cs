using Morningline.Railway;
using Morningline.Zorvel;
using Stage.Scene;
using Stage.Ui;

namespace Morningline.Sets;

/// <summary>Lays the sleepers: concrete ones on the lines, wooden ones in yards, and long wooden ones that carry both ways of a turnout.</summary>
static class Sleepers
{
    public const float HalfLength = 1.2f;

    const double Spacing = 0.65;
    const float HalfWidth = 0.12f;
    const float Top = -0.13f;

    /// <summary>So many plain sleepers are laid at a time.</summary>
    const int Bay = 4;

    /// <summary>Tracks at least so long are lines, on which trains run fast.</summary>
    const double Line = 2000;

    /// <summary>Two tracks as near as this in metres share their sleepers.</summary>
    const double Shared = 2.5;

    static readonly Color concrete = Color.Rgb(184, 181, 174);
    static readonly Color wood = Color.Rgb(118, 100, 84);

    static readonly Mesh concreteBay = Make(Bay, concrete);
    static readonly Mesh woodenBay = Make(Bay, wood);
    static readonly Mesh concreteOne = Make(1, concrete);
    static readonly Mesh woodenOne = Make(1, wood);

    public static void Lay(Plot plot, in TrackPiece piece)
    {
        Track track = piece.Track;
        bool line = track.length > Line;
        int count = (int)Math.Round((piece.End - piece.Begin) / Spacing);
        double step = (piece.End - piece.Begin) / count;
        bool shared = Shares(plot.Survey.Tracks, piece);
        for (int laid = 0; laid < count;)
        {
            int bay = !shared && count - laid >= Bay ? Bay : 1;
            TrackSection at = piece.At(piece.Begin + (laid + bay / 2.0) * step, plot.Corner);
            laid += bay;
            if (!shared)
                plot.Stand(bay == 1 ? line ? concreteOne : woodenOne : line ? concreteBay : woodenBay, at.Place(0, 0, 0, (float)(step / Spacing)), near: true);
            else if (Span(plot.Survey.Tracks, piece, piece.Begin + (laid - 0.5) * step) is var (left, right) && right > left)
                plot.Stand(woodenOne, Matrix4x4.CreateScale((right - left) / (2 * HalfLength), 1, 1) * at.Place((left + right) / 2, 0, 0), near: true);
        }
    }

    /// <summary>Whether any other track lies so near that sleepers would overlap.</summary>
    static bool Shares(TrackMap map, in TrackPiece piece)
    {
        const double reach2 = Shared * Shared;
        foreach (ref readonly TrackPiece other in map.Around(piece.Middle))
            if (other.Track != piece.Track && Math.Abs(other.From.pos.y - piece.From.pos.y) < 1 && (other.Distance2(piece.From.pos, out _) < reach2 || other.Distance2(piece.To.pos, out _) < reach2))
                return true;
        return false;
    }

    /// <summary>From where to where a sleeper reaches that carries all tracks beside this one; nowhere if it belongs to a longer track.</summary>
    static (float Left, float Right) Span(TrackMap map, in TrackPiece piece, double pos)
    {
        (float left, float right) = (0, 0);
        ZLocInfo place = piece.PlaceAt(pos);
        (double sin, double cos) = Math.SinCos(place.ang.y);
        foreach (ref readonly TrackPiece other in map.Around(place.pos))
        {
            if (other.Track == piece.Track || !other.Crosses(place, sin, cos, out Crossing crossing) || Math.Abs(crossing.Away) > Shared || Math.Abs(crossing.Rise) > 1)
                continue;
            if (other.Track.Leads(piece.Track))
                return default;
            (left, right) = (Math.Min(left, crossing.Away), Math.Max(right, crossing.Away));
        }
        return (left - HalfLength, right + HalfLength);
    }

    static Mesh Make(int count, Color color)
    {
        Shape shape = new();
        for (int i = 0; i < count; i++)
        {
            float z = (float)((i - (count - 1) / 2.0) * Spacing);
            shape.Box(new(-HalfLength, Profile.BedHeight - 0.05f, z - HalfWidth), new(HalfLength, Top, z + HalfWidth), color);
        }
        return shape.Mesh();
    }
}
