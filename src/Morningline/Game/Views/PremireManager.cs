using Morningline.Trains;
namespace Morningline.Game;

/// <summary>Keeps one vehicle in focus.</summary>
public sealed class PremireManager(CockpitTB[] cockpitCanvas)
{
    public PremireCandi? currentPremire { get; private set; }

    public void SetPremire(PremireCandi candidate)
    {
        if (candidate == currentPremire)
            return;
        foreach (CockpitTB screen in cockpitCanvas)
            screen.Object.Active = false;
        currentPremire?.SetPremire(false);
        currentPremire = candidate;
        candidate.SetPremire(true);
    }

    public void UpdateUI() => currentPremire?.UpdateUI();
}
