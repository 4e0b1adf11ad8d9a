namespace Morningline.Railway;

/// <summary>Finds the section at a position in a list that is sorted by where its sections begin.</summary>
public static class LineUtil
{
    /// <summary>A section holds its end but not its beginning, except for the first and the last, which reach beyond theirs.</summary>
    public static T? Section<T>(T[] list, double pos) where T : class, ISection
    {
        if (list.Length == 0)
            return null;
        int low = 0;
        int high = list.Length - 1;
        if (pos >= list[high].begin)
            return list[high];
        while (high > low + 1)
        {
            int middle = (low + high) / 2;
            if (list[middle].begin < pos)
                low = middle;
            else
                high = middle;
        }
        return list[low];
    }
}
