namespace Stage.Device;

/// <summary>Keeps a fault in one part from stopping the others: it is logged by name, and the game goes on. Each call says whether all went well.</summary>
static class Guard
{
    public static bool Run(object part, Action act) => Run(part, act, static (_, act) => act());

    public static bool Run<T>(T part, Action<T> act) => Run(part, act, static (part, act) => act(part));

    /// <summary>As the others, for what happens each frame: a function that captures nothing costs no memory.</summary>
    public static bool Run<T, News>(T part, News news, Action<T, News> tell)
    {
        try
        {
            tell(part, news);
            return true;
        }
        catch (Exception fault)
        {
            Log.Error($"{part}: {fault}");
            return false;
        }
    }
}
