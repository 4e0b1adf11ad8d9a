using System.Reflection;
using Morningline.Game;
using Stage;
using Stage.Device;
using Stage.Scene;

namespace Tests;

/// <summary>What the game keeps in static fields, from the window's size to the time of day: each test finds it as the program does when it starts.</summary>
static class Statics
{
    const BindingFlags Static = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    static readonly (FieldInfo Field, object? Value)[] initialValues =
    [
        .. new[] { typeof(Loop), typeof(GeneralManager) }
            .SelectMany(one => one.Assembly.GetTypes())
            // The compiler's own types remember functions, and nothing else.
            .Where(type => !type.ContainsGenericParameters && !type.Name.StartsWith('<'))
            .SelectMany(type => type.GetFields(Static))
            .Where(field => !field.IsInitOnly && !field.IsLiteral)
            .Select(field => (field, field.GetValue(null))),
    ];

    /// <summary>Empties the stage too, and makes this thread the game's.</summary>
    public static void Reset()
    {
        foreach ((FieldInfo field, object? value) in initialValues)
            field.SetValue(null, value);
        Loop.Reset();
        MainThread.Claim();
        Player.Language = "en";
    }
}
