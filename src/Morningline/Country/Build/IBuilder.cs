namespace Morningline.Country;

/// <summary>Builds its share of a plot: the ground, the track, the houses.</summary>
interface IBuilder
{
    void Build(Plot plot);
}
