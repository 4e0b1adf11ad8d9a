namespace Stage.Scene;

/// <summary>An upright rectangle between its lower left and its upper right corner.</summary>
public readonly record struct Area(Vector2 Min, Vector2 Max)
{
    public Vector2 Size => Max - Min;

    public Vector2 Middle => (Min + Max) / 2;

    public bool Empty => !(Max.X > Min.X && Max.Y > Min.Y);

    public bool Contains(Vector2 place) =>
        place.X >= Min.X && place.X <= Max.X && place.Y >= Min.Y && place.Y <= Max.Y;

    /// <summary>The area with a margin all round.</summary>
    public Area Grown(float margin) => new(Min - new Vector2(margin), Max + new Vector2(margin));

    /// <summary>What this area has in common with another.</summary>
    public Area Within(Area other) => new(Vector2.Max(Min, other.Min), Vector2.Min(Max, other.Max));

    /// <summary>The smallest area round this one once it is moved, turned and scaled.</summary>
    public Area Placed(in Matrix4x4 place)
    {
        Vector2 a = Vector2.Transform(Min, place);
        Vector2 b = Vector2.Transform(new(Min.X, Max.Y), place);
        Vector2 c = Vector2.Transform(Max, place);
        Vector2 d = Vector2.Transform(new(Max.X, Min.Y), place);
        return new(Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d)), Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d)));
    }
}
