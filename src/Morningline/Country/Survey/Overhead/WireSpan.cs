using Morningline.Zorvel;

namespace Morningline.Country;

/// <summary>The wire over a track from one portal to the next: it ends over the rails, at the wire's height.</summary>
/// <param name="Begins">Whether it begins there, beside another track's wire, rather than at a portal; <paramref name="Ends"/> likewise.</param>
readonly record struct WireSpan(ZPoint From, ZPoint To, Structure Structure, bool Begins, bool Ends)
{
    /// <summary>Of the wire that the pantographs touch, above the rails.</summary>
    public const float Height = 5.2f;
}
