namespace Morningline.Country;

/// <summary>Puts up the overhead line of a plot.</summary>
sealed class WireBuilder : IBuilder
{
    public void Build(Plot plot)
    {
        foreach (Portal portal in plot.Survey.Wires.Portals(plot.Key))
            Portals.Draw(plot, portal);
        foreach (WireSpan span in plot.Survey.Wires.Spans(plot.Key))
            Wires.Draw(plot, span);
    }
}
