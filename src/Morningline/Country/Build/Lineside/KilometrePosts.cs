using System.Globalization;
using Morningline.Railway;

namespace Morningline.Country;

/// <summary>The posts that count a main line's length, every hundred metres.</summary>
static class KilometrePosts
{
    const int Spacing = 100;
    const int MetresAKilometre = 1000;

    public static IEnumerable<Board> Along(Line line, TrackMap map)
    {
        for (int pos = 0; pos < line.length; pos += Spacing)
        {
            // A line runs between its tracks.
            if (map.FreePlace(new LineTrailer(new(line, pos)).LI, -1) is not { } place)
                continue;
            bool isKilometre = pos % MetresAKilometre == 0;
            int number = isKilometre ? pos / MetresAKilometre : pos % MetresAKilometre / Spacing;
            yield return new(isKilometre ? BoardKind.Kilometre : BoardKind.Hundred, number.ToString(CultureInfo.InvariantCulture), place);
        }
    }
}
