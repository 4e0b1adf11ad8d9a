using Morningline.Zorvel;

namespace Morningline.Sets;

/// <summary>The ground between four streets, by the numbers of the two streets where it begins.</summary>
readonly record struct Block(int I, int J)
{
    public double Left => StreetGrid.Across(I) + StreetGrid.AcrossWidth(I) / 2;
    public double Right => StreetGrid.Across(I + 1) - StreetGrid.AcrossWidth(I + 1) / 2;
    public double Near => StreetGrid.Along(J) + StreetGrid.AlongWidth(J) / 2;
    public double Far => StreetGrid.Along(J + 1) - StreetGrid.AlongWidth(J + 1) / 2;

    public ZPoint Middle => StreetGrid.Place((Left + Right) / 2, (Near + Far) / 2);

    /// <summary>The direction of its long streets.</summary>
    public Vector3 Direction => StreetGrid.Direction((Left + Right) / 2);

    public Dice Dice => new(Noise.Of(I, J));
}
