using Stage.Device;

namespace Morningline.Zorvel;

/// <summary>Draws lots.</summary>
public static class ListExtension
{
    /// <summary>Whatever draws all lots of the game: one with a seed draws the same ones again.</summary>
    public static Random Lots { get; set; } = Random.Shared;

    /// <summary>Any element, each as likely as the others; the type's empty value, with a line in the log, from an empty list.</summary>
    public static T? GetAtRandom<T>(this IList<T> list)
    {
        if (list.Count > 0)
            return list[Lots.Next(list.Count)];
        Log.Error("リストが空です！");
        return default;
    }

    /// <summary>As <see cref="GetAtRandom"/>, and takes the element out of the list.</summary>
    public static T? GetAndRemoveAtRandom<T>(this IList<T> list)
    {
        T? picked = list.GetAtRandom();
        list.Remove(picked!);
        return picked;
    }
}
