using Stage.Scene;
using Stage.Ui;

namespace Morningline.Sets;

/// <summary>What trains are built from: car bodies, bogies and pantographs. All parts of a kind share one mesh.</summary>
static class TrainTemplates
{
    static readonly Color cream = Color.Rgb(238, 230, 212);
    static readonly Color red = Color.Rgb(138, 28, 42);
    static readonly Color white = Color.Rgb(240, 242, 242);
    static readonly Color silver = Color.Rgb(196, 202, 206);
    static readonly Color orange = Color.Rgb(232, 120, 36);
    static readonly Color navy = Color.Rgb(30, 52, 104);
    static readonly Color sky = Color.Rgb(58, 134, 196);
    static readonly Color teal = Color.Rgb(28, 112, 120);
    static readonly Color roof = Color.Rgb(128, 132, 134);
    static readonly Color black = Color.Rgb(52, 54, 58);

    public static void Register()
    {
        RegisterBodies();

        Register("KD311A", static () => CarGear.Bogie(2.1f, black));
        Register("KD320", static () => CarGear.Bogie(2.1f, Color.Rgb(92, 96, 102)));
        Register("KD22100", static () => CarGear.Bogie(2.2f, Color.Rgb(74, 76, 80)));

        Register("PantoSingle", static () => CarGear.Pantograph(1.323f, [[new(0.5f, 0.05f), new(-0.6f, 0.6f), new(0, 1.3f)]]));
        Register("PantoCross", static () => CarGear.Pantograph(1.745f, [[new(0.45f, 0.05f), new(-0.75f, 0.85f), new(0, 1.72f)], [new(-0.45f, 0.05f), new(0.75f, 0.85f), new(0, 1.72f)]]));
        Register("PantoDia", static () => CarGear.Pantograph(1.292f, [[new(0.3f, 0.05f), new(1, 0.65f), new(0, 1.27f)], [new(-0.3f, 0.05f), new(-1, 0.65f), new(0, 1.27f)]]));
    }

    /// <summary>Each kind of train has one livery. Cars with a cab come first.</summary>
    static void RegisterBodies()
    {
        CarLook suburban = new([red, red, cream, cream], roof, 10.1f, 10.1f);
        Register("KT1026", suburban with { Cab = true });
        Register("KT1096", suburban);

        CarLook banded = suburban with { Rows = [cream, red, cream, cream] };
        Register("KT8600", banded with { Cab = true });
        Register("KT8150", banded);

        CarLook modern = suburban with { Rows = [silver, teal, silver, silver] };
        Register("KT9720", modern with { Cab = true });
        Register("KT9820", modern);

        CarLook express = new([orange, orange, navy, orange], roof, 10, 10) { Doors = 2, DoorWidth = 1, OuterDoor = 8.3f, Window = 1.6f };
        Register("KT22100", express with { Cab = true, Front = 10.35f, Nose = 1.4f });
        Register("KT22200_M01", express);

        CarLook limited = express with { Rows = [sky, white, navy, white], Roof = white, Window = 2 };
        Register("KT_Shimakaze1", limited with { Cab = true, Front = 11.2f, Nose = 2.2f });
        Register("KT_Shimakaze2", limited);
        Register("KT_Shimakaze3", limited with { Window = 2.8f });
        Register("KT_Shimakaze4", limited with { Window = 0.9f });
    }

    static void Register(string name, CarLook look) => Register(name, () => CarBody.Build(look));

    /// <summary>The mesh is made for the first part of its kind, so that the game's first frame needn't wait for any.</summary>
    static void Register(string name, Func<Mesh> make)
    {
        Mesh? mesh = null;
        Templates.Register(name, part => part.Add<Solid>().Mesh = mesh ??= make());
    }
}
