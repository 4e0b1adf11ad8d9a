namespace Stage.Scene;

/// <summary>A colour in four bytes, as the graphics card takes it.</summary>
readonly record struct Color32(byte R, byte G, byte B, byte A)
{
    public Color32(Color color, float alpha = 1) : this(Byte(color.R), Byte(color.G), Byte(color.B), Byte(color.A * alpha)) { }

    static byte Byte(float part) => (byte)(Math.Clamp(part, 0, 1) * 255 + 0.5f);
}
