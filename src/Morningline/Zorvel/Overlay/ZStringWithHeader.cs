using System.Text;

namespace Morningline.Zorvel;

/// <summary>Another name for <see cref="ZVStringWithHeader{T}"/>, which older tools know it by.</summary>
public sealed class ZStringWithHeader<T>(string header, Action<StringBuilder, T>? TextConstruct = null) : ZVStringWithHeader<T>(header, TextConstruct);
