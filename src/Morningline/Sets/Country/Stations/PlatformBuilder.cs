namespace Morningline.Sets;

/// <summary>Builds the platforms of a plot.</summary>
sealed class PlatformBuilder : IBuilder
{
    /// <summary>How many stretches at each end have no roof.</summary>
    const int UnderOpenSky = 6;

    public void Build(Plot plot)
    {
        foreach ((Platform platform, int number) in plot.Survey.Stations.On(plot.X, plot.Z))
        {
            PlatformStretch stretch = new(platform, number, plot.Corner);
            plot.Far.Floor(stretch);
            if (stretch.FromEnd < UnderOpenSky)
                continue;
            plot.Far.Roof(stretch);
            PlatformRoof.Posts(plot, stretch);
        }
    }
}
