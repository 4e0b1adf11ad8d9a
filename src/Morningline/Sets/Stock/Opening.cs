namespace Morningline.Sets;

/// <summary>A hole in a car's side: through a window or a door one sees the saloon, while the glass of a cab lets nobody look in.</summary>
readonly record struct Opening(OpeningKind Kind, float From, float To, float Bottom, float Top);

enum OpeningKind
{
    Window,
    Door,
    Cab,
}
