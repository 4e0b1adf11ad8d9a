using Stage.Ui;

namespace Morningline.Sets;

/// <summary>What tells one kind of car body from another. Lengths are in metres, from half-way between the bogies.</summary>
/// <param name="Rows">The livery from the skirt up: skirt, below the windows, between them, above them.</param>
/// <param name="Cab">Whether the front has a cab.</param>
/// <param name="Nose">How long a sloping front is.</param>
sealed record CarLook(Color[] Rows, Color Roof, float Front, float Rear, bool Cab = false, float Nose = 0)
{
    /// <summary>The number of doors on each side.</summary>
    public int Doors { get; init; } = 4;

    public float DoorWidth { get; init; } = 1.3f;

    /// <summary>How far the first and the last door are from the middle.</summary>
    public float OuterDoor { get; init; } = 7.3f;

    public float Window { get; init; } = 1.35f;
}
