namespace Morningline.Zorvel;

/// <summary>The texts of the numbers from 0 on, made once. Beyond the last number it keeps showing the last.</summary>
public sealed class NumberTable(int count, string format)
{
    readonly string[] texts = [.. Enumerable.Range(0, count).Select(number => string.Format(format, number))];

    public string this[int number] => texts[Math.Clamp(number, 0, texts.Length - 1)];
}
