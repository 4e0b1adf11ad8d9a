using System.Text;

namespace Morningline.Zorvel;

/// <summary>Builds texts that all begin alike: the header is written once, and each text replaces the one before behind it.</summary>
public class ZVStringWithHeader<T>(Action<StringBuilder, T>? TextConstruct = null)
{
    readonly StringBuilder sb = new();
    int headerLen;
    string toString = "";

    public ZVStringWithHeader(string header, Action<StringBuilder, T>? TextConstruct = null) : this(TextConstruct) => this.header = header;

    public string header
    {
        set
        {
            sb.Clear().Append(value);
            headerLen = sb.Length;
        }
    }

    public string String(T data)
    {
        sb.Length = headerLen;
        if (TextConstruct is null)
            sb.Append(data);
        else
            TextConstruct(sb, data);
        return toString = sb.ToString();
    }

    /// <summary>The last text.</summary>
    public override string ToString() => toString;
}
