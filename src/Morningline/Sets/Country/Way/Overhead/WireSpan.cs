using Morningline.Zorvel;

namespace Morningline.Sets;

/// <summary>The wire over a track from one portal to the next: it ends over the rails, at the wire's height.</summary>
readonly record struct WireSpan(ZPoint From, ZPoint To, Lie Lie);
