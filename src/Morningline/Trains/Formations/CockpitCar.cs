using Morningline.Railway;
using Morningline.Zorvel;
using Stage.World;

namespace Morningline.Trains;

/// <summary>A car with a cab, whose automatic operation serves every train that the car leads.</summary>
public sealed class CockpitCar(Formation form, CarModel model, string name) : TrainCar(form, model, name)
{
    public ATO ATO { get; } = new KTATO(form.model.train);

    /// <summary>Moves the point of view to the driver's eyes.</summary>
    /// <param name="dir">FW for the cab at the set's head, RV for the one at its tail.</param>
    public void SetMainLI(LineDir dir)
    {
        AlignPosition();
        ZPoint eyes = CarModel.camPos[dir];
        ZVCoordinateUtil.pointTransform(ref eyes, li);
        FloatingOrigin.LI = new(eyes, ZPoint.zero);
        if (Camera.Main is { } camera)
            camera.Transform.Rotation = li.ToQt(dir == LineDir.RV);
    }
}
