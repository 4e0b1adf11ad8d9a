using Morningline.Zorvel;

namespace Morningline.Sets;

/// <summary>How high the ground lies: the land, with the banks and cuttings that the tracks need.</summary>
sealed class Ground(Relief relief, TrackMap tracks)
{
    /// <summary>How far below the rails the ground stays, and how far beside them.</summary>
    const double Depth = 1.3;
    const double Beside = 7;

    /// <summary>A bank begins to fall here, beside the middle of its track.</summary>
    const double Shoulder = 3;

    /// <summary>How much higher a cutting's side gets with each metre, and how much lower a bank's.</summary>
    const double Cutting = 1;
    const double Bank = 0.65;

    public float Land(double x, double z) => relief.At(x, z);

    public double At(double x, double z)
    {
        ZPoint place = new(x, 0, z);
        double most = double.PositiveInfinity, least = double.NegativeInfinity;
        foreach (ref readonly TrackPiece piece in tracks.Around(place))
        {
            if (piece.Lie == Lie.Tunnel)
                continue;
            double away = Math.Sqrt(piece.Distance2(place, out double rails));
            most = Math.Min(most, rails - Depth + Math.Max(0, away - Beside) * Cutting);
            if (piece.Lie == Lie.Land)
                least = Math.Max(least, rails - Depth - Math.Max(0, away - Shoulder) * Bank);
        }
        return Math.Min(Math.Max(relief.At(x, z), least), most);
    }
}
