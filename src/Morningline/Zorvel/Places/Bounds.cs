namespace Morningline.Zorvel;

/// <summary>A box along the axes of the world.</summary>
public record struct Bounds(Vector3 center, Vector3 size)
{
    /// <summary>Grows just enough to hold another box too.</summary>
    public void Encapsulate(in Bounds other)
    {
        Vector3 min = Vector3.Min(center - size / 2, other.center - other.size / 2);
        Vector3 max = Vector3.Max(center + size / 2, other.center + other.size / 2);
        this = new((min + max) / 2, max - min);
    }
}
