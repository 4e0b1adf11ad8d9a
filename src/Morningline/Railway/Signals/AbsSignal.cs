using Morningline.Zorvel;
using Stage.Scene;

namespace Morningline.Railway;

/// <summary>A signal: switches its lamps for the aspect that its circuit is given.</summary>
public abstract class AbsSignal(LSignal row) : Recurred(row)
{
    const int Unlit = -1;

    const double WireHeight = 5;

    /// <summary>Below the rails, into the bed.</summary>
    const double PostDepth = 0.8;

    int litLamps = Unlit;

    public SigType type { get; } = row.type;

    /// <summary>The direction that the signal governs.</summary>
    public LineDir dir { get; } = row.dir;

    public SigLight[] liList { get; } = row.sigLights;

    /// <summary>A signal stands where trains enter its circuit.</summary>
    public double RailAltitude { get; } = row.dir == LineDir.RV ? ((LLSignal)row.Loader).any.endA : ((LLSignal)row.Loader).any.beginA;

    /// <summary>Whether the head is above the trains, and so hangs from a bridge.</summary>
    public bool Hangs => liList[^1].li.pos.y - RailAltitude > WireHeight;

    /// <summary>The turnouts that must stand as asked, or the signal shows stop.</summary>
    public PPInfo[]? ppiList { get; private set; }

    /// <summary>A route's type, its direction, and the aspect that the circuit shows for it.</summary>
    public abstract (RouteController.RCType type, LineDir dir, SigState state) State { set; }

    internal void Load(LSignal row) => ppiList = row.ppiList;

    /// <summary>Puts the lamps where they belong on their head, and the head onto a post. The head stands wherever the first lamp does.</summary>
    public SceneObject ArrangeHead()
    {
        SceneObject head = liList[0].trans.Object.Parent!;
        ZLocInfo first = liList[0].li;
        first.SetToTransform(head.Transform, false);
        foreach (SigLight lamp in liList)
            lamp.trans.LocalPosition = Vector3.Transform((lamp.li.pos - first.pos).ToVect(false), Quaternion.Inverse(first.ToQt(false)));
        if (head.Get<BSigLight>() is { Post: { } post })
        {
            post.LocalPosition = new(0, Hangs ? 1 : 0, 0);
            post.LocalScale = new(1, Hangs ? 1 : (float)Math.Max(first.pos.y - RailAltitude + PostDepth, 0.5), 1);
        }
        return head;
    }

    public override string ToString() => name;

    /// <summary>Lights the lamps whose bits are set, and puts out the others from a first one on.</summary>
    protected void Light(int lamps, int first = 0)
    {
        if (lamps == litLamps)
            return;
        litLamps = lamps;
        for (int i = first; i < liList.Length; i++)
            liList[i].Switch((lamps >> i & 1) != 0);
    }
}

/// <summary>A main signal.</summary>
public sealed class Signal(LSignal row) : AbsSignal(row)
{
    public override (RouteController.RCType type, LineDir dir, SigState state) State
    {
        set
        {
            bool stop = value.type != RouteController.RCType.Speed || value.dir != dir || !PointsStand();
            // A head without lamps for an aspect shows the next stricter one.
            for (SigState shown = stop ? SigState.R : value.state; shown <= SigState.R; shown++)
            {
                if (Lamps(type, shown) is not { } lamps)
                    continue;
                Light(lamps);
                return;
            }
        }
    }

    /// <summary>Which lamps a head lights for an aspect, one bit each; null where it has none for it.</summary>
    static int? Lamps(SigType type, SigState aspect) => (type, aspect) switch
    {
        (SigType.T_2, SigState.R) => 0b10,
        (SigType.T_2, SigState.Y) => 0b01,
        (SigType.T_3, SigState.R) => 0b100,
        (SigType.T_3, SigState.Y or SigState.YG) => 0b010,
        (SigType.T_3, SigState.G) => 0b001,
        (SigType.T_4YY, SigState.R) => 0b0010,
        (SigType.T_4YY, SigState.YY) => 0b1001,
        (SigType.T_4YY, SigState.Y) => 0b1000,
        (SigType.T_4YY, SigState.G) => 0b0100,
        (SigType.T_4YG, SigState.R) => 0b0010,
        (SigType.T_4YG, SigState.Y) => 0b0100,
        (SigType.T_4YG, SigState.YG) => 0b1001,
        (SigType.T_4YG, SigState.G) => 0b1000,
        (SigType.T_5, SigState.R) => 0b00100,
        (SigType.T_5, SigState.YY) => 0b01001,
        (SigType.T_5, SigState.Y) => 0b01000,
        (SigType.T_5, SigState.YG) => 0b10010,
        (SigType.T_5, SigState.G) => 0b10000,
        _ => null,
    };

    bool PointsStand()
    {
        if (ppiList is not null)
            foreach (PPInfo asked in ppiList)
                if (!asked.Predicate)
                    return false;
        return true;
    }
}

/// <summary>A shunting signal: its first lamp is never switched, the second lets a train pass, the third stops it.</summary>
public sealed class Shunting(LSignal row) : AbsSignal(row)
{
    public override (RouteController.RCType type, LineDir dir, SigState state) State
    {
        set
        {
            if (value.type != RouteController.RCType.Shunting || value.dir != dir || value.state == SigState.R)
                Light(0b100, first: 1);
            else if (value.state is SigState.G or SigState.Y)
                Light(0b010, first: 1);
        }
    }
}

/// <summary>One lamp of a signal, and its place in the world.</summary>
public sealed record SigLight(ZLocInfo li, Transform trans)
{
    public void Switch(bool on) => trans.Object.Active = on;
}

/// <summary>The lamps of one signal head in the scene; they grow with their distance, so that they can be read from afar.</summary>
public sealed class BSigLight : Component
{
    public Transform[] Light { get; set; } = [];

    /// <summary>What the head stands on: a metre high until it is known how high the head stands.</summary>
    public Transform? Post { get; set; }

    protected override void Start() => Update();

    protected override void Update()
    {
        float distance = Light[0].Position.Length();
        float scale = Math.Clamp(distance <= 50 ? 0.85f + 0.006f * distance : 0.35f + 0.016f * distance, 1, 6);
        foreach (Transform lamp in Light)
            lamp.LocalScale = new(scale);
    }
}
