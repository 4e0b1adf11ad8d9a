using Stage.Scene;
using Stage.Sound;

namespace Morningline.Game;

/// <summary>Stands where other games advertise. Nothing is shown here, so nobody waits.</summary>
public sealed class LAdvert : Component
{
    public void RequestInterstitial() { }

    /// <param name="Closed">Called when there is nothing more to see.</param>
    /// <param name="audioList">What would have to be silent meanwhile.</param>
    public void Show(Action Closed, AudioSource[] audioList) => Closed();
}
