using Morningline.Zorvel;

namespace Morningline.Railway;

/// <summary>What the railway finds in the scene that it is loaded into.</summary>
public interface IRailwayScene
{
    /// <summary>Draws the track diagram.</summary>
    ZVLine2DSystem circuitGraph { get; }

    /// <summary>The template of a segment of the track diagram.</summary>
    CircuitLine CircuitLine { get; }

    /// <summary>The same with a label.</summary>
    CircuitLine CircuitLineWText { get; }

    /// <summary>The lamps of the next signal, which has a head of this type.</summary>
    BSigLight SigLights(SigType type);
}
