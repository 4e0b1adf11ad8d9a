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

    /// <summary>The host of that name, whose coroutines can be stopped without touching others. It outlives the scene.</summary>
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

    public static Coroutine CallWaitForOneFrame(Action act) => Coroutines.Start(commonHost, Call(null, act));

    public static Coroutine CallWaitForSeconds(float seconds, Action act) => CallWaitForSeconds(commonHost, seconds, act);

    /// <summary>Calls once, so many seconds after the last time that it was asked to with the same handle.</summary>
    public static void CallWaitForSeconds(ref Coroutine? coroutine, float seconds, Action act)
    {
        Stop(coroutine);
        coroutine = CallWaitForSeconds(seconds, act);
    }

    public static Coroutine CallWaitForSeconds(Component monoBehaviour, float seconds, Action act) =>
        CallWaitForSeconds(monoBehaviour, new WaitSeconds(seconds), act);

    public static Coroutine CallWaitForSeconds(Component monoBehaviour, WaitSeconds seconds, Action act) =>
        Coroutines.Start(monoBehaviour, Call(seconds, act));

    public static Coroutine CallLoop(Func<bool> condition, Action act4Loop, Action? act4Fin = null) =>
        CallLoop(0, condition, act4Loop, act4Fin);

    public static Coroutine CallLoop(float seconds, Func<bool> condition, Action act4Loop, Action? act4Fin = null) =>
        CallLoop(seconds, condition, 0, act4Loop, act4Fin);

    /// <summary>
    /// Waits, then acts again and again while the condition holds, with a wait after each time. A negative time means no wait
    /// at all; without a wait in the loop, the act itself must make the condition fail.
    /// </summary>
    public static Coroutine CallLoop(float seconds, Func<bool> condition, float seconds4Loop, Action act4Loop, Action? act4Fin = null) =>
        Coroutines.Start(commonHost, Loop(seconds, condition, seconds4Loop, act4Loop, act4Fin));

    /// <summary>As <see cref="CallLoop(float, Func{bool}, float, Action, Action?)"/>, for <see cref="Stop(IEnumerator)"/>.</summary>
    public static IEnumerator CallLoop2(float seconds, Func<bool> condition, float seconds4Loop, Action act4Loop, Action? act4Fin = null)
    {
        IEnumerator loop = Loop(seconds, condition, seconds4Loop, act4Loop, act4Fin);
        Start(loop);
        return loop;
    }

    /// <summary>Acts once all these coroutines have ended.</summary>
    public static Coroutine CallWithPlural(Coroutine[] coroutines, Action? act4Fin) => Coroutines.Start(commonHost, WaitForAll(coroutines, act4Fin));

    public static Coroutine Start(IEnumerator e) => Coroutines.Start(commonHost, e);

    public static void Stop(Coroutine? coroutine) => Coroutines.Stop(coroutine);

    public static void Stop(IEnumerator e) => Coroutines.Stop(e);

    /// <summary>Stops every coroutine but those of named hosts.</summary>
    public static void StopAll() => Coroutines.StopAll(commonHost);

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

    static IEnumerator WaitForAll(Coroutine[] coroutines, Action? act4Fin)
    {
        foreach (Coroutine coroutine in coroutines)
            yield return coroutine;
        act4Fin?.Invoke();
    }
}
