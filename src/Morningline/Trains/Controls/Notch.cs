using Stage.Scene;

namespace Morningline.Trains;

/// <summary>What a position of the controller asks for.</summary>
public enum PMode
{
    Power,
    Neutral,
    Brake,
}

/// <summary>A position of a master controller.</summary>
/// <param name="elDir">What the traction motors do in this position.</param>
/// <param name="serial">Its place on the controller, from 0 at the strongest brake.</param>
/// <param name="index">Its row in the tables of its mode.</param>
public sealed record Notch(string name, PMode mode, PMode elDir, int serial, int index, Color color)
{
    // Two notches are the same only when they are the same place of the same controller.
    public bool Equals(Notch? other) => ReferenceEquals(this, other);

    public override int GetHashCode() => serial;

    public override string ToString() => name;
}
