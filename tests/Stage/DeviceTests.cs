using System.Text;
using Stage.Device;
using Stage.Drawing;
using Stage.Scene;

namespace Tests.Stage;

public sealed class DeviceTests : StageTest
{
    readonly string folder = Directory.CreateTempSubdirectory().FullName;

    public DeviceTests() => Preferences.Open(folder);

    public override void Dispose()
    {
        Preferences.Open(null);
        Directory.Delete(folder, recursive: true);
        base.Dispose();
    }

    [Fact]
    public void Preferences_come_back_as_the_kind_they_were_stored_as()
    {
        Preferences.Set("count", 5);
        Preferences.Set("share", 5f);
        Preferences.Set("name", "生駒 \"5\"");
        Preferences.Set("changed", 5);
        Preferences.Set("changed", "five");
        Preferences.Set("gone", 5);
        Preferences.Delete("gone");
        Preferences.Save();

        Preferences.Open(folder);
        Assert.Equal((5, -1), (Preferences.Get("count", 0), Preferences.Get("count", -1f)));
        Assert.Equal((5f, -1), (Preferences.Get("share", 0f), Preferences.Get("share", -1)));
        Assert.Equal("生駒 \"5\"", Preferences.Get("name", ""));
        Assert.Equal((-1, "five"), (Preferences.Get("changed", -1), Preferences.Get("changed", "")));
        Assert.Equal(-1, Preferences.Get("gone", -1));
    }

    [Fact]
    public void A_change_is_on_disk_within_a_second()
    {
        Preferences.Set("count", 5);
        Frames(60);
        Preferences.Open(folder);
        Assert.Equal(5, Preferences.Get("count", 0));
    }

    [Fact]
    public void Two_games_keep_each_other_s_records()
    {
        Preferences.Set("old", 1);
        Preferences.Set("gone", 1);
        Preferences.Save();
        string file = Path.Combine(folder, "preferences.json");
        // Another game that has run all along, and an editor that begins with a byte-order mark.
        File.WriteAllText(file, """{"Ints": {"old": 1, "gone": 1, "theirs": 2}, "Floats": {"both": 2}, "Texts": {}}""", Encoding.UTF8);
        Preferences.Set("ours", 3);
        Preferences.Set("both", 3);
        Preferences.Delete("gone");
        Preferences.Save();

        Preferences.Open(folder);
        Assert.Equal([1, 2, 3, 3, -1], new[] { "old", "theirs", "ours", "both", "gone" }.Select(key => Preferences.Get(key, -1)));
        Assert.Equal([file], Directory.GetFiles(folder, "*.json*").Except([$"{file}.lock"]));
    }

    [Theory]
    [InlineData(300, 900)]
    [InlineData(901, 901)]
    public void Of_two_games_records_the_better_one_holds_as_a_whole(int ours, int best)
    {
        Preferences.KeepBest(points: ["stop", "way"], ["stops"]);
        Preferences.Set("stops", 1);
        Preferences.Save();
        File.WriteAllText(Path.Combine(folder, "preferences.json"), """{"Ints": {"stop": 800, "way": 100, "stops": 9}}""");
        Preferences.Set("way", ours);
        Preferences.Save();

        Preferences.Open(folder);
        Assert.Equal((best, best == ours ? 1 : 9), (Preferences.Get("stop", 0) + Preferences.Get("way", 0), Preferences.Get("stops", 0)));
    }

    [Fact]
    public void A_save_that_failed_is_tried_again()
    {
        // A file stands where the folder should be.
        string place = Path.Combine(folder, "place");
        File.WriteAllText(place, "");
        Preferences.Open(place);
        Preferences.Set("count", 5);
        Frames(60);
        Assert.Single(Logged);

        File.Delete(place);
        Frames(60 * 60);
        Preferences.Open(place);
        Assert.Equal(5, Preferences.Get("count", 0));
    }

    [Theory]
    [InlineData("", 7)]
    [InlineData("{\"Ints\": null}", 7)]
    [InlineData("{\"Ints\": {\"count\": 5, \"cut\": 5", 5)]
    [InlineData("{\"Ints\": {\"huge\": 9999999999, \"odd\": \u001b, \"count\": 5}}", 5)]
    [InlineData("{\"Texts\": {\"none\": null, \"open\": \"{\n}, \"Ints\": {\"count\": 5}}", 5)]
    public void A_damaged_file_is_set_aside_and_loses_only_what_makes_no_sense(string content, int count)
    {
        string file = Path.Combine(folder, "preferences.json");
        File.WriteAllText(file, content);
        Assert.Equal(count, Preferences.Get("count", 7));
        Assert.Equal((7, 7, "7"), (Preferences.Get("huge", 7), Preferences.Get("cut", 7), Preferences.Get("none", "7")));

        Frames(60);
        Assert.Equal(content, File.ReadAllText(Assert.Single(Directory.GetFiles(folder, "*damaged*"))));
        Assert.Contains(file, Assert.Single(Logged));
        Preferences.Open(folder);
        Assert.Equal(count, Preferences.Get("count", 7));
    }

    [Fact]
    public void What_a_killed_game_left_behind_goes_when_the_next_one_starts()
    {
        string draft = Path.Combine(folder, "preferences.json.draft");
        File.WriteAllText(draft, "{");
        _ = Preferences.Has("count");
        Frames(60);
        Assert.False(File.Exists(draft));
    }

    [Fact]
    public void Sensors_tell_how_a_device_is_held()
    {
        Attitude attitude = new();
        // Its top leans away from the player by 30 degrees, and then it turns to the right by 20.
        attitude.Turn(new(-float.DegreesToRadians(30), 0, 0), 1);
        attitude.Turn(new(0, 0, -float.DegreesToRadians(20)), 1);
        Quaternion held = Angles.ToRotation(new(30, 0, 0)) * Angles.ToRotation(new(0, 0, -20));
        Assert.Equal(1, MathF.Abs(Quaternion.Dot(held, attitude.Rotation)), 5);

        // In truth it lies as it did at first, so the gyroscope was wrong.
        for (int frame = 0; frame < 1000; frame++)
            attitude.Level(new(0, 9.8f, 0));
        Assert.Equal(1, Vector3.Transform(Vector3.UnitY, attitude.Rotation).Y, 5);
    }

    [Theory]
    [InlineData("ja_JP.UTF-8", "ja")]
    [InlineData("ja-JP", "ja")]
    [InlineData("de", "de")]
    [InlineData("C.UTF-8", "en")]
    [InlineData("", "en")]
    public void The_language_is_the_locale_s(string locale, string language) => Assert.Equal(language, Player.LanguageOf(locale));

    [Theory]
    [InlineData("file:///etc/passwd")]
    [InlineData("javascript:alert(1)")]
    [InlineData("/bin/true")]
    public void Only_web_pages_reach_the_browser(string address)
    {
        Player.OpenPage(new(address, UriKind.RelativeOrAbsolute));
        Assert.Contains(Logged, line => line.Contains("not a web page"));
    }
}
