using Morningline.Trains;
using Morningline.Zorvel;
using static Morningline.Trains.MasconTBStandard;

namespace Morning;

/// <summary>What players do who have never driven a train. Each habit tells after how many seconds it goes on.</summary>
sealed class Habits(Seat seat, Beginner beginner, Random lots, Action<string> note)
{
    const float PatienceSeconds = 600;

    public Notch AnyNotch => All[lots.Next(All.Count)];

    Notch AnyPower => All[lots.Next(P1.serial, All.Count)];

    /// <summary>Whatever comes to his mind.</summary>
    public IEnumerable<float> Any() => lots.Next(17) switch
    {
        0 => Auto(Between(5, 300)),
        1 => Simple(Between(5, 200)),
        2 => Simple(Math.Max((float)seat.Left / 15, 5)),
        3 => Forget(AnyNotch),
        4 => Forget(lots.Next(2) == 0 ? P4 : NT),
        5 or 6 or 7 => StopOff(Between(-15, 15)),
        8 => StopOff(Between(-250, -15)),
        9 => LetGo(),
        10 => Hurry(),
        11 => StopTime(),
        12 => Sit(Between(30, PatienceSeconds)),
        13 => Visit(),
        14 => Fiddle(),
        15 => Pause(),
        _ => TurnReverser(),
    };

    public IEnumerable<float> Auto(float seconds)
    {
        note("Auto");
        seat.PressAuto();
        return Wait(seconds);
    }

    public IEnumerable<float> Follow(float seconds)
    {
        note("follows the help line");
        return beginner.Follow(seconds, hurries: false);
    }

    IEnumerable<float> Simple(float seconds)
    {
        note("Simple");
        seat.PressSimple();
        foreach (float pause in Wait(seconds))
            yield return pause;
        if (lots.Next(2) == 0)
            seat.Take(AnyNotch);
        yield return beginner.SecondsToAct;
    }

    /// <summary>He looks elsewhere, and leaves the handle where it is.</summary>
    public IEnumerable<float> Forget(Notch notch, float seconds = 60)
    {
        note($"forgets {notch} for {seconds:0} s");
        seat.Take(notch);
        return Wait(seconds);
    }

    /// <summary>He drives to his next stop, and stands there too early or too late. Some leave the rest to the train.</summary>
    IEnumerable<float> StopOff(double aim)
    {
        note($"stops {aim:0.0} m off");
        foreach (float pause in WaitForDeparture().Concat(beginner.DriveTo(aim, PatienceSeconds)))
            yield return pause;
        if (lots.Next(4) == 0)
            (lots.Next(2) == 0 ? (Action)seat.PressSimple : seat.PressAuto)();
        yield return Between(0, 10);
    }

    /// <summary>He takes power only some time after he has let go of the brake, also where the track climbs.</summary>
    IEnumerable<float> LetGo()
    {
        foreach (float pause in WaitForDeparture())
            yield return pause;
        note("lets go");
        for (int i = 0; i < 60 && seat.Speed > 0; i++)
        {
            seat.Take(B7);
            yield return 0.5f;
        }
        for (float patience = Between(1, 15); patience > 0 && seat.Speed <= 0; patience -= 0.5f)
        {
            seat.Take(NT);
            yield return 0.5f;
        }
        seat.Take(AnyPower);
        yield return Between(2, 15);
    }

    IEnumerable<float> Hurry()
    {
        FFManager.mode = (FFManager.Mode)lots.Next((int)FFManager.Mode.Fourth, (int)FFManager.Mode.Minutes4 + 1);
        note($"{FFManager.mode}");
        yield return Between(0.5f, FFManager.view ? 60 : 10);
        FFManager.SetSpeed(0);
    }

    IEnumerable<float> StopTime()
    {
        note("stops time");
        FFManager.mode = FFManager.Mode.Pause;
        seat.Take(AnyNotch);
        yield return Between(1, 10);
        FFManager.SetSpeed(0);
    }

    IEnumerable<float> Sit(float seconds)
    {
        note($"sits for {seconds:0} s");
        seat.Take(lots.Next(2) == 0 ? B7 : EB);
        return Wait(seconds);
    }

    /// <summary>He looks out of another train, and mostly takes its handle.</summary>
    IEnumerable<float> Visit()
    {
        Train[] others = seat.Others();
        Train other = others[lots.Next(lots.Next(2) == 0 ? Math.Min(5, others.Length) : others.Length)];
        note($"visits {other.StaffName}");
        seat.Visit(other, lots.Next(4) > 0 ? AnyNotch : null);
        foreach (float pause in Wait(Between(5, 300)))
            yield return pause;
        seat.Return();
        note("is back");
        yield return beginner.SecondsToAct;
    }

    /// <summary>He tries every button, often while the train serves a stop.</summary>
    IEnumerable<float> Fiddle()
    {
        for (float end = TimeManager.Now + lots.Next(2) * PatienceSeconds; !seat.AtStop && TimeManager.Now < end;)
            yield return 0.1f;
        note("fiddles");
        for (int i = lots.Next(3, 20); i > 0; i--)
        {
            if (lots.Next(4) == 0)
                seat.PressAuto();
            else if (lots.Next(3) == 0)
                seat.PressSimple();
            else
                seat.Take(AnyNotch);
            yield return Between(0.2f, 4);
        }
    }

    IEnumerable<float> Pause()
    {
        note("opens the menu");
        seat.OpenMenu();
        yield return Between(1, 10);
        seat.CloseMenu();
        yield return beginner.SecondsToAct;
    }

    IEnumerable<float> TurnReverser()
    {
        note("turns the reverser");
        seat.TurnReverser(lots.Next(2) == 0 ? Reverser.NT : Reverser.RV);
        seat.Take(P4);
        yield return Between(5, 20);
    }

    public IEnumerable<float> WaitForDeparture()
    {
        for (float end = TimeManager.Now + PatienceSeconds; seat.AtStop && TimeManager.Now < end;)
            yield return 1;
    }

    /// <summary>Lets so much of the game's time pass.</summary>
    static IEnumerable<float> Wait(float seconds)
    {
        for (float end = TimeManager.Now + seconds; TimeManager.Now < end;)
            yield return 1;
    }

    float Between(float least, float most) => Beginner.Between(lots, least, most);
}
