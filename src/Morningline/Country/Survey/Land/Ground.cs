using Morningline.Zorvel;

namespace Morningline.Country;

/// <summary>How high the ground lies: the land, with the banks and cuttings that the tracks need.</summary>
sealed class Ground(Relief relief, TrackMap tracks)
{
    const double BedBelowRails = 1.3;
    const double BedHalfWidth = 7;

    /// <summary>There a bank begins to fall.</summary>
    const double BankFromTrack = 3;

    const double CuttingSlope = 1;
    const double BankSlope = 0.65;

    /// <summary>Cuttings end no farther from their track, either.</summary>
    const double FarthestBank = 32;

    /// <summary>Above the rails, on a tunnel: things can stand on it, and the ground never lies lower.</summary>
    const double RoofHeight = 8;

    /// <summary>Of a tunnel: earth just covers it.</summary>
    const double MouthHeight = 9, MouthHalfWidth = 10, MouthLength = 31;

    const double DeepestMouth = 12;

    public float Land(double x, double z) => relief.At(x, z);

    /// <summary>How high water stands at a place, if there is any near.</summary>
    public float? Water(double x, double z) => relief.Dry(x, z) - Waters.BelowLand(x, z);

    /// <summary>Whether banks, cuttings or shores shape the ground around a place.</summary>
    public bool IsWorked(double x, double z)
    {
        ZPoint place = new(x, 0, z);
        foreach (ref readonly TrackPiece piece in tracks.Around(place))
            if (piece.Distance2(place, out double rails) < FarthestBank * FarthestBank && (piece.Structure != Structure.Tunnel || relief.At(x, z) < rails + DeepestMouth))
                return true;
        return Waters.IsShore(x, z);
    }

    /// <summary>Whether no track within so many metres comes to the surface. At its mouth, a tunnel does.</summary>
    public bool IsFree(in ZPoint place, double metres)
    {
        double? ground = null;
        foreach (ref readonly TrackPiece piece in tracks.Around(place))
            if (piece.Distance2(place, out double rails) < metres * metres && (piece.Structure != Structure.Tunnel || IsMouth(piece) || (ground ??= At(place.x, place.z)) < rails + RoofHeight))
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
                (double roof, double halfWidth) = IsMouth(piece) ? (MouthHeight, MouthHalfWidth) : (RoofHeight, BankFromTrack);
                least = Math.Max(least, rails + roof - Math.Max(0, away - halfWidth) * BankSlope);
                continue;
            }
            most = Math.Min(most, rails - BedBelowRails + Math.Max(0, away - BedHalfWidth) * CuttingSlope);
            if (piece.Structure == Structure.Earthwork)
                least = Math.Max(least, rails - BedBelowRails - Math.Max(0, away - BankFromTrack) * BankSlope);
        }
        return Math.Min(Math.Max(relief.At(x, z), least), most);
    }

    static bool IsMouth(in TrackPiece tunnel) => Math.Min(tunnel.MetresInside.From, tunnel.MetresInside.To) < MouthLength;
}
