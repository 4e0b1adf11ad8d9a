using Morningline.Country;
using Morningline.Railway;

namespace Tests.Country;

/// <summary>The platforms of the real network, as they are built beside its tracks.</summary>
public sealed class PlatformTests(SurveyedCountry country) : CountryTest(country)
{
    [Fact]
    public void Every_door_opens_onto_a_platform()
    {
        const double car = 20.7;
        List<string> missing = [];
        foreach (Stop stop in Railway.lsm.list.SelectMany(station => station.stopList).Where(stop => stop.door != Door.N && stop.carNum != null))
        {
            Line line = stop.routePos.route.line;
            double mark = stop.routePos.route.begin + stop.routePos.pos;
            int ahead = Math.Cos(new LineTrailer(new(line, mark)).LI.ang.y - stop.li.ang.y) > 0 ? 1 : -1;
            int side = stop.door == Door.R ? ahead : -ahead;
            for (int i = 0; i < stop.carNum!.Max(); i++)
            {
                double door = mark - ahead * (i + 0.5) * car;
                TrackPiece piece = Survey.Ways.Single(way => way[0].Track == line).First(piece => piece.End >= door);
                if (!Survey.Stations.HasPlatform(piece, side))
                    missing.Add($"{stop.station.name}: {line.name} {mark:0}, car {i + 1} of {stop.carNum!.Max()}");
            }
        }
        Assert.Empty(missing);
    }
}
