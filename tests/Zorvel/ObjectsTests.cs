/*
 * Checks how scene objects are made from templates, found, copied, emptied and paused. Most tests
 * register a template by name, ask the library for it and compare what arrives; Result, inherited
 * from StageTest, unwraps the asynchronous answers. Lamp is a marker component whose Watts tell
 * which registration of a template a test received. xUnit builds a new instance of the class for
 * each test, so each starts with its own prefabs cache.
 */
using Morningline.Zorvel;
using Stage.Motion;
using Stage.Scene;
using Stage.Sound;
using Stage.World;

namespace Tests.Zorvel;

public class ObjectsTests : StageTest
{
    sealed class Lamp : Component
    {
        public int Watts;
    }

    readonly LPrefab prefabs = new();

    /// <summary>
    /// Registering a name again replaces the earlier template, which the cache test relies on when
    /// it goes from 40 to 60 watts.
    /// </summary>
    static void Register(string name, int watts) => Templates.Register(name, lamp => lamp.Add<Lamp>().Watts = watts);

    [Fact]
    public void A_template_is_loaded_once_until_the_cache_is_cleared()
    {
        Register("Lamp", 40);
        Assert.Equal(40, Result(prefabs.Prefab<Lamp>("Lamp"))!.Watts);
        Register("Lamp", 60);
        Assert.True(prefabs.Prefab<Lamp>("Lamp").IsCompleted);
        // The string lookup still yields 40 because it answers from the cache, while the Address
        // lookup below sees the new 60 and leaves the cache's count at 1.
        Assert.Equal(40, Result(prefabs.Prefab<Lamp>("Lamp"))!.Watts);
        Assert.Equal(60, Result(prefabs.Prefab<Lamp>(new Address("Lamp")))!.Watts);
        Assert.Equal("1 : Prefab Cash Count, [Lamp, Lamp]", prefabs.ToString());

        prefabs.Clear();
        Assert.Equal("0 : Prefab Cash Count, ", prefabs.ToString());
        Assert.Equal(60, Result(prefabs.Prefab<Lamp>("Lamp"))!.Watts);
    }

    [Fact]
    public void What_a_template_lacks_is_null_and_a_missing_template_is_asked_for_again()
    {
        Register("Lamp", 40);
        Assert.Null(Result(prefabs.Prefab<Camera>("Lamp")));
        // A miss gives null and is not remembered; otherwise registering "Late" below would have
        // no effect on the last lookup.
        Assert.Null(Result(prefabs.Prefab("Late")));
        Assert.Null(Result(prefabs.Instantiate<Lamp>(new("Late"), default, default)));
        Register("Late", 100);
        Assert.NotNull(Result(prefabs.Prefab("Late")));
    }

    [Fact]
    public void An_instance_stands_where_it_is_wanted()
    {
        Register("Lamp", 40);
        Lamp lamp = Result(prefabs.Instantiate<Lamp>(new("Lamp"), new(1, 2, 3), Quaternion.Identity))!;
        Assert.Equal(new(1, 2, 3), lamp.Transform.Position);
        Assert.True(lamp.Running);
    }

    /// <summary>
    /// An item enters the list by its own doing: the constructor reads the current record from Src
    /// and then hands itself to AddItem.
    /// </summary>
    sealed class Town
    {
        public readonly string Name;

        public Town(Towns loader)
        {
            Name = loader.Src;
            loader.AddItem(this);
        }
    }

    sealed class Towns() : ZObjectLoader<Town, string, Towns>(_ => ["Nara", "Ikoma"], () => { });

    [Fact]
    public void A_loader_builds_an_item_for_each_record()
    {
        Assert.Equal(["Nara", "Ikoma"], new Towns().listReadOnly.Select(town => town.Name));
        // The loader's scene object is named after the item type's full name plus "s", here
        // Tests.Zorvel.ObjectsTests+Towns.
        Assert.NotNull(Scenes.Find($"{typeof(Town).FullName}s"));
    }

