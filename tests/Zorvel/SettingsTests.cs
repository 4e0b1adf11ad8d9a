/*
 * Checks that settings survive being written and read again through separate objects that share a
 * key. The constructor opens the preferences without a folder before each test; only the disk test
 * opens one. Reading back through a new object shows that a value came from the store and not from
 * the object that set it.
 */
using Morningline.Zorvel;
using Stage;
using Stage.Device;

namespace Tests.Zorvel;

public class SettingsTests : StageTest
{
    public SettingsTests() => Preferences.Open(null);

    [Fact]
    public void Each_type_comes_back_as_it_was_set()
    {
        AssertComesBack(0, 5);
        AssertComesBack(0f, 0.1f);
        AssertComesBack(0d, 0.1);
        AssertComesBack(true, false);
        AssertComesBack("", "生駒");
        AssertComesBack(DayOfWeek.Sunday, DayOfWeek.Friday);
        AssertComesBack(new Version("1.0"), new Version("2.5"));
    }

    [Fact]
    public void A_setting_is_written_only_when_it_changes()
    {
        ZVPlayerPrefs<int> best = new("Best", 3) { v = 3 };
        // Assigning the default writes nothing, so the key is still absent and the fallback -1
        // comes back.
        Assert.Equal(-1, Preferences.Get("Best", -1));
        best.v = 5;
        best.v = 5;
        Assert.Equal("[ここはUpdateで連続で呼ばれない] Set Best 5", Assert.Single(Logged));
        best.Delete();
        // After Delete the value is the default 3 again and the key is gone.
        Assert.Equal((3, -1), (best.v, Preferences.Get("Best", -1)));
    }

    [Fact]
    public void Settings_are_on_disk_when_the_player_leaves_the_game()
    {
        string folder = Directory.CreateTempSubdirectory().FullName;
        Preferences.Open(folder);
        LDebugOptionsStorage.Create();
        Preferences.Set("Best", 5);
        // Pausing is what writes the settings out; opening the folder again then reads them from
        // disk.
        Loop.Pause(true);
        Preferences.Open(folder);
        Assert.Equal(5, Preferences.Get("Best", -1));
    }

    [Fact]
    public void Only_a_one_is_a_yes()
    {
        Preferences.Set("Flag", 2);
        // The stored 2 reads as false, and the default of true does not step in because the key
        // exists.
        Assert.False(new ZVPlayerPrefs<bool>("Flag", true).v);
    }

    [Fact]
    public void A_type_that_no_text_makes_is_refused()
    {
        var fault = Assert.Throws<NotSupportedException>(() => new ZVPlayerPrefs<object>("Thing", new()));
        Assert.Equal("specified type of T (System.Object) is not supported.", fault.Message);
    }

    [Fact]
    public void The_first_use_is_told_once()
    {
        ZPlayerPrefsIsInit first = new("First");
        Assert.Equal((true, false), (first.isInit, first.isInit));
        Assert.False(new ZPlayerPrefsIsInit("First").isInit);
    }

    [Fact]
    public void A_toggle_flips_each_time_it_is_read()
    {
        ZPlayerPrefsToggled toggle = new("Toggle", false);
        Assert.Equal((true, false, true), (toggle.toggled, toggle.toggled, toggle.toggled));
        // Reading v does not flip, and true against a default of false shows that each flip was
        // stored.
        Assert.True(new ZPlayerPrefsToggled("Toggle", false).v);
    }

    [Fact]
    public void A_history_keeps_the_last_values_in_order()
    {
        LHistoryManager<string> history = new("Seen", 3);
        foreach (string value in (string[])["a", "b", "c", "d"])
            history.Add(value);
        // With room for three, the oldest value "a" gives way, and a new object with the same key
        // finds the rest.
        Assert.Equal(["b", "c", "d"], new LHistoryManager<string>("Seen", 3).ValueList());
    }

    static void AssertComesBack<T>(T otherwise, T value)
    {
        string key = typeof(T).Name;
        // The value differs from the default in each call, so a lost write would show up as the
        // default.
        _ = new ZVPlayerPrefs<T>(key, otherwise) { v = value };
        Assert.Equal(value, new ZVPlayerPrefs<T>(key, otherwise).v);
    }
}
