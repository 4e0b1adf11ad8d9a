namespace Morningline.Game;

/// <summary>Explains how stops are rated and what earns points.</summary>
public sealed class BStopInfoPanel : PanelSheet;
