using Morningline.Railway;
using Morningline.Trains;
using Morningline.Zorvel;
using Stage.Scene;
using Stage.Ui;

namespace Morningline.Game;

/// <summary>Shows when the train is due: at a stop its departure, on the way its arrival.</summary>
public sealed class BStopTime : Component
{
    public ZVTimeText time { get; set; } = null!;

    /// <summary>Stands in for a time that the timetable doesn't give.</summary>
    public Text text { get; set; } = null!;

    public void Arrived(Train train)
    {
        StopInfo stop = train.staffInfo.stopInfo;
        // A train that ends here has no departure: its arrival stays.
        Show(stop.dep >= 0 ? stop.dep : stop.arr);
    }

    public void Depart(Train train) => Show(train.staffInfo.stopInfo.arr);

    void Show(float seconds)
    {
        bool told = seconds >= 0;
        time.Object.Active = told;
        text.Object.Active = !told;
        if (told)
            time.Value = seconds;
        else
            text.Value = LTextLocalizerCore.Text("cockpit_noPickTime");
    }
}
