namespace Morningline.Zorvel;

/// <summary>Loads the towns along the lines, of which there are none.</summary>
public sealed class ZTownLoader;
