using Stage.Scene;
using Stage.World;

namespace Morningline.Trains;

/// <summary>A car's number, as it stands on its sides and at its cab.</summary>
public sealed class CarNumber : Component
{
    readonly List<WorldText> texts = [];

    public void Add(WorldText text) => texts.Add(text);

    /// <summary>The cars of a set differ in their hundreds: behind 8604 comes 8704.</summary>
    /// <param name="set">The set's name, which begins with the number of its first car.</param>
    /// <param name="place">The car's place in the set, from 0.</param>
    public void Show(string set, int place)
    {
        int first = 0;
        foreach (char digit in set.TakeWhile(char.IsAsciiDigit))
            first = first * 10 + (digit - '0');
        int number = first / 1000 * 1000 + (first + place * 100) % 1000;
        foreach (WorldText text in texts)
            text.Value = $"{number}";
    }
}
