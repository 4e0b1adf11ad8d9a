using Stage.Device;
using Stage.Scene;

namespace Stage.Motion;

/// <summary>How a tween runs from its start to its target.</summary>
public enum Easing
{
    Linear,
    InCubic,
    OutCubic,
    OutQuad,
}

/// <summary>Brings a value to its target over a time. It can be killed on the way, and tells when it has arrived.</summary>
public sealed class Tween
{
    public const Easing DefaultEasing = Easing.OutQuad;

    static readonly List<Tween> running = [];

    readonly float delay;
    readonly float duration;
    readonly Easing easing;
    readonly Func<Action<float>> begin;
    Action<float>? move;
    float elapsed;

    /// <param name="begin">Called as the tween sets off: reads where the value is, and gives what moves it to a part of the way, 0 to 1.</param>
    Tween(float delay, float duration, Easing easing, Func<Action<float>> begin)
    {
        this.delay = delay;
        this.duration = duration;
        this.easing = easing;
        this.begin = begin;
        running.Add(this);
    }

    /// <summary>Whether the tween has arrived or was killed.</summary>
    public bool Finished { get; private set; }

    /// <summary>Called when the tween arrives; not when it is killed.</summary>
    public Action? Completed { get; set; }

    /// <summary>Whether it runs in real time, whatever the time scale.</summary>
    public bool RealTime { get; init; }

    public static Tween To(Func<float> read, Action<float> write, float target, float seconds, Easing easing = DefaultEasing, float delay = 0) =>
        To(read, write, target, seconds, easing, delay, float.Lerp);

    public static Tween To(Func<Vector2> read, Action<Vector2> write, Vector2 target, float seconds, Easing easing = DefaultEasing, float delay = 0) =>
        To(read, write, target, seconds, easing, delay, Vector2.Lerp);

    public static Tween To(Func<Vector3> read, Action<Vector3> write, Vector3 target, float seconds, Easing easing = DefaultEasing, float delay = 0) =>
        To(read, write, target, seconds, easing, delay, Vector3.Lerp);

    public static Tween To(Func<Quaternion> read, Action<Quaternion> write, Quaternion target, float seconds, Easing easing = DefaultEasing, float delay = 0) =>
        To(read, write, target, seconds, easing, delay, Quaternion.Slerp);

    public static Tween To(Func<Color> read, Action<Color> write, Color target, float seconds, Easing easing = DefaultEasing, float delay = 0) =>
        To(read, write, target, seconds, easing, delay, Color.Lerp);

    /// <summary>Calls an action once, so many real seconds from now.</summary>
    public static Tween CallAfter(float realSeconds, Action act) =>
        new(realSeconds, 0, Easing.Linear, () => _ => { }) { Completed = act, RealTime = true };

    /// <summary>Several tweens as one, each setting off at its own second. Killing the whole kills its parts.</summary>
    public static Tween Sequence(params (float At, Tween Part)[] parts)
    {
        float end = 0;
        foreach ((float at, Tween part) in parts)
        {
            running.Remove(part);
            end = Math.Max(end, at + part.delay + part.duration);
        }
        Tween whole = null!;
        whole = new(0, end, Easing.Linear, () => way =>
        {
            foreach ((float at, Tween part) in parts)
                if (!whole.Finished)
                    part.MoveToTime(way * end - at);
        });
        return whole;
    }

    /// <summary>Stops the tween where it is; it doesn't complete.</summary>
    public void Kill() => Finished = true;

    internal static void MoveAll()
    {
        int end = running.Count;
        for (int i = 0; i < end; i++)
        {
            Tween tween = running[i];
            tween.elapsed += tween.RealTime ? Clock.RealDelta : Clock.Delta;
            // What failed once would fail in every frame from now on.
            if (!Guard.Run(tween, static tween => tween.MoveToTime(tween.elapsed)))
                tween.Kill();
        }
        running.RemoveAll(static tween => tween.Finished);
    }

    internal static void Clear() => running.Clear();

    static Tween To<T>(Func<T> read, Action<T> write, T target, float seconds, Easing easing, float delay, Func<T, T, float, T> between) =>
        new(delay, seconds, easing, () =>
        {
            T from = read();
            return way => write(way < 1 ? between(from, target, way) : target);
        });

    /// <summary>Puts the value where it belongs so many seconds after the tween was made.</summary>
    void MoveToTime(float seconds)
    {
        if (Finished || seconds < delay)
            return;
        move ??= begin();
        float way = duration > 0 ? Math.Min((seconds - delay) / duration, 1) : 1;
        move(Ease(way));
        if (way < 1 || Finished)
            return;
        Finished = true;
        Completed?.Invoke();
    }

    float Ease(float way) => easing switch
    {
        Easing.InCubic => way * way * way,
        Easing.OutCubic => 1 - (1 - way) * (1 - way) * (1 - way),
        Easing.OutQuad => 1 - (1 - way) * (1 - way),
        _ => way,
    };
}
