using Stage.Device;

namespace Stage.Scene;

/// <summary>Keeps a fault in one part from stopping the others: it is logged by name, and the game goes on.</summary>
static class Guard
{
    public static void Run(object part, Action act)
    {
        try
        {
            act();
        }
        catch (Exception fault)
        {
            Log.Error($"{part}: {fault}");
        }
    }
}
