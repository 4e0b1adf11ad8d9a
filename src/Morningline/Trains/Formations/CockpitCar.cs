using Morningline.Railway;
using Morningline.Zorvel;
using Stage.Scene;
using Stage.World;

namespace Morningline.Trains;

/// <summary>A car with a cab, whose automatic operation serves every train that the car leads.</summary>
public sealed class CockpitCar : TrainCar
{
    /// <summary>How high its lamps hang on the body, in metres.</summary>
    const float LampHeight = 0.1f;

    /// <summary>The light of its lamps. It hangs on the car and not on its body, which is hidden from its driver.</summary>
    readonly Spotlight beam;

    public CockpitCar(Formation form, CarModel model, string name) : base(form, model, name)
    {
        ATO = new KTATO(form.model.train);
        beam = new SceneObject("Beam", transform.Object).Add<Spotlight>();
        beam.Transform.LocalPosition = new(0, LampHeight, model.Front);
    }

    public ATO ATO { get; }

    public override void ShowRun(Staff? run, EndLight light)
    {
        base.ShowRun(run, light);
        beam.Enabled = run is not null && light == EndLight.White;
    }

    /// <summary>Moves the point of view to the driver's eyes.</summary>
    /// <param name="dir">FW for the cab at the set's head, RV for the one at its tail.</param>
    public void SetMainLI(LineDir dir)
    {
        AlignPosition();
        ZPoint place = Eyes(dir);
        AlignPosition((int)dir * form.train.LagMetres);
        FloatingOrigin.Follow(place, Eyes(dir));
        if (Camera.Main is { } camera)
            camera.Transform.Rotation = li.ToQt(dir == LineDir.RV);
    }

    ZPoint Eyes(LineDir dir)
    {
        ZPoint eyes = CarModel.camPos[dir];
        ZVCoordinateUtil.pointTransform(ref eyes, li);
        return eyes;
    }
}
