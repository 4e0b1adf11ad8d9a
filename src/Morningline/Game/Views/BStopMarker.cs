using Morningline.Trains;
using Morningline.Zorvel;
using Stage.Scene;

namespace Morningline.Game;

/// <summary>Shows in the world where the train in focus is to stop.</summary>
public sealed class BStopMarker : Component
{
    /// <summary>Fits the marker to the cab of the train that has the focus now.</summary>
    public void SetPos(Train train) { }

    /// <summary>Places it at the location of a stop mark.</summary>
    public void SetTrans(ZLocInfo li) => GeneralManager.SetTrans(li, Transform, false);
}
