using Morningline.Railway;
using Morningline.Zorvel;

namespace Morningline.Trains;

/// <summary>Finds out whether a train can be seen, and whether it is near enough to be heard and fully calculated.</summary>
public sealed class FormationClipper
{
    /// <summary>A train farther off than this along x or z needs no closer look, in metres.</summary>
    const double FarOff = 1000;

    const float Near = 500;

    readonly RouteTrailer4Head[] routeTrailers;
    readonly ZVViewFrustum? frustum;

    /// <param name="routeTrailers">The train's front end and its rear end.</param>
    /// <param name="force">Whether the train stays hidden until that is revoked.</param>
    /// <param name="changed">Told of the old state and the new one; first of that of a train far away.</param>
    public FormationClipper(RouteTrailer4Head[] routeTrailers, ZVViewFrustum? frustum, bool force, Action<States, States> changed)
    {
        this.routeTrailers = routeTrailers;
        this.frustum = frustum;
        Force = force;
        Changed = changed;
        Changed(StateInfo, StateInfo);
        // One that goes on as another train must not vanish until the next step.
        Update();
    }

    public enum Frustom
    {
        OUT_OF_VIEW,
        VISIBLE,
    }

    public enum Radius
    {
        OUT,
        WITHIN_500,
    }

    public States StateInfo { get; private set; }

    public Action<States, States> Changed { get; }

    /// <summary>Whether the state stays as it is, wherever the train goes.</summary>
    public bool Force { get; private set; }

    public bool On => StateInfo.On;

    public void Update()
    {
        if (!Force && frustum is not null)
            SetState(Detect(frustum));
    }

    public void ForceVisible(bool value) => ForceState(value, new(Frustom.VISIBLE, Radius.WITHIN_500));

    public void ForceUnvisible(bool value) => ForceState(value, default);

    void ForceState(bool value, States state)
    {
        Force = value;
        if (value)
            SetState(state);
    }

    void SetState(States state)
    {
        if (state == StateInfo)
            return;
        Changed(StateInfo, state);
        StateInfo = state;
    }

    States Detect(ZVViewFrustum frustum)
    {
        ZPoint eye = FloatingOrigin.Place;
        ZPoint front = routeTrailers[0].Pos;
        if (Math.Abs(front.x - eye.x) > FarOff || Math.Abs(front.z - eye.z) > FarOff)
            return default;
        Bounds box = default;
        bool first = true;
        foreach (RouteTrailer4Head end in routeTrailers)
            end.SetBounds(ref box, ref first);
        Vector3 center = box.center - eye.ToVect(false);
        Vector3 extents = box.size / 2;
        return new(
            frustum.CheckBox(center, extents) == ZVViewFrustum.State.OUTSIDE ? Frustom.OUT_OF_VIEW : Frustom.VISIBLE,
            center.Length() - extents.Length() <= Near ? Radius.WITHIN_500 : Radius.OUT);
    }

    /// <summary>Whether a train is in view, and whether it is near.</summary>
    public readonly record struct States(Frustom frustom, Radius radius)
    {
        public bool On => frustom == Frustom.VISIBLE || radius == Radius.WITHIN_500;

        public override string ToString() => $"{frustom}, {radius}";
    }
}
