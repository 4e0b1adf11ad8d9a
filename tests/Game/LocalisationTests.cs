using Morningline.Game;
using Stage.Device;
using Stage.Scene;
using Stage.Ui;

namespace Tests.Game;

public sealed class LocalisationTests : StageTest
{
    readonly string language = Player.Language;

    public override void Dispose()
    {
        Player.Language = language;
        base.Dispose();
    }

    static LTextLocalizerCore Speak(string language)
    {
        Player.Language = language;
        return new SceneObject("Texts").Add<LTextLocalizerCore>();
    }

    [Theory]
    [InlineData("bare", "Straight")]
    [InlineData("quoted", "quoted")]
    [InlineData("\"quoted\"", "Level")]
    [InlineData("broken", "x\ny")]
    [InlineData("empty", "empty")]
    [InlineData("short", "short")]
    [InlineData("twice", "second")]
    [InlineData("Bare", "Bare")]
    public void A_key_stands_for_its_text_or_else_for_itself(string key, string text)
    {
        Templates.RegisterText("Strings/it.lproj/Localizable", () => """
            /* a note */
            bare = "Straight";
            "quoted" = "Level";
            broken = "x\ny";
            empty = "";
            short = ";
            twice = "first";
            twice = "second";
            """.ReplaceLineEndings("\r\n"));
        Player.Language = "it";
        SceneObject.Build("Texts", texts => texts.Add<LTextLocalizerCore>().italian = true);
        Assert.Equal(text, LTextLocalizerCore.Text(key));
    }

    [Theory]
    [InlineData("ja", "ja", true, false)]
    [InlineData("ko", "en", true, false)]
    [InlineData("ko", "ja", false, false)]
    [InlineData("ko", "ko", true, true)]
    [InlineData("de", "en", true, true)]
    public void The_game_speaks_the_player_s_language_if_it_can(string player, string game, bool english, bool korean)
    {
        LTextLocalizerCore core = Speak(player);
        (core.english, core.korean) = (english, korean);
        Assert.Equal(game, core.LangStr4XCode());
    }

    [Fact]
    public void Every_language_has_the_same_keys()
    {
        ShippedTexts.Register();
        Assert.Equal(Keys("en"), Keys("ja"));

        static IEnumerable<string> Keys(string code) =>
            Templates.Text($"Strings/{code}.lproj/Localizable")!.Split('\n').Where(line => line.Contains(" = \"")).Select(line => line.Split(" = ")[0]);
    }

    [Fact]
    public void Keys_in_a_layout_are_replaced()
    {
        ShippedTexts.Register();
        Speak("ja");
        SceneObject sign = SceneObject.Build("Sign", sign =>
        {
            sign.Add<WorldText>().Value = "cockpit_level";
            sign.Add<LTextMeshLocalizer>();
        });
        SceneObject label = new("Label", ui: true);
        label.Add<Text>().Value = "cockpit_straight";
        label.Add<LTextLocalizer>();
        Frames(1);
        Assert.Equal(("水平", "直線"), (sign.Get<WorldText>()!.Value, label.Get<Text>()!.Value));
    }
}
