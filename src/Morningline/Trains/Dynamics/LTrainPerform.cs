using Morningline.Railway;

namespace Morningline.Trains;

/// <summary>
/// What a rolling-stock type can do. Tables with a speed axis have the columns of <see cref="KOSpeedData"/>; a power or
/// brake step is a position of the cam, and a notch is named by its index.
/// </summary>
/// <param name="Delay">Seconds until a notch reaches motors and brakes; only the first counts.</param>
/// <param name="Jerk">How fast currents change a second, by <see cref="KOMotor.Jerk"/>.</param>
/// <param name="KBV">The speeds below which the electric brake doesn't start, and ends.</param>
/// <param name="MaxPswNotch">The highest power step of each power notch.</param>
/// <param name="MaxBswNotch">The highest brake step of each brake notch.</param>
/// <param name="MaxPswValue">The last series step, the last parallel step, the last step.</param>
/// <param name="CutoffCurtP">The current below which the cam steps up from each power step.</param>
/// <param name="CutoffCurtPFlag">Whether that also is the step's highest current.</param>
/// <param name="CutoffCurtB">The braking current above which the cam steps up from each brake step.</param>
/// <param name="ForceCft">Force for each unit of field and armature current, in power and in braking.</param>
/// <param name="Deceleration">What each brake notch asks for, in km/h/s.</param>
/// <param name="PressureRatio">Deceleration for 100 units of cylinder pressure.</param>
/// <param name="Min0ACtrlV">The speed above which the last power step is held without current.</param>
/// <param name="HeadCarMotor">Kept with the records that it came with.</param>
/// <param name="ElePneConcord">How the air brake makes up for the electric one: 1, 2, or not at all.</param>
/// <param name="BrakeShoeRatio">How well the shoes grip, by speed.</param>
/// <param name="MaxArmCurtB">The strongest braking current of each brake step.</param>
/// <param name="BrakeCamMaxV">The speed below which the brake cam steps up.</param>
/// <param name="PressureCalc">How fast cylinders fill (two values) and empty (two).</param>
/// <param name="MainReservoir">The second is the pressure that fills the cylinders.</param>
/// <param name="EleBrakeDelay">Seconds until the electric brake follows into braking, and out of it; <paramref name="AirBrakeDelay"/> the same for the air brake.</param>
/// <param name="RemitAirBrakeDelay">Kept with the records that it came with.</param>
/// <param name="BrakeOpeInterval">Seconds between two looks at what the air brake must make up for.</param>
public sealed record LTrainPerform(
    float[] Delay,
    float[] Jerk,
    float[] KBV,
    int[] MaxPswNotch,
    int[] MaxBswNotch,
    int[] MaxPswValue,
    float[][] ArmCurtP,
    float[][] FMCurtP,
    float[] CutoffCurtP,
    bool[] CutoffCurtPFlag,
    float[] StepDelayP,
    float[][] ArmCurtB,
    float[][] FMCurtB,
    float[] CutoffCurtB,
    float[] StepDelayB,
    float[] ForceCft,
    float[][] Deceleration,
    float PressureRatio,
    float Min0ACtrlV,
    float[] HeadCarMotor,
    int ElePneConcord,
    float[] BrakeShoeRatio,
    float[] MaxArmCurtB,
    float[] BrakeNotchFactor,
    float MinPressure,
    float BrakeCamMaxV,
    float[] PressureCalc,
    float[] MainReservoir,
    float[] PressureNotch,
    float[] EleBrakeDelay,
    float[] AirBrakeDelay,
    float RemitAirBrakeDelay,
    float BrakeOpeInterval)
{
    /// <summary>Stops the load where a value is missing, which would only be noticed at its speed or in its notch.</summary>
    internal void Check(string series)
    {
        CheckCount(nameof(PressureNotch), PressureNotch.Length, MasconTBStandard.EB.index + 1);
        CheckCount(nameof(BrakeNotchFactor), BrakeNotchFactor.Length, MasconTBStandard.EB.index + 1);
        CheckCount(nameof(Deceleration), Deceleration.Length, MasconTBStandard.EB.index + 1);
        CheckSpeeds(nameof(ArmCurtP), ArmCurtP);
        CheckSpeeds(nameof(FMCurtP), FMCurtP);
        CheckSpeeds(nameof(ArmCurtB), ArmCurtB);
        CheckSpeeds(nameof(FMCurtB), FMCurtB);
        CheckSpeeds(nameof(Deceleration), Deceleration);
        CheckSpeeds(nameof(BrakeShoeRatio), [BrakeShoeRatio]);

        void CheckSpeeds(string field, float[][] rows) => CheckCount(field, rows.Min(row => row.Length), KOSpeedData.Columns);

        void CheckCount(string field, int count, int least)
        {
            if (count < least)
                throw new RowException($"Train model {series}", field, $"there are {count} values, not {least}");
        }
    }
}
