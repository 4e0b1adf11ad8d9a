using Stage.Scene;
using Stage.World;

namespace Morningline.Sets;

/// <summary>What trains are built from: car bodies, bogies and pantographs. All parts of a kind share one mesh.</summary>
static class TrainTemplates
{
    public static void Register()
    {
        Register("KT1026", SuburbanLooks.ClassicCab);
        Register("KT1096", SuburbanLooks.Classic);
        Register("KT8600", SuburbanLooks.BandedCab);
        Register("KT8150", SuburbanLooks.Banded);
        Register("KT9720", SuburbanLooks.ModernCab);
        Register("KT9820", SuburbanLooks.Modern);
        Register("KT22100", ExpressLooks.ExpressCab);
        Register("KT22200_M01", ExpressLooks.Express);
        Register("KT_Shimakaze1", ExpressLooks.SightseerCab);
        Register("KT_Shimakaze2", ExpressLooks.Sightseer);
        Register("KT_Shimakaze3", ExpressLooks.Cafe);
        Register("KT_Shimakaze4", ExpressLooks.Compartments);

        Register("KD311A", static () => CarGear.Bogie(2.1f, Color.Rgb(52, 54, 58)));
        Register("KD320", static () => CarGear.Bogie(2.1f, Color.Rgb(92, 96, 102)));
        Register("KD22100", static () => CarGear.Bogie(2.2f, Color.Rgb(74, 76, 80)));

        Register("PantoSingle", static () => CarGear.Pantograph(1.323f, [[new(0.5f, 0.05f), new(-0.6f, 0.6f), new(0, 1.3f)]]));
        Register("PantoCross", static () => CarGear.Pantograph(1.745f, [[new(0.45f, 0.05f), new(-0.75f, 0.85f), new(0, 1.72f)], [new(-0.45f, 0.05f), new(0.75f, 0.85f), new(0, 1.72f)]]));
        Register("PantoDia", static () => CarGear.Pantograph(1.292f, [[new(0.3f, 0.05f), new(1, 0.65f), new(0, 1.27f)], [new(-0.3f, 0.05f), new(-1, 0.65f), new(0, 1.27f)]]));
    }

    static void Register(string name, CarLook look)
    {
        CarFittings? fittings = null;
        Mesh? mesh = null;
        Templates.Register(name, body =>
        {
            body.Add<Solid>().Mesh = mesh ??= CarBody.Build(look);
            (fittings ??= new(look)).Add(body);
        });
    }

    /// <summary>The mesh is made for the first part of its kind, so that the game's first frame needn't wait for any.</summary>
    static void Register(string name, Func<Mesh> make)
    {
        Mesh? mesh = null;
        Templates.Register(name, part => part.Add<Solid>().Mesh = mesh ??= make());
    }
}
