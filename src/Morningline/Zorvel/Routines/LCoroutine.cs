using System.Collections;
using Stage.Motion;
using Stage.Scene;

namespace Morningline.Zorvel;

/// <summary>Delayed calls, loops and waits for objects that are no part of the scene. Seconds follow the time scale, and last at least until the next frame.</summary>
public static class LCoroutine
{
    static readonly Dictionary<string, LCoroutineMono> hostList = [];
    static Transform? parent;

    static LCoroutineMono commonHost => Host("Common");

    /// <summary>The host of that name, whose routines can be stopped without touching others. It outlives the scene.</summary>
    public static LCoroutineMono Host(string name)
    {
        if (hostList.TryGetValue(name, out LCoroutineMono? host) && !host.Object.Destroyed)
            return host;
        if (parent is null or { Object.Destroyed: true })
        {
            parent = ZVTransform.Create(nameof(LCoroutine), parent: null);
            Scenes.Keep(parent.Object);
        }
        return hostList[name] = ZVGameObject.Create<LCoroutineMono>(name, parent);
    }

    public static Routine CallWaitForOneFrame(Action act) => commonHost.StartRoutine(Call(null, act));

    public static Routine CallWaitForSeconds(float seconds, Action act) => CallWaitForSeconds(commonHost, seconds, act);

    /// <summary>Calls once, so many seconds after the last time that it was asked to with the same handle.</summary>
    public static void CallWaitForSeconds(ref Routine? routine, float seconds, Action act)
    {
        Stop(routine);
        routine = CallWaitForSeconds(seconds, act);
    }

    public static Routine CallWaitForSeconds(Component monoBehaviour, float seconds, Action act) =>
        CallWaitForSeconds(monoBehaviour, new WaitSeconds(seconds), act);

    public static Routine CallWaitForSeconds(Component monoBehaviour, WaitSeconds seconds, Action act) =>
        monoBehaviour.StartRoutine(Call(seconds, act));

    public static Routine CallLoop(Func<bool> condition, Action act4Loop, Action? act4Fin = null) =>
        CallLoop(0, condition, act4Loop, act4Fin);

    public static Routine CallLoop(float seconds, Func<bool> condition, Action act4Loop, Action? act4Fin = null) =>
        CallLoop(seconds, condition, 0, act4Loop, act4Fin);

    /// <summary>
    /// Waits, then acts again and again while the condition holds, with a wait after each time. A negative time means no wait
    /// at all; without a wait in the loop, the act itself must make the condition fail.
    /// </summary>
    public static Routine CallLoop(float seconds, Func<bool> condition, float seconds4Loop, Action act4Loop, Action? act4Fin = null) =>
        commonHost.StartRoutine(Loop(seconds, condition, seconds4Loop, act4Loop, act4Fin));

    /// <summary>As <see cref="CallLoop(float, Func{bool}, float, Action, Action?)"/>, for <see cref="Stop(IEnumerator)"/>.</summary>
    public static IEnumerator CallLoop2(float seconds, Func<bool> condition, float seconds4Loop, Action act4Loop, Action? act4Fin = null)
    {
        IEnumerator loop = Loop(seconds, condition, seconds4Loop, act4Loop, act4Fin);
        Start(loop);
        return loop;
    }

    /// <summary>Acts once all these routines have ended.</summary>
    public static Routine CallWithPlural(Routine[] routines, Action? act4Fin) => commonHost.StartRoutine(WaitForAll(routines, act4Fin));

    public static Routine Start(IEnumerator e) => commonHost.StartRoutine(e);

    public static void Stop(Routine? routine) => Routines.Stop(routine);

    public static void Stop(IEnumerator e) => Routines.Stop(e);

    /// <summary>Stops every routine but those of named hosts.</summary>
    public static void StopAll() => Routines.StopAll(commonHost);

    static IEnumerator Call(WaitSeconds? wait, Action act)
    {
        yield return wait;
        act();
    }

    static IEnumerator Loop(float seconds, Func<bool> condition, float seconds4Loop, Action act4Loop, Action? act4Fin)
    {
        if (seconds >= 0)
            yield return new WaitSeconds(seconds);
        WaitSeconds pause = new(seconds4Loop);
        while (condition())
        {
            act4Loop();
            if (seconds4Loop >= 0)
                yield return pause;
        }
        act4Fin?.Invoke();
    }

    static IEnumerator WaitForAll(Routine[] routines, Action? act4Fin)
    {
        foreach (Routine routine in routines)
            yield return routine;
        act4Fin?.Invoke();
    }
}
