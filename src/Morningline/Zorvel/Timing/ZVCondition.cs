namespace Morningline.Zorvel;

/// <summary>Marks where conditions begin, end and matter, for a debugger to hook in; by itself it does nothing and runs no action.</summary>
public static class ZVCondition
{
    public static void On(string tag, bool condition, object? descrition) { }

    public static void On(string tag, object? descrition) { }

    public static void Off(string tag) { }

    public static void ExecOneShot(bool term, Action Act) { }

    public static void Exec(Action Act) { }

    public static void Exec(string conditionID, Action<object> Act) { }

    public static void Exec(string[] conditionID, Action<object> Act) { }

    public static void Exec(string conditionID, bool term, Action<object> Act) { }

    public static void Exec(string[] conditionID, bool condition, Action<object> Act) { }

    public static void Exec<M>(string[] conditionID, bool condition, M item, Action<object, M> Act) { }
}
