namespace Morningline.Country;

/// <summary>How a track crosses the land.</summary>
enum Structure
{
    /// <summary>On the land itself, on a bank or in a cutting.</summary>
    Earthwork,

    /// <summary>So high above it that it needs a bridge or a viaduct.</summary>
    Bridge,

    /// <summary>So deep below it that it needs a tunnel.</summary>
    Tunnel,
}