    [Fact]
    public void A_container_is_made_at_its_place_found_again_and_emptied()
    {
        Transform root = ZVTransform.Create("Root", null);
        root.Place(new(10, 0, 0), Angles.ToRotation(new(0, 90, 0)));
        Transform box = ZVTransform.Create("Box", new(1, 2, 3), root);
        Assert.Equal(new(1, 2, 3), box.LocalPosition);
        // The given position is local, but the rotation is not inherited: under a root turned 90
        // degrees the box still faces world Z, not X.
        Assert.True(Vector3.Distance(Vector3.UnitZ, box.Forward) < 1e-5f);
        ZVTransform.Create("A", box);
        ZVTransform.Create("B", box);

        // With a null parent the search also finds a box that lies under Root.
        Assert.Same(box, ZVTransform.FindOrCreate("Box", null));
        Assert.Same(box, ZVTransform.ClearAndCreate("Box", root));
        Assert.Empty(box.Object.Children);
        // Only what lies below the given parent counts as found, so asking for "Box" inside box
        // makes a new child instead of returning box itself.
        Assert.Equal("Root/Box/Box", ZVGameObject.GetHierarchyPath(ZVTransform.ClearAndCreate("Box", box)));
    }

    [Fact]
    public void A_copy_is_numbered_and_keeps_its_place_under_the_parent()
    {
        Transform shelf = ZVTransform.Create("Shelf", new(0, 5, 0), null);
        SceneObject light = SceneObject.Build("Light", light => light.Add<Lamp>(), shelf.Object);
        light.Transform.LocalPosition = new(1, 0, 0);
        Transform copy = ZVTransform.Instantiate(light.Transform, shelf);
        // The copy keeps the local place (1, 0, 0), which under a shelf at height 5 is (1, 5, 0)
        // in the world.
        Assert.Equal(("Light_1", new Vector3(1, 5, 0)), (copy.Object.Name, copy.Position));
    }

    [Fact]
    public void Only_a_template_is_replaced_by_a_copy()
    {
        Register("Lamp", 40);
        Lamp template = Templates.Find("Lamp")!.Get<Lamp>()!;
        Lamp? lamp = template;
        Transform parent = ZVTransform.Create("Parent", new(7, 7, 7), null);
        ZVGameObject.TryLoadPrefab(ref lamp, parent);
        Assert.NotSame(template, lamp);
        // The copy takes the template's name without a number and stands at the world's origin,
        // although its parent is at (7, 7, 7).
        Assert.Equal(("Parent/Lamp", Vector3.Zero), (lamp!.Object.Path, lamp.Transform.Position));

        Lamp? own = lamp;
        ZVGameObject.TryLoadPrefab(ref own, parent);
        Assert.Same(lamp, own);
    }

    [Fact]
    public void A_new_source_plays_what_it_was_given()
    {
        Clip bell = new("Bell", new float[48_000]);
        Templates.Register("Source", source => source.Add<AudioSource>().PlayOnAwake = true);
        AudioSource template = Templates.Find("Source")!.Get<AudioSource>()!;
        List<AudioSource> sources = [];

        Assert.Null(LSoundUtil.AudioSource(null, bell, list: sources));
        Assert.True(LSoundUtil.AudioSource(template, bell, list: sources)!.Playing);
        // The options passed in override the template, whose PlayOnAwake is true.
        Assert.False(LSoundUtil.AudioSource(template, bell, new(loop: true, playOnAwake: false), sources)!.Playing);
        // Two entries show that the call with a null template added nothing to the list.
        Assert.Equal([false, true], sources.Select(source => source.Loop));
    }

    [Fact]
    public void A_paused_body_goes_on_as_it_moved_before_the_first_pause()
    {
        RigidBody body = new SceneObject("Craft").Add<RigidBody>();
        (body.Velocity, body.AngularVelocity) = (new(1, 2, 3), new(4, 5, 6));
        body.Pause();
        body.Velocity = Vector3.Zero;
        // A second pause must not store the zero velocity over the one saved by the first.
        body.Pause();
        Assert.True(body.Kinematic);
        body.Resume();
        Assert.Equal((new(1, 2, 3), new(4, 5, 6), false), (body.Velocity, body.AngularVelocity, body.Kinematic));
        body.Velocity = Vector3.Zero;
        // Resuming a body that is not paused must leave its velocity alone, not restore the saved
        // one again.
        body.Resume();
        Assert.Equal(Vector3.Zero, body.Velocity);
    }
}
