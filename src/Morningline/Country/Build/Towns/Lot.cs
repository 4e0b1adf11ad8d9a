using Morningline.Zorvel;
using Stage.Scene;

namespace Morningline.Country;

/// <summary>A levelled rectangle of ground on which something is built. Places in it count from its middle: to the right as one looks in from the street, up, and to the back.</summary>
/// <param name="Drop">How far the lowest ground lies below it.</param>
readonly record struct Lot(Vector3 Middle, Vector3 Right, float Width, float Depth, float Drop)
{
    public Vector3 Back => new(-Right.Z, 0, Right.X);

    public Vector3 At(float x, float y, float z) => Middle + x * Right + new Vector3(0, y, 0) + z * Back;

    /// <summary>Bodies can be drawn on a lot, with the places that count there.</summary>
    public static implicit operator Matrix4x4(in Lot lot) =>
        new(lot.Right.X, lot.Right.Y, lot.Right.Z, 0, 0, 1, 0, 0, lot.Back.X, lot.Back.Y, lot.Back.Z, 0, lot.Middle.X, lot.Middle.Y, lot.Middle.Z, 1);

    /// <summary>Writes on the front, as one reads it from the street.</summary>
    public void Write(Plot plot, string text, float size, float x, float y, Color color) =>
        plot.Write(text, size, color, this, new(x, y, -Depth / 2 - 0.12f));

    /// <summary>A part of the lot, by its middle and its size.</summary>
    public Lot Part(float x, float z, float width, float depth) => this with { Middle = At(x, 0, z), Width = width, Depth = depth };

    /// <summary>The same ground as seen from its left side.</summary>
    public Lot Turned() => this with { Right = -Back, Width = Depth, Depth = Width };

    /// <summary>The same ground as seen from behind.</summary>
    public Lot FromBehind() => this with { Right = -Right };

    /// <summary>The direction to the right of a lot that faces a piece of track from one side, -1 left or 1 right.</summary>
    /// <param name="part">How far along the piece it lies, from 0 to 1.</param>
    public static Vector3 Facing(in TrackPiece piece, double part, int side)
    {
        Vector3 back = (piece.Beside(part, side) - piece.Beside(part, 0)).ToVect(false);
        return new(back.Z, 0, -back.X);
    }

    /// <summary>Whether one may build around a place: no water is near, nor a track within so many metres, but for those deep below.</summary>
    public static bool Fits(Survey survey, in ZPoint place, double metres) =>
        survey.Ground.IsFree(place, metres) && Waters.BelowLand(place.x, place.z) is null;

    /// <summary>Levels a rectangle of the ground.</summary>
    /// <param name="middle">Its middle in the world.</param>
    public static Lot Level(Plot plot, in ZPoint middle, Vector3 right, float width, float depth)
    {
        Lot flat = new(plot.ToLocal(middle), right, width, depth, 0);
        float low = float.PositiveInfinity, high = float.NegativeInfinity;
        for (int corner = 0; corner < 4; corner++)
        {
            float ground = plot.OnGround(flat.At((corner % 2 - 0.5f) * width, 0, (corner / 2 - 0.5f) * depth)).Y;
            (low, high) = (MathF.Min(low, ground), MathF.Max(high, ground));
        }
        return flat with { Middle = flat.Middle with { Y = high }, Drop = high - low };
    }
}
