using Morningline.Trains;
using Morningline.Zorvel;
using Stage.Scene;
using Stage.World;

namespace Morningline.Game;

/// <summary>
/// Shows in the world where the train in focus is to stop: when the train stands right,
/// the marker's post has just come to the left edge of the driver's view.
/// </summary>
public sealed class BStopMarker : Component
{
    /// <summary>From farther away, the board looks as large as from here.</summary>
    const float FullSizeMetres = 16;

    /// <summary>It never looks larger than a house.</summary>
    const float LargestScale = 25;

    /// <summary>The driver's eyes, seen from where the front end of the train is to stand.</summary>
    Vector3 eyes;

    float aspect;

    /// <summary>The visible marker, which is there once a train has had the focus.</summary>
    public Transform Container { get; set; } = null!;

    /// <summary>The post and the board on top of it. They grow with their distance, so that they can be seen from afar.</summary>
    public Transform Post { get; set; } = null!;

    public Transform Board { get; set; } = null!;

    /// <summary>The lower left corner of the view, a metre ahead of the eyes.</summary>
    public Vector3 offset4Camera { get; private set; }

    /// <summary>Fits the marker to the cab of the train that has the focus now.</summary>
    public void SetPos(Train train)
    {
        ZPoint seat = CarModel.camPos.FW + CarModel.defLocal;
        eyes = seat.ToVect(false) - new Vector3(0, 0, train.fm.headCar.model.Front);
        Container.LocalPosition = eyes + offset4Camera;
        Container.Object.Active = true;
    }

    /// <summary>Places it at the location of a stop mark.</summary>
    public void SetTrans(ZLocInfo li)
    {
        if (Camera.Main is { } camera && camera.Aspect != aspect)
            Fit(camera);
        GeneralManager.SetTrans(li, Transform, false);
        float away = MathF.Max(Container.Position.Length(), 1);
        Post.LocalScale = new(away, 1, away);
        Board.LocalScale = new(Math.Clamp(away / FullSizeMetres, 1, LargestScale));
    }

    /// <summary>The corner moves whenever the player gives the window another shape.</summary>
    void Fit(Camera camera)
    {
        aspect = camera.Aspect;
        Vector3 corner = camera.ViewportToWorld(new(0, 0, 1)) - camera.Transform.Position;
        offset4Camera = Vector3.Transform(corner, Quaternion.Inverse(camera.Transform.Rotation));
        Container.LocalPosition = eyes + offset4Camera;
    }
}
