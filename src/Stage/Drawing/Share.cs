using System.Runtime.CompilerServices;

namespace Stage.Drawing;

/// <summary>What one of several frames draws of a picture that they draw together. Each thing falls to one of them.</summary>
readonly record struct Share(int Frame, int Frames)
{
    public static Share All { get; } = new(0, 1);

    /// <param name="thing">A mesh or a mesh's places on the graphics card: it stays the same from frame to frame.</param>
    public bool Has(object thing) => Frames == 1 || RuntimeHelpers.GetHashCode(thing) % Frames == Frame;
}
