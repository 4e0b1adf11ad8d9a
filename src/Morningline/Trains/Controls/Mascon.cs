using Stage.Device;
using Stage.Scene;
using Stage.Sound;
using Stage.Ui;

namespace Morningline.Trains;

/// <summary>A lever on the cab screen: its handle follows the pointer from notch to notch.</summary>
public abstract class Mascon : Component, IPointerDown, IPointerUp
{
    const float SnapRate = 30;

    Notch? notch;
    bool m_Dragging;
    bool letGo;
    Pointer? finger;

    /// <summary>Where the handle stands in each notch, by the notch's serial.</summary>
    public UiRect[] notchTransforms { get; set; } = [];

    public UiRect handle { get; set; } = null!;

    /// <summary>Heard at each notch that the player moves the handle to.</summary>
    public AudioSource? click { get; set; }

    /// <summary>Whether the player moves the handle in this frame.</summary>
    public bool reqManual { get; private set; }

    /// <summary>Whether the lever stays where it is, whoever pulls it.</summary>
    public bool Locked { get; set; }

    /// <summary>The strongest service-brake notch; none on a lever that doesn't brake.</summary>
    public abstract Notch? BX { get; }

    /// <summary>The strongest power notch.</summary>
    public abstract Notch? PX { get; }

    public Notch Notch
    {
        get => notch ?? First;
        set => notch = value;
    }

    Vector3 Place => notchTransforms[Notch.serial].LocalPosition;

    /// <summary>The notches in the order of their places.</summary>
    protected abstract IReadOnlyList<Notch> notchList { get; }

    /// <summary>Where the lever stands when the game starts.</summary>
    protected abstract Notch First { get; }

    public void PointerDown(Pointer pointer)
    {
        (m_Dragging, letGo) = (true, false);
        finger = pointer;
    }

    /// <summary>The place where the player lets go counts too, however quick he was.</summary>
    public void PointerUp(Pointer pointer) => letGo = true;

    protected override void Start() => handle.LocalPosition = Place;

    /// <summary>Nobody holds a lever that has left the screen.</summary>
    protected override void OnRunning(bool running) => m_Dragging = false;

    protected override void Update()
    {
        reqManual = m_Dragging;
        if (m_Dragging && !Locked)
            FollowFinger();
        m_Dragging &= !letGo;
        Vector3 rest = Place - handle.LocalPosition;
        handle.LocalPosition = rest.Length() < 0.5f ? Place : Place - rest * MathF.Exp(-SnapRate * Clock.RealDelta);
    }

    void FollowFinger()
    {
        foreach (Notch place in notchList)
        {
            if (!notchTransforms[place.serial].Contains(finger!.Position))
                continue;
            if (place != Notch)
                click?.Play();
            Notch = place;
            return;
        }
    }
}
