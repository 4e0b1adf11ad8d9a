using Stage.Scene;

namespace Stage.Ui;

/// <summary>Answers a press: its object, with everything below it, turns paler as long as a pointer holds it.</summary>
public sealed class PressTint : Component
{
    internal const float Opacity = 0.6f;
}
