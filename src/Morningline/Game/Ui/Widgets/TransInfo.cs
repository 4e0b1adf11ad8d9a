using Morningline.Zorvel;
using Stage.Motion;
using Stage.Scene;

namespace Morningline.Game;

/// <summary>Lets a screen element glide between its place and one where it waits.</summary>
public sealed class TransInfo(Transform trans, Vector3 standby)
{
    const float ShareLeftAFrame = 0.9f;

    readonly Vector3 dest = trans.Position;

    /// <param name="dx">How far to the right of its place the element waits.</param>
    public TransInfo(Transform trans, float dx) : this(trans, trans.Position + dx * Vector3.UnitX)
    {
    }

    public Coroutine MoveToDest() => Move(standby, dest);

    public Coroutine MoveToStandby() => Move(dest, standby);

    Coroutine Move(Vector3 from, Vector3 to)
    {
        trans.Position = from;
        return LCoroutine.CallLoop(() => !LUIUtil.Vector3Equals(trans.Position, to), () => trans.Position = Vector3.Lerp(to, trans.Position, ShareLeftAFrame));
    }
}
