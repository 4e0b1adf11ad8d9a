using System.Globalization;
using Morningline.Railway;

namespace Morningline.Country;

/// <summary>The posts that count a main line's length, every hundred metres.</summary>
static class KilometrePosts
{
    const int Spacing = 100;
    const int Kilometre = 1000;

    public static IEnumerable<Board> Along(Line line, TrackMap map)
    {
        for (int pos = 0; pos < line.length; pos += Spacing)
        {
            // A line runs between its tracks.
            if (map.FreePlace(new LineTrailer(new(line, pos)).LI, -1) is not { } place)
                continue;
            bool full = pos % Kilometre == 0;
            int number = full ? pos / Kilometre : pos % Kilometre / Spacing;
            yield return new(full ? BoardKind.Kilometre : BoardKind.Hundred, number.ToString(CultureInfo.InvariantCulture), place);
        }
    }
}
