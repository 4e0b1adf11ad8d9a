namespace Morningline.Railway;

/// <summary>One value for each direction of travel.</summary>
public readonly record struct ByDir<T>(T FW, T RV)
{
    public T this[LineDir dir] => dir == LineDir.FW ? FW : RV;
}
