using Morningline.Zorvel;

namespace Morningline.Country;

/// <summary>Tells a plot of the country from the others: its number to the east and to the north. What stands on the land is found, built and shown plot by plot.</summary>
readonly record struct PlotKey(int X, int Z)
{
    /// <summary>In metres.</summary>
    public const int Size = 250;

    public double West => X * (double)Size + Survey.Origin;

    public double South => Z * (double)Size + Survey.Origin;

    /// <summary>The plot on which a place lies.</summary>
    public static PlotKey Of(in ZPoint place) => new((int)Math.Floor((place.x - Survey.Origin) / Size), (int)Math.Floor((place.z - Survey.Origin) / Size));
}
