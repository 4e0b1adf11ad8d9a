using Stage.Scene;

namespace Morningline.Trains;

/// <summary>What the trains find in the scene that they are loaded into.</summary>
public interface ITrainScene
{
    /// <summary>The object below which the train sets wait for a train, out of sight.</summary>
    SceneObject formations { get; }

    /// <summary>The cab screen from which every train is driven.</summary>
    ICockpit Cockpit { get; }

    /// <summary>Says what is loaded next, and has it drawn before the work begins.</summary>
    Task Announce(string text);
}
