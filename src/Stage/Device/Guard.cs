namespace Stage.Device;

/// <summary>Keeps a fault in one part from stopping the others: it is logged by name, and the game goes on.</summary>
static class Guard
{
    public static void Run(object part, Action act) => Run(part, act, static (_, act) => act());

    public static void Run<T>(T part, Action<T> act) => Run(part, act, static (part, act) => act(part));

    /// <summary>As the others, for what happens each frame: a function that captures nothing costs no memory.</summary>
    public static void Run<T, News>(T part, News news, Action<T, News> tell)
    {
        try
        {
            tell(part, news);
        }
        catch (Exception fault)
        {
            Log.Error($"{part}: {fault}");
        }
    }
}
