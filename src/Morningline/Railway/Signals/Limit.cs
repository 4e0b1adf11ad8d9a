namespace Morningline.Railway;

/// <summary>A speed limit on a stretch of a route.</summary>
public sealed class Limit(LLimit row) : LimAbs<Limit>(row)
{
    public override float Velocity { get; } = row.velocity;

    public override string ToString() => $"{base.ToString()} {Velocity}km/h";
}
