using Morningline.Zorvel;
using Stage.Scene;
using Stage.World;

namespace Morningline.Railway;

/// <summary>A sign that floats in the world: a name, and a value in a format of its own.</summary>
public abstract class PopGate<F, V> : Component where F : ZVNumFormat<V>
{
    /// <summary>A sign fades before it hangs across the upper edge of the view.</summary>
    const float HiddenMetres = 60, OpaqueMetres = 120;

    /// <summary>Nor is it shown to who would see it from the side.</summary>
    const float HiddenCosine = 0.5f, OpaqueCosine = 0.8f;

    F? format;
    WorldText? text;
    ZPoint place;

    public string? prefix { get; set; }

    /// <summary>How far above its place the sign floats, in metres.</summary>
    public float height { get; set; } = 10;

    F Numbers => format ??= Format();

    WorldText Text => text ??= Object.GetDownwards<WorldText>(inactiveToo: true).First();

    /// <summary>Stands the sign at a place, turned as the place is, but upright.</summary>
    public void Set(in ZLocInfo li, V value)
    {
        place = li.pos;
        Transform.Position = new((float)li.pos.x, (float)li.pos.y + height, (float)li.pos.z);
        Transform.EulerAngles = new(0, (float)double.RadiansToDegrees(li.ang.y), 0);
        Numbers.NumberStr(value);
        SetText(Numbers);
    }

    protected abstract F Format();

    protected void SetText(F format)
    {
        prefix ??= Text.Value;
        Text.Value = $"{prefix} : {format.Text}";
    }

    protected override void Update()
    {
        Vector3 way = (place - FloatingOrigin.LI.pos).ToVect(false) with { Y = 0 };
        float away = MathF.Max(way.Length(), 1);
        float faces = MathF.Abs(Vector3.Dot(way, Transform.Forward)) / away;
        Text.Color = Color.White.WithAlpha(Part(away, HiddenMetres, OpaqueMetres) * Part(faces, HiddenCosine, OpaqueCosine));
    }

    static float Part(float value, float from, float to) => Math.Clamp((value - from) / (to - from), 0, 1);
}

/// <summary>A station's sign: its name, and how far along its line it lies.</summary>
public sealed class PopGateDistance : PopGate<LDistanceUsingYardFormat, LDistanceData<ZVDistanceManager.Meter>>
{
    /// <param name="local">Where the sign stands as seen from the station.</param>
    /// <param name="prefix">The key of the station's name.</param>
    /// <param name="pos">The distance to show, in metres.</param>
    public static PopGateDistance Instantiate(PopGateDistance template, Transform parent, ZPoint local, ZLocInfo global, string prefix, double pos)
    {
        ZVCoordinateUtil.pointTransform(ref local, global);
        global.pos = local;
        string name = LTextLocalizerCore.Text(prefix);
        PopGateDistance sign = template.Object.Copy(parent.Object, name).Get<PopGateDistance>()!;
        sign.prefix = name;
        sign.Set(global, new(pos, ToIntMethod.Round));
        return sign;
    }

    protected override LDistanceUsingYardFormat Format() => new();
}
