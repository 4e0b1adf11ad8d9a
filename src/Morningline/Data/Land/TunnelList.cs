namespace Morningline.Data;

/// <summary>The tunnels through mountains: how far to the east they begin and end, in metres, and what stands above their mouths, if anything does. All others lie just below a town.</summary>
static class TunnelList
{
    public static readonly (int West, int East, string? Name)[] Mountains =
    [
        (18000, 24200, "生駒トンネル"),
        (24200, 26000, null), // below the hills east of Ikoma
    ];
}
