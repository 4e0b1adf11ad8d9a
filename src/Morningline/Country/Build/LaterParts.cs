namespace Morningline.Country;

/// <summary>What has been left out of a plot, since no train comes near. It is built on an empty plot in the same place.</summary>
sealed class LaterParts : IBuilder
{
    readonly List<Action<Plot>> parts = [];

    public bool Empty => parts.Count == 0;

    /// <param name="part">Builds a part of it, as often as asked.</param>
    public void Add(Action<Plot> part) => parts.Add(part);

    public void Build(Plot plot)
    {
        foreach (Action<Plot> part in parts)
            part(plot);
    }
}
