namespace Stage.Device;

/// <summary>The machine lacks something that the game can't do without. The message tells the player, in one sentence.</summary>
public sealed class MissingDeviceException(string message, Exception? cause = null) : Exception(message, cause);
