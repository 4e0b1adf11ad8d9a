namespace Morningline.Railway;

/// <summary>The kind of route that an interlocked circuit is locked for.</summary>
public enum CircuitLock
{
    Free,
    OverRun,
    Clear,
    Shunting,
    CallOn,
}

/// <summary>The lock that each type of route asks for.</summary>
public static class CicuitLockExt
{
    public static CircuitLock ToCircuitLock(this RouteController.RCType type) => type switch
    {
        RouteController.RCType.Speed => CircuitLock.Clear,
        RouteController.RCType.Shunting => CircuitLock.Shunting,
        RouteController.RCType.Overrun => CircuitLock.OverRun,
        RouteController.RCType.CallOn => CircuitLock.CallOn,
        _ => CircuitLock.Free,
    };
}
