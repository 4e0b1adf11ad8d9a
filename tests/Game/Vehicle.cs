using Morningline.Trains;
using Stage.Scene;

namespace Tests.Game;

/// <summary>A vehicle that has nothing but a name and a place. The craft's number is -1.</summary>
sealed record Vehicle(string description, int pcID) : PremireCandi
{
    public SceneObject Body { get; } = new(description);

    public bool reqOuter => pcID == -1;

    public (Transform Target, Vector3 Offset) GetData4Premire() => (Body.Transform, new(0, 0.3f, -2));

    public bool ContailsPCID(int id) => id == pcID;

    public void SetPremire(bool value) { }

    public void ShowScreen(bool value) { }

    public void UpdateUI() { }
}
