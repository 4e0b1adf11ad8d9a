namespace Morningline.Zorvel;

/// <summary>How a new sound source plays: over and over, and from the moment it exists.</summary>
public sealed record AudioParam(bool loop, bool playOnAwake);
