using Morningline.Railway;

namespace Morningline.Trains;

/// <summary>A set in a train, and which of its ends leads: FW when it is the head.</summary>
public readonly record struct FormationInfo(Formation formation, LineDir dirBased)
{
    /// <summary>The same set in a train that runs the other way.</summary>
    public FormationInfo Reversed => new(formation, dirBased.Reversed());
}
