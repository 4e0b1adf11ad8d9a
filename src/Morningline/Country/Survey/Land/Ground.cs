using Morningline.Zorvel;

namespace Morningline.Country;

/// <summary>How high the ground lies: the land, with the banks and cuttings that the tracks need.</summary>
sealed class Ground(Relief relief, TrackMap tracks)
{
    /// <summary>How far below the rails the ground stays, and how far beside them.</summary>
    const double Depth = 1.3;
    const double HalfBed = 7;

    /// <summary>A bank begins to fall here, beside the middle of its track.</summary>
    const double Shoulder = 3;

    /// <summary>How much higher a cutting's side gets with each metre, and how much lower a bank's.</summary>
    const double Cutting = 1;
    const double Bank = 0.65;

    /// <summary>They end within so many metres of a track, and a tunnel's mouth is not deeper than this.</summary>
    const double Reach = 32;
    const double Mouth = 12;

    /// <summary>So high above the rails, a tunnel has a roof on which things can stand. The ground never lies lower.</summary>
    const double Roof = 8;

    /// <summary>So far reaches a tunnel's mouth, which is as wide on both sides of a track, and so high that earth just covers it.</summary>
    const double Entrance = 31;
    const double Wing = 10;
    const double Crest = 9;

    public float Land(double x, double z) => relief.At(x, z);

    /// <summary>How high water stands at a place, if there is any near.</summary>
    public float? Water(double x, double z) => relief.Dry(x, z) - Waters.BelowLand(x, z);

    /// <summary>Whether banks, cuttings or shores shape the ground around a place.</summary>
    public bool IsWorked(double x, double z)
    {
        ZPoint place = new(x, 0, z);
        foreach (ref readonly TrackPiece piece in tracks.Around(place))
            if (piece.Distance2(place, out double rails) < Reach * Reach && (piece.Structure != Structure.Tunnel || relief.At(x, z) < rails + Mouth))
                return true;
        return Waters.IsShore(x, z);
    }

    /// <summary>Whether no track within so many metres comes to the surface. At its mouth, a tunnel does.</summary>
    public bool IsFree(in ZPoint place, double metres)
    {
        double? ground = null;
        foreach (ref readonly TrackPiece piece in tracks.Around(place))
            if (piece.Distance2(place, out double rails) < metres * metres && (piece.Structure != Structure.Tunnel || IsEntrance(piece) || (ground ??= At(place.x, place.z)) < rails + Roof))
                return false;
        return true;
    }

    /// <summary>How high the ground lies at a place, as banks, cuttings and tunnels have it.</summary>
    public double At(double x, double z)
    {
        ZPoint place = new(x, 0, z);
        double most = double.PositiveInfinity, least = double.NegativeInfinity;
        foreach (ref readonly TrackPiece piece in tracks.Around(place))
        {
            double away = Math.Sqrt(piece.Distance2(place, out double rails));
            if (piece.Structure == Structure.Tunnel)
            {
                (double roof, double wide) = IsEntrance(piece) ? (Crest, Wing) : (Roof, Shoulder);
                least = Math.Max(least, rails + roof - Math.Max(0, away - wide) * Bank);
                continue;
            }
            most = Math.Min(most, rails - Depth + Math.Max(0, away - HalfBed) * Cutting);
            if (piece.Structure == Structure.Earthwork)
                least = Math.Max(least, rails - Depth - Math.Max(0, away - Shoulder) * Bank);
        }
        return Math.Min(Math.Max(relief.At(x, z), least), most);
    }

    static bool IsEntrance(in TrackPiece tunnel) => Math.Min(tunnel.Inside.From, tunnel.Inside.To) < Entrance;
}
