using Stage.World;

namespace Morningline.Country;

/// <summary>Collects what one sees of a plot's houses only from close by, so that nobody has to draw it for those farther away.</summary>
sealed class HouseDetails : IDisposable
{
    /// <summary>From farther away, frames are finer than the picture.</summary>
    const float VisibleWithin = 75;

    /// <summary>What stands on the same square of the ground comes into sight together.</summary>
    const float SquareSide = 40;

    readonly Dictionary<(int, int), Shape> squares = [];

    /// <summary>Where the details of the house on a lot are to be drawn.</summary>
    public Shape At(in Lot lot)
    {
        (int, int) square = ((int)MathF.Floor(lot.Middle.X / SquareSide), (int)MathF.Floor(lot.Middle.Z / SquareSide));
        if (!squares.TryGetValue(square, out Shape? shape))
            squares[square] = shape = new();
        return shape;
    }

    public IEnumerable<Closeup> Closeups() => squares.Values.Where(shape => !shape.Empty).Select(shape => new Closeup(shape.Mesh(), [Matrix4x4.Identity], VisibleWithin));

    public void Dispose()
    {
        foreach (Shape shape in squares.Values)
            shape.Dispose();
    }
}
