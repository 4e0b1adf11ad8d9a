namespace Morningline.Sets;

/// <summary>A hole in a car's side: through a window or a door one sees the saloon, or a cab.</summary>
readonly record struct Opening(OpeningKind Kind, float From, float To, float Bottom, float Top);

enum OpeningKind
{
    Window,
    Door,
    Cab,

    /// <summary>A window through which one sees nothing.</summary>
    Dark,
}
