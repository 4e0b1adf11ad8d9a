using Morningline.Zorvel;
using Stage.World;

namespace Morningline.Country;

/// <summary>The ground between four streets, of which it has one on its left and one before it.</summary>
readonly record struct Block(Street West, Street South)
{
    public Street North => South with { Number = South.Number + 1 };

    public double Left => West.Middle + West.Width / 2;
    public double Right => East.Middle - East.Width / 2;
    public double Near => South.Middle + South.Width / 2;
    public double Far => North.Middle - North.Width / 2;

    public ZPoint Middle => StreetGrid.Place((Left + Right) / 2, (Near + Far) / 2);

    public ZPoint[] Corners => [StreetGrid.Place(Left, Near), StreetGrid.Place(Left, Far), StreetGrid.Place(Right, Far), StreetGrid.Place(Right, Near)];

    /// <summary>The direction of its long streets.</summary>
    public Vector3 Direction => StreetGrid.Direction((Left + Right) / 2);

    /// <summary>How much of its length is lost to something square that is so deep, since its streets don't meet squarely.</summary>
    public double LostTo(double depth) => depth * Math.Abs(StreetGrid.Skew((Left + Right) / 2, (Near + Far) / 2));

    public Dice Dice => new(Noise.Hash(West.Number, South.Number));

    Street East => West with { Number = West.Number + 1 };
}
