using Morningline.Railway;
using Stage.Scene;

namespace Morningline.Game;

/// <summary>The flying craft: goes where no train goes, by the tilt of the device.</summary>
public sealed class UFO : PremireCandi
{
    /// <param name="root">The craft's object in the scene, with its screen.</param>
    /// <param name="line">The line on which it starts, and <paramref name="pos"/> the metres along it.</param>
    public UFO(SceneObject root, Line line, double pos)
    {
    }

    public string description => "UFO";

    public int pcID => -1;

    public bool ContailsPCID(int id) => id == pcID;

    public void SetPremire(bool value) { }

    public void UpdateUI() { }

    /// <summary>Takes how the device is held now as level.</summary>
    public void Calibrate(bool easing) { }

    public void Pause(bool value) { }

    public void FixedStep(int frame, float dt) { }

    public void FrameUpdate() { }
}
