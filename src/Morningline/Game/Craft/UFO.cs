using Morningline.Railway;
using Morningline.Trains;
using Stage.Scene;

namespace Morningline.Game;

/// <summary>The flying craft: goes where no train goes, by the tilt of the device.</summary>
public sealed class UFO : PremireCandi
{
    /// <summary>
    /// The drive follows its controller and the speed every half a second of the craft's own steps:
    /// those of the game jump, or stand still, while time passes faster.
    /// </summary>
    const int StepsADriveUpdate = 30;

    readonly LinePos<Line> defLP;
    readonly SceneObject obj;
    readonly UICockpit cockpitUI;
    readonly UFOPhysics physics;
    readonly UFOSounds sound;
    bool isPremire;
    int steps;

    /// <param name="root">The craft's object in the scene, with its screen.</param>
    /// <param name="topAt">How high all reaches at a place, to the east and to the north.</param>
    /// <param name="line">The line on which it starts, and <paramref name="pos"/> the metres along it.</param>
    /// <param name="lookOutOf">Shows the land around a vehicle that has come from afar.</param>
    public UFO(SceneObject root, Func<double, double, double> topAt, Line line, double pos, Action<PremireCandi> lookOutOf)
    {
        obj = root;
        defLP = new(line, pos);
        UFOBehaviour craft = root.Get<UFOBehaviour>()!;
        cockpitUI = craft.cockpit;
        cockpitUI.SetActions(() => ReturnToStart(lookOutOf), () => Calibrate(true));
        physics = new(craft, topAt);
        sound = new(craft.sounds);
        Reset();
    }

    public string description => obj.Name;

    public int pcID => -1;

    public bool reqOuter => true;

    public (Transform Target, Vector3 Offset) GetData4Premire() => (obj.Transform, new(0, 0.3f, -2));

    public bool ContailsPCID(int id) => id == pcID;

    public void SetPremire(bool value)
    {
        isPremire = value;
        obj.Active = value;
        cockpitUI.Object.Active = value;
        if (value)
            physics.MoveViewHere();
    }

    public void ShowScreen(bool value) => cockpitUI.Object.Active = value;

    public void UpdateUI() => cockpitUI.Show(physics.velocity, physics.pos.y);

    /// <summary>Takes how the device is held now as level.</summary>
    public void Calibrate(bool easing) => physics.Calibrate(easing);

    public void Pause(bool value)
    {
        physics.Pause(value);
        sound.Pause(value);
    }

    public void FixedStep(float dt)
    {
        if (!isPremire)
            return;
        if (steps++ % StepsADriveUpdate == 0)
            physics.CalcAccel(StepsADriveUpdate * dt);
        physics.Run(dt);
    }

    public void FrameUpdate() => sound.UpdateSuper(physics.accel4Disp, physics.velocity);

    void ReturnToStart(Action<PremireCandi> lookOutOf)
    {
        Reset();
        physics.MoveViewHere();
        lookOutOf(this);
    }

    void Reset()
    {
        // With the lever where it was, the craft would be off again at once.
        cockpitUI.mascon.Notch = UFO01Mascon.EB;
        physics.Reset(defLP);
        sound.Reset();
        physics.SetPower(true);
    }
}
