using Morningline.Game;
using Morningline.Railway;
using Morningline.Zorvel;
using Stage.Scene;
using Stage.Sound;
using Stage.Typesetting;
using Stage.Ui;
using Stage.World;

namespace Morningline.Sets;

/// <summary>The scene in which the game takes place: the objects that the railway's tables bind to, and the templates that they copy.</summary>
static class MainScene
{
    /// <summary>The address of the scene that loads and runs the game by itself.</summary>
    public const string GameAddress = "Game";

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
        }, transform: UiRect.New);
        Templates.Register("PopGate4Station", sign =>
        {
            sign.Add<PopGateDistance>();
            sign.Child("Text", text => text.Add<WorldText>().Size = 3);
        });
        ShippedTexts.Register();
        TrainTemplates.Register();
        TrainSamples.Register();
        Scenes.Register("Main", () => Layout());
        Scenes.Register(GameAddress, () => Layout().Object.Add<BGeneralManager>());
    }

    static LBGeneralManager Layout()
    {
        SceneObject tongues = new("TongueOrdered");
        for (int i = 0; i < Turnouts; i++)
        {
            SceneObject turnout = new($"Turnout {i}", tongues);
            turnout.Add<BPoint>().tongue = [.. Enumerable.Range(0, RailsATurnout).Select(rail => new SceneObject($"Rail {rail}", turnout).Transform)];
        }
        new SceneObject("Texts").Add<LTextLocalizerCore>();

        SceneObject eye = new("Main camera");
        ZVViewFrustum frustum = eye.Add<ZVViewFrustum>();
        frustum.camera = eye.Add<Camera>();
        (frustum.camera.IsMain, frustum.camera.Far, frustum.camera.Clearance) = (true, 24000, 1.5f);

        SceneObject sun = new("Sun");
        sun.Add<ZVWeather>();
        sun.Add<Sky>();

        Listener.Place = eye.Transform;
        Look.ClickSound = Sound("Click", ButtonSounds.Sounds);
        Look.NotchSound = Sound("Detent", ButtonSounds.Sounds);
        Look.CountSound = Sound("Count", ButtonSounds.Sounds);
        SampleSet.Prepare(ButtonSounds.Sounds, Intro.Sounds);

        LBGeneralManager general = new SceneObject("General").Add<LBGeneralManager>();
        general.menuStands = TrainSamples.Prepare;
        general.intro = Sound("Intro", Intro.Sounds);
        general.canvasSystem = OverlayScreen.Build();
        general.canvasResult = ResultScreen.Build();
        general.textLoading = LoadingScreen.Build(frustum.camera);
        CockpitTB cockpit = CabScreen.Build();
        general.cockpitCanvas = [cockpit];
        general.canvasMenu = MenuScreen.Build(cockpit.graph.Wanted);
        general.frustum = frustum;
        general.StopMarker = Markers.StopMarker();
        general.craft = Craft.Build();
        general.worldArea = new("WorldArea");
        general.tongues = tongues;
        general.formations = new("Formations") { Active = false };
        general.sigLights = new SceneObject("SigLights").Transform;
        new SceneObject("Orientation").Add<DeviceOrientationDetector>().Changed = (orientation, duration) =>
        {
            foreach (CockpitTB screen in general.cockpitCanvas)
                screen.Layout(orientation, duration);
            general.canvasSystem.Layout(orientation, duration);
        };
        general.CircuitLine = Templates.Find("CircuitLine")!.Get<CircuitLine>()!;
        general.CircuitLineWText = Templates.Find("CircuitLineWText")!.Get<CircuitLine>()!;
        return general;
    }

    static AudioSource Sound(string name, SampleSet clips)
    {
        AudioSource source = new SceneObject(name).Add<AudioSource>();
        source.Clip = clips[name];
        return source;
    }
}
