namespace Morningline.Sets;

/// <summary>What an inverter makes of a motor: it switches the supply on and off many times a turn of the field, and the motor hums with each.</summary>
static class Inverter
{
    const double LoopSeconds = 2.5;

    /// <summary>The field must run ahead of the rotor to pull it.</summary>
    const double Slip = 1.03;

    /// <summary>A note that doesn't follow the motor. It is heard an octave above the pulses.</summary>
    public static Wave Note(double rotorFrequency, double note, double drive) => Hum(rotorFrequency, note / 2 / (rotorFrequency * Slip), drive);

    /// <summary>The hum of a motor.</summary>
    /// <param name="pulsesATurn">How often the inverter switches on; 1 for as seldom as it can.</param>
    /// <param name="drive">How much of the supply's voltage it uses, up to about 1.</param>
    public static Wave Hum(double rotorFrequency, double pulsesATurn, double drive)
    {
        double field = rotorFrequency * Slip;
        Wave wave = Wave.Loop(LoopSeconds, field);
        float[] samples = wave.Samples;
        double turns = Math.Round(field * samples.Length / Wave.Rate);
        double turn = turns / samples.Length;
        double carrier = pulsesATurn == 1 ? 0 : Math.Round(turns * pulsesATurn) / samples.Length;
        // How far the comparison moves within a sample: a switch in its middle counts as half a sample.
        double travel = pulsesATurn == 1 ? Math.Tau * turn * drive : 4 * carrier;
        double fluxX = 0, fluxY = 0;
        for (int i = 0; i < samples.Length; i++)
        {
            (double sin, double cos) = Math.SinCos(Math.Tau * turn * i);
            double level = pulsesATurn == 1 ? 0 : Math.Abs(4 * (carrier * i % 1) - 2) - 1;
            double a = Switch(drive * cos);
            double b = Switch(drive * (-0.5 * cos + 0.8660254 * sin));
            double c = Switch(drive * (-0.5 * cos - 0.8660254 * sin));
            fluxX += Math.Tau * turn * (2 * a - b - c) / 3;
            fluxY += Math.Tau * turn * (b - c) / 1.7320508;
            // The rotor turns evenly; whenever the flux hurries ahead or falls behind, it jerks.
            samples[i] = (float)(cos * fluxX + sin * fluxY);

            double Switch(double wanted) => Math.Clamp((wanted - level) / travel, -0.5, 0.5) * 2;
        }
        // What the flux is off its middle would hum as low as the field turns.
        return wave.Without(field).Above(90);
    }
}
