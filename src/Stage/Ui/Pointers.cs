using Stage.Scene;

namespace Stage.Ui;

/// <summary>Hands the events of all fingers and the mouse to the objects under them. The window calls it, or a test.</summary>
public static class Pointers
{
    /// <summary>The control that was used last.</summary>
    public static SceneObject? Selected { get; set; }

    public static void Down(int id, Vector2 pixel, bool primary = true) => throw new NotImplementedException();

    public static void Move(int id, Vector2 pixel) => throw new NotImplementedException();

    public static void Up(int id, Vector2 pixel) => throw new NotImplementedException();

    /// <summary>Turns the wheel by so many notches above a place.</summary>
    public static void Wheel(Vector2 pixel, float notches) => throw new NotImplementedException();

    /// <summary>The topmost object that catches pointers at a place; null when there is none.</summary>
    public static SceneObject? At(Vector2 pixel) => throw new NotImplementedException();
}
