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

        Templates.Register("KD311A", Bogies.Of(2.1f, Color.Rgb(84, 86, 90)));
        Templates.Register("KD320", Bogies.Of(2.1f, Color.Rgb(122, 126, 130)));
        Templates.Register("KD22100", Bogies.Of(2.2f, Color.Rgb(102, 104, 108)));

        Templates.Register("PantoSingle", Pantographs.Of(new(0.5f, 0.1f), new(-0.6f, 0.6f), new(0, 1.323f), paired: false));
        Templates.Register("PantoCross", Pantographs.Of(new(0.45f, 0.1f), new(-0.75f, 0.85f), new(0, 1.745f), paired: true));
        Templates.Register("PantoDia", Pantographs.Of(new(0.3f, 0.1f), new(1, 0.65f), new(0, 1.292f), paired: true));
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
}
