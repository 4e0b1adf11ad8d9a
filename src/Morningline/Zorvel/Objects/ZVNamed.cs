namespace Morningline.Zorvel;

/// <summary>Something that is told apart by its name.</summary>
public class ZVNamed(string name)
{
    public string name { get; } = name;

    public override string ToString() => name;
}
