using Morningline.Zorvel;
using static Morningline.Trains.MasconTBStandard;

namespace Morningline.Trains;

/// <summary>An air brake whose cylinders make up for what the electric brake doesn't give: first on the trailer cars, then on the motor cars.</summary>
public sealed class KOBrake : TrainPower
{
    readonly DelayQueue<Notch> notchManager = new();
    readonly LTrainPerform perform;
    KOSpeedData speedData;
    float pressureT;
    float pressureM;
    float targetPressureT;
    float targetPressureM;
    float airBrakeDelayTimer;
    float brakeOpeTimer;
    Notch? lastNotch;
    Notch? calcNotch;

    public KOBrake(Formation form) : base(form) => perform = form.model.train.perform;

    /// <summary>The trailer cars' cylinder pressure, as the cab shows it.</summary>
    public float pressure4Disp { get; private set; }

    public override void Reset() => notchManager.Reset(EB);

    public override void CalcForce(float dt)
    {
        notchManager.Run(new(Train.ato.notch, perform.Delay[0]));
        Notch asked = notchManager.Current;
        FollowNotch(asked, dt);

        float shoe = 1;
        if (calcNotch!.mode == PMode.Brake)
        {
            speedData.Run(MathF.Abs(Train.physics.velocity));
            shoe = speedData.Lerp(perform.BrakeShoeRatio);
            SetTargets(asked, dt);
        }
        else
        {
            targetPressureT = targetPressureM = brakeOpeTimer = 0;
        }
        pressureT = Fill(pressureT, targetPressureT, dt);
        pressureM = Fill(pressureM, targetPressureM, dt);
        pressure4Disp = pressureT;
        lastNotch = asked;
        Force = shoe * perform.PressureRatio / 100 * (Train.fm.tCarWeight * pressureT + Train.fm.mCarWeight * pressureM);
    }

    void FollowNotch(Notch asked, float dt)
    {
        if (calcNotch is null || lastNotch is null)
            calcNotch = lastNotch = asked;
        if (asked == lastNotch || airBrakeDelayTimer != 0)
            airBrakeDelayTimer -= dt;
        else if (lastNotch.mode != PMode.Brake && asked.mode == PMode.Brake)
            airBrakeDelayTimer = perform.AirBrakeDelay[0];
        else if (lastNotch.mode == PMode.Brake && airBrakeDelayTimer < perform.AirBrakeDelay[1])
            airBrakeDelayTimer = perform.AirBrakeDelay[1];
        if (airBrakeDelayTimer > 0)
            return;
        calcNotch = asked;
        airBrakeDelayTimer = 0;
    }

    void SetTargets(Notch asked, float dt)
    {
        float full = perform.PressureNotch[calcNotch!.index];
        switch (perform.ElePneConcord)
        {
            case 1:
                (targetPressureT, targetPressureM) = (full, perform.MinPressure);
                break;
            case 2:
                if (brakeOpeTimer >= perform.BrakeOpeInterval)
                {
                    brakeOpeTimer -= perform.BrakeOpeInterval;
                    MakeUpForElectricBrake(full, perform.PressureNotch[asked.index]);
                }
                brakeOpeTimer += dt;
                break;
            default:
                targetPressureT = targetPressureM = full;
                break;
        }
        if (form.motor is KOMotor { regeneBrakeLoseFlag: true })
            targetPressureT = targetPressureM = full;
        targetPressureT = MathF.Max(targetPressureT, perform.MinPressure);
        targetPressureM = MathF.Max(targetPressureM, perform.MinPressure);
    }

    void MakeUpForElectricBrake(float full, float fullAsked)
    {
        float trailers = Train.fm.tCarWeight;
        float motorCars = Train.fm.mCarWeight;
        float electric = Train.physics.velocity > 0 ? -form.motor.Accel : form.motor.Accel;
        // As pressure that all cars would need together.
        float need = (speedData.Lerp(perform.Deceleration, calcNotch!.index) - MathF.Max(electric, 0)) * 100 / perform.PressureRatio * Train.fm.weight;
        bool trailersSuffice = need - motorCars * perform.MinPressure - trailers * fullAsked <= 0;
        if (trailers > 0 && (trailersSuffice || motorCars == 0))
        {
            targetPressureT = (need - motorCars * perform.MinPressure) / trailers;
            targetPressureM = perform.MinPressure;
        }
        else
        {
            targetPressureT = full;
            targetPressureM = (need - trailers * full) / motorCars;
        }
    }

    float Fill(float pressure, float target, float dt)
    {
        float[] rates = perform.PressureCalc;
        return pressure < target
            ? MathF.Min(pressure + (rates[0] / 10 * (perform.MainReservoir[1] - pressure) + rates[1]) * dt, target)
            : MathF.Max(pressure - (rates[2] / 10 * pressure + rates[3]) * dt, target);
    }
}
