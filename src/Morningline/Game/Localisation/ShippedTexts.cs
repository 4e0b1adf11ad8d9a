using System.Reflection;
using Stage.Scene;

namespace Morningline.Game;

/// <summary>Makes the texts that are built into the program known under their resource names. The project file gives the names.</summary>
public static class ShippedTexts
{
    static readonly Assembly program = typeof(ShippedTexts).Assembly;

    public static void Register()
    {
        foreach (string name in program.GetManifestResourceNames())
            Templates.RegisterText(name, () => Read(name));
    }

    static string Read(string name)
    {
        using StreamReader reader = new(program.GetManifestResourceStream(name)!);
        return reader.ReadToEnd();
    }
}
