namespace Morningline.Game;

/// <summary>The settings: how the game is operated, and where it keeps what belongs to the player.</summary>
public sealed class BSettingPanel : PanelSheet;
