using System.Text;

namespace Morningline.Zorvel;

/// <summary>Another name for <see cref="ZVStringWithHeader{T}"/>, which older tools know it by.</summary>
public sealed class ZStringWithHeader<T> : ZVStringWithHeader<T>
{
    public ZStringWithHeader(Action<StringBuilder, T>? TextConstruct = null) : base(TextConstruct) { }

    public ZStringWithHeader(string header, Action<StringBuilder, T>? TextConstruct = null) : base(header, TextConstruct) { }
}
