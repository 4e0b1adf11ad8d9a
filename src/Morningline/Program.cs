using Morningline.Game;
using Morningline.Sets;
using Morningline.Zorvel;
using Stage;
using Stage.Device;
using Stage.Drawing;
using Stage.Motion;
using Stage.Scene;
using Stage.Sound;
using Stage.Ui;

const string title = "Morningline";

Log.Detailed = args.Contains("--log");
MainThread.Claim();
Preferences.Open(Player.DataFolder(title));
try
{
    Loop.Screen = new Window(title, typeof(MainScene).Assembly.GetManifestResourceStream("Icon"));
}
catch (MissingDeviceException lack)
{
    ErrorBox.Show(title, lack.Message);
    return 1;
}
Mixer.Output = new Speakers();
LDebugOptionsStorage.Create();
MainScene.Register();
SceneObject.Build("Boot", BootScene.Lay, transform: UiRect.New).GetDownwards<BootController>().Single().reference = new(MainScene.GameAddress);

// The benchmark of the start wants no more than the first frame, or the menu.
bool timed = args is ["--until-frame" or "--until-menu"];
if (args is ["--until-frame"])
    Tween.CallAfter(0, Loop.Quit);
else if (timed)
    LCoroutine.CallLoop(() => !Scenes.All<BGeneralManager>().Any(static general => general.gm is not null), static () => { }, Loop.Quit);
Loop.Run();
if (timed)
    Console.WriteLine("Drawn.");
return 0;
