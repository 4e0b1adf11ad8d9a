using Morningline.Country;
using Morningline.Railway;
using Morningline.Zorvel;

namespace Tests.Country;

public sealed class BoardTests(SurveyedCountry country) : CountryTest(country)
{
    [Fact]
    public void Boards_stand_on_the_left_where_a_limit_begins_apart_and_out_of_the_trains_way()
    {
        Track track = Railway.trackList.Single(track => track.name == "奈良下");
        List<Board> boards = SpeedBoards.Of(Railway.trackList, Survey.Tracks);
        ZLocInfo rails = new LineTrailer(new(track, 13760)).LI;
        ZLocInfo ahead = boards.Where(board => board is { Kind: BoardKind.Slower, Text: "90" }).Select(board => board.Place).MinBy(place => ZLocInfo.LevelDist2(place, rails));

        double away = Math.Sqrt(ZLocInfo.LevelDist2(ahead, rails));
        Assert.InRange(away, 2, 3);
        Assert.Equal(-away, (ahead.pos.x - rails.pos.x) * Math.Cos(rails.ang.y) - (ahead.pos.z - rails.pos.z) * Math.Sin(rails.ang.y), 0.1);
        Assert.All(boards, board => Assert.True(Survey.Tracks.IsFree(board.Place.pos, 2)));
        Assert.All(boards, board => Assert.Single(boards, other => ZLocInfo.LevelDist2(board.Place, other.Place) < 1 && Math.Abs(board.Place.pos.y - other.Place.pos.y) < 1));
    }
}
