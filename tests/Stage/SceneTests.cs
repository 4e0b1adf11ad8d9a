using Stage.Scene;

namespace Tests.Stage;

public class SceneTests : StageTest
{
    sealed class Diary : Component
    {
        public static readonly List<string> Lines = [];

        public string Field = "unset";

        protected internal override void Awake() => Lines.Add($"awake {Object.Name} {Field}");
        protected internal override void Start() => Lines.Add($"start {Object.Name}");
        protected internal override void Update() => Lines.Add($"update {Object.Name}");
        protected internal override void OnDestroy() => Lines.Add($"destroy {Object.Name}");
    }

    public SceneTests() => Diary.Lines.Clear();

    [Fact]
    public void A_template_sleeps_and_each_copy_awakes_with_its_layout_done()
    {
        Templates.Register("Lamp", lamp =>
        {
            lamp.Child("Bulb", bulb => bulb.Add<Diary>().Field = "bright");
            lamp.Add<Diary>().Field = "tall";
        });
        SceneObject template = Result(Templates.Load(new("Lamp")))!;
        Assert.Equal("tall", template.Get<Diary>()!.Field);
        Assert.Empty(Diary.Lines);

        SceneObject copy = template.Copy(name: "Lamp 2");
        template.Find("Bulb")!.Copy(copy, "Spare");
        Assert.Equal(["awake Bulb bright", "awake Lamp 2 tall", "awake Spare bright"], Diary.Lines);
    }

    [Fact]
    public void An_inactive_ancestor_silences_everything_below_and_a_destroyed_one_ends_it()
    {
        SceneObject root = new("Root");
        SceneObject leaf = new("Leaf", new("Branch", root));
        leaf.Add<Diary>();
        root.Active = false;
        Frames(2);
        Assert.Equal(["awake Leaf unset"], Diary.Lines);

        root.Active = true;
        Frames(1);
        root.Destroy();
        Frames(1);
        Assert.Equal(["awake Leaf unset", "start Leaf", "update Leaf", "destroy Leaf"], Diary.Lines);
        Assert.True(leaf.Destroyed);
    }

    /// <summary>Does something as it is switched on, and something else at its end.</summary>
    sealed class Meddler : Component
    {
        public Action? Begins, Ends;

        protected internal override void OnRunning(bool running)
        {
            if (running)
                Begins?.Invoke();
        }

        protected internal override void OnDestroy() => Ends?.Invoke();
    }

    [Fact]
    public void Whatever_a_component_does_as_it_is_switched_on_its_siblings_are_too()
    {
        SceneObject root = new("Root") { Active = false };
        SceneObject[] children = [.. ((string[])["Failing", "Leaving", "Last"]).Select(name => new SceneObject(name, root))];
        children[0].Add<Meddler>().Begins = () => throw new InvalidOperationException("No current.");
        Meddler leaving = children[1].Add<Meddler>();
        leaving.Begins = () =>
        {
            children[1].Remove(leaving);
            children[1].MoveUnder(null);
        };
        foreach (SceneObject child in children)
            child.Add<Diary>();
        root.Active = true;
        Frames(1);
        Assert.Equal(["Failing", "Last", "Leaving"], Diary.Lines.Where(line => line.StartsWith("update")).Select(line => line[7..]).Order());
        Assert.Contains("No current.", Assert.Single(Logged));
    }

    [Fact]
    public void What_ends_may_add_a_component_and_destroy_its_parent()
    {
        SceneObject root = new("Root");
        SceneObject leaf = new("Leaf", root);
        leaf.Add<Meddler>().Ends = () =>
        {
            leaf.Add<Diary>();
            root.Destroy();
        };
        leaf.Add<Diary>();
        root.Add<Diary>();
        leaf.Destroy();
        Assert.Equal(["awake Leaf unset", "awake Root unset", "destroy Root", "destroy Leaf"], Diary.Lines);
        Assert.Empty(Scenes.Roots);
    }

    [Fact]
    public void An_object_that_changes_its_parent_keeps_its_place_in_the_world()
    {
        SceneObject parent = new("Parent");
        parent.Transform.Place(new(10, 0, 5), Angles.ToRotation(new(0, 90, 0)));
        SceneObject child = new("Child");
        child.Transform.Position = new(1, 2, 3);
        child.MoveUnder(parent);
        Assert.True((child.Transform.Position - new Vector3(1, 2, 3)).Length() < 1e-5f);
        Assert.True((parent.Transform.ToWorld(Vector3.UnitZ) - new Vector3(11, 0, 5)).Length() < 1e-5f);
    }

    [Fact]
    public void A_short_delay_ends_before_the_next_frame()
    {
        int resumed = 0;
        async Task Load()
        {
            for (; resumed < 10; resumed++)
                await MainThread.Delay(1);
        }
        Task loading = Load();
        Frames(1);
        Assert.True(loading.IsCompleted, $"Only {resumed} delays of 1 ms ended within a frame.");
    }

    [Fact]
    public void A_fault_that_nobody_awaits_is_logged_and_the_game_goes_on()
    {
        async void Load()
        {
            await MainThread.Delay(1);
            throw new InvalidOperationException("No such train.");
        }
        // The test runner puts a context of its own between the test and the game's thread.
        MainThread.Claim();
        Load();
        Frames(2);
        Assert.Contains("No such train.", Assert.Single(Logged));
    }

    [Fact]
    public void A_scene_replaces_all_but_what_is_kept()
    {
        Scenes.Register("Next", () => new SceneObject("New"));
        _ = new SceneObject("Old");
        Scenes.Keep(new("Kept"));
        Assert.True(Result(Scenes.Load("Next")));
        Assert.Equal(["Kept", "New"], Scenes.Roots.Select(root => root.Name));
        Assert.False(Result(Scenes.Load("Nowhere")));
        Assert.Contains(Logged, line => line.Contains("Nowhere"));
    }
}
