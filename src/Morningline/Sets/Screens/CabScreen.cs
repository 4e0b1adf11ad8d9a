using Morningline.Game;
using Morningline.Trains;
using Stage.Scene;

namespace Morningline.Sets;

/// <summary>The cab screen: controller, meters, and the next stop.</summary>
static class CabScreen
{
    public static CockpitTB Build()
    {
        CockpitTB cockpit = Look.Screen("Cockpit", order: 0, active: false).Add<CockpitTB>();
        cockpit.mascon = new SceneObject("Mascon", cockpit.Object).Add<MasconTBStandard>();
        cockpit.reverser = new SceneObject("Reverser", cockpit.Object).Add<Reverser>();
        cockpit.hornPedal = new SceneObject("Horn", cockpit.Object).Add<HornPedal>();
        cockpit.sounds = new(new SceneObject("Sounds", cockpit.Object).Add<LKTCockpitSounds>());
        return cockpit;
    }
}
