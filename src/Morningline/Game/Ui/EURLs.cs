using Stage.Scene;

namespace Morningline.Game;

/// <summary>What the addresses of the game's own pages are made of.</summary>
public sealed class EURLs : Component
{
    public string projectName { get; set; } = "";

    /// <summary>The scene's number: its name up to the first underscore.</summary>
    public string number => Scenes.ActiveAddress.Split('_')[0];

    /// <summary>The maker's part of an address; there is none.</summary>
    public string makerPath => "";
}
