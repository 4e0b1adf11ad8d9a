namespace Morningline.Sets;

/// <summary>What an inverter makes of a motor: it switches the supply on and off many times a turn of the field, and the motor hums with each.</summary>
static class Inverter
{
    /// <summary>The hum of a motor whose field turns so often a second.</summary>
    /// <param name="pulses">How often the inverter switches on during a turn; 1 for as seldom as it can.</param>
    /// <param name="drive">How much of the supply's voltage it uses, up to about 1.</param>
    public static Wave Hum(double seconds, double field, double pulses, double drive)
    {
        Wave wave = Wave.Loop(seconds, field);
        float[] samples = wave.Samples;
        double turns = Math.Round(field * samples.Length / Wave.Rate);
        double turn = turns / samples.Length;
        double carrier = pulses == 1 ? 0 : Math.Round(turns * pulses) / samples.Length;
        // How far the comparison moves within a sample: a switch in its middle counts as half a sample.
        double travel = pulses == 1 ? Math.Tau * turn * drive : 4 * carrier;
        (double fluxX, double fluxY) = (0, -drive);
        for (int i = 0; i < samples.Length; i++)
        {
            (double sin, double cos) = Math.SinCos(Math.Tau * turn * i);
            double saw = carrier * i % 1;
            double level = pulses == 1 ? 0 : Math.Abs(4 * saw - 2) - 1;
            double a = Switch(drive * cos);
            double b = Switch(drive * (-0.5 * cos + 0.8660254 * sin));
            double c = Switch(drive * (-0.5 * cos - 0.8660254 * sin));
            double x = (2 * a - b - c) / 3;
            double y = (b - c) / 1.7320508;
            fluxX += Math.Tau * turn * x;
            fluxY += Math.Tau * turn * y;
            // Where the voltage pushes along the flux, the iron gives way.
            samples[i] = (float)(x * fluxX + y * fluxY);

            double Switch(double wanted) => Math.Clamp((wanted - level) / travel, -0.5, 0.5) * 2;
        }
        // The flux has begun a little beside the middle, which would hum as low as the field turns.
        return wave.Above(90);
    }
}
