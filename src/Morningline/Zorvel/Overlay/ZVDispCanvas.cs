using Stage.Scene;

namespace Morningline.Zorvel;

/// <summary>The canvas of the debug overlay, which outlives the scene.</summary>
public sealed class ZVDispCanvas : Component
{
    Action? UpdateEvent;

    /// <summary>The area that switches the overlay; it stays when the rest is hidden.</summary>
    public ZVMultiTapHandler trigger { get; set; } = null!;

    public ZVDispPanel panel { get; set; } = null!;

    public ZProgressBar statusBar { get; set; } = null!;

    public bool activeChildren
    {
        set
        {
            Enabled = value;
            panel.Object.Active = value;
            statusBar.Object.Active = value;
        }
    }

    /// <param name="UpdateEvent">Called each frame while the overlay is shown.</param>
    /// <param name="TriggerAction">Called when the trigger was tapped three times.</param>
    public void SetEvents(Action UpdateEvent, Action TriggerAction)
    {
        this.UpdateEvent = UpdateEvent;
        trigger.Action += TriggerAction;
    }

    protected override void Awake() => Scenes.Keep(Object);

    protected override void Update() => UpdateEvent?.Invoke();
}
