using Morningline.Data;
using Morningline.Game;
using Morningline.Railway;
using Morningline.Trains;
using Morningline.Zorvel;
using Stage.Scene;
using Stage.Ui;

namespace Morningline.Sets;

/// <summary>The scene in which the game takes place: the objects that the railway's tables bind to, and the templates that they copy.</summary>
static class MainScene
{
    const int Turnouts = 363;
    const int RailsATurnout = 2;

    public static void Register()
    {
        Templates.Register("CircuitLine", segment => segment.Add<CircuitLine>());
        Templates.Register("CircuitLineWText", segment =>
        {
            segment.Add<CircuitLine>();
            segment.Child("Label", label =>
            {
                label.Add<Text>().Align = Align.Center;
                label.Add<ZVLine2DRect>();
            });
        }, ui: true);
        Templates.Register("PopGate4Station", sign =>
        {
            sign.Add<PopGateDistance>();
            sign.Child("Text", text => text.Add<WorldText>().Size = 3);
        });
        TrainTemplates.Register();
        TrainSamples.Register();
        Scenes.Register("Main", Layout);
    }

    static void Layout()
    {
        SceneObject tongues = new("TongueOrdered");
        for (int i = 0; i < Turnouts; i++)
        {
            SceneObject turnout = new($"Turnout {i}", tongues);
            turnout.Add<BPoint>().tongue = [.. Enumerable.Range(0, RailsATurnout).Select(rail => new SceneObject($"Rail {rail}", turnout).Transform)];
        }
        SceneObject overlay = new("Overlay", null, ui: true);
        overlay.Add<Canvas>();
        CanvasSystem canvasSystem = overlay.Add<CanvasSystem>();
        canvasSystem.circuitGraph = new SceneObject("CircuitGraph", overlay).Add<ZVLine2DSystem>();

        CanvasLoading textLoading = Screen<CanvasLoading>("Loading");
        textLoading.progress = new SceneObject("Progress", textLoading.Object).Add<Text>();

        SceneObject eye = new("Main camera");
        ZVViewFrustum frustum = eye.Add<ZVViewFrustum>();
        frustum.camera = eye.Add<Camera>();
        frustum.camera.IsMain = true;

        LBGeneralManager general = new SceneObject("General").Add<LBGeneralManager>();
        general.canvasSystem = canvasSystem;
        general.textLoading = textLoading;
        general.cockpitCanvas = [Cockpit()];
        general.frustum = frustum;
        general.formations = new("Formations");
        general.sigLights = new SceneObject("SigLights").Transform;
        general.CircuitLine = Templates.Find("CircuitLine")!.Get<CircuitLine>()!;
        general.CircuitLineWText = Templates.Find("CircuitLineWText")!.Get<CircuitLine>()!;
    }

    static CockpitTB Cockpit()
    {
        CockpitTB cockpit = Screen<CockpitTB>("Cockpit");
        cockpit.mascon = new SceneObject("Mascon", cockpit.Object).Add<MasconTBStandard>();
        cockpit.reverser = new SceneObject("Reverser", cockpit.Object).Add<Reverser>();
        cockpit.hornPedal = new SceneObject("Horn", cockpit.Object).Add<HornPedal>();
        cockpit.sounds = new(new SceneObject("Sounds", cockpit.Object).Add<LKTCockpitSounds>());
        return cockpit;
    }

    /// <summary>A screen that stays hidden until it is needed.</summary>
    static T Screen<T>(string name) where T : Component, new()
    {
        SceneObject screen = new(name, null, ui: true) { Active = false };
        screen.Add<Canvas>();
        return screen.Add<T>();
    }
}
