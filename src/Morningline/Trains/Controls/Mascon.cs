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

/// <summary>The cab's controller: emergency brake, seven brake notches, neutral, four power notches.</summary>
public sealed class MasconTBStandard : Mascon
{
    public static readonly Notch EB = new("EB", PMode.Brake, PMode.Neutral, 0, 7, Color.Red);
    public static readonly Notch B7 = new("B7", PMode.Brake, PMode.Brake, 1, 6, Color.Yellow);
    public static readonly Notch B6 = new("B6", PMode.Brake, PMode.Brake, 2, 5, Color.Yellow);
    public static readonly Notch B5 = new("B5", PMode.Brake, PMode.Brake, 3, 4, Color.Yellow);
    public static readonly Notch B4 = new("B4", PMode.Brake, PMode.Brake, 4, 3, Color.Yellow);
    public static readonly Notch B3 = new("B3", PMode.Brake, PMode.Brake, 5, 2, Color.Yellow);
    public static readonly Notch B2 = new("B2", PMode.Brake, PMode.Brake, 6, 1, Color.Yellow);
    public static readonly Notch B1 = new("B1", PMode.Brake, PMode.Brake, 7, 0, Color.Yellow);
    public static readonly Notch NT = new("N", PMode.Neutral, PMode.Neutral, 8, 0, Color.White);
    public static readonly Notch P1 = new("P1", PMode.Power, PMode.Power, 9, 0, Color.Cyan);
    public static readonly Notch P2 = new("P2", PMode.Power, PMode.Power, 10, 1, Color.Cyan);
    public static readonly Notch P3 = new("P3", PMode.Power, PMode.Power, 11, 2, Color.Cyan);
    public static readonly Notch P4 = new("P4", PMode.Power, PMode.Power, 12, 3, Color.Cyan);

    public static readonly IReadOnlyList<Notch> All = [EB, B7, B6, B5, B4, B3, B2, B1, NT, P1, P2, P3, P4];

    public override Notch BX => B7;

    public override Notch PX => P4;

    protected override IReadOnlyList<Notch> notchList => All;

    protected override Notch First => EB;
}

/// <summary>The lever that sets the direction: forwards, neutral, backwards. No run asks for driving backwards.</summary>
public sealed class Reverser : Mascon
{
    public static readonly Notch FW = new("F", PMode.Brake, PMode.Neutral, 0, 1, Color.Cyan);
    public static readonly Notch NT = new("N", PMode.Neutral, PMode.Neutral, 1, 0, Color.White);
    public static readonly Notch RV = new("R", PMode.Power, PMode.Power, 2, 1, Color.Red);

    public override Notch? BX => null;

    public override Notch? PX => null;

    protected override IReadOnlyList<Notch> notchList { get; } = [FW, NT, RV];

    protected override Notch First => FW;

    /// <summary>What a notch becomes: there is power only forwards.</summary>
    public Notch Allowed(Notch notch) => notch.mode == PMode.Power && Notch != FW ? MasconTBStandard.NT : notch;
}
