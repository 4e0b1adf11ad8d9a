using Morningline.Railway;
using Morningline.Zorvel;
using Rig;

namespace Tests.Railway;

public class NetworkTests : RailwayTest
{
    /// <summary>The tables let these step farther in their reverse position. No run uses the first five so.</summary>
    static readonly string[] unevenTurnouts =
        ["長田1-1E", "長田2-1E", "東生7渡E", "登美上逆渡E", "登美下順渡E", "菜畑順渡E", "菜畑逆渡E", "平端上逆渡E", "上町5順渡E", "生駒順渡E"];

    [Fact]
    public void Has_all_its_parts()
    {
        Assert.Equal(
            (18, 282, 645, 1345, 715, 363, 60, 736),
            (Loaded.lineList.Count - Loaded.trackList.Count, Loaded.trackList.Count, Loaded.routeList.Count, Loaded.circuitList.Count,
                Loaded.circuitList.Sum(circuit => circuit.Signals.Count), Loaded.pointList.Length, Loaded.lsm.list.Length, Loaded.lsm.rcList.Length));
    }

    [Fact]
    public void Routes_meet_in_place_height_and_heading_at_every_turnout()
    {
        const double play = 0.016;
        Assert.DoesNotContain(Gap.All(Loaded.pointList), gap =>
            (gap.Sideways > play || gap.Lengthwise > play || gap.Height > play || gap.Heading > play)
            && !unevenTurnouts.Any(uneven => gap.Turnout == $"{uneven} reverse"));
    }

    [Theory]
    [InlineData("奈良下", 500, 2)]
    [InlineData("奈良下", 5000, -3)]
    [InlineData("奈良下", 19480, 4)]
    [InlineData("奈良下", 30000, -1)]
    [InlineData("西検引1", 716.4, 5)]
    public void A_place_beside_a_line_leads_back_to_it(string name, double pos, double aside)
    {
        const int digits = 3;
        Track track = TrackNamed(name);
        ZLocInfo place = new LineTrailer(new(track, pos)).LI;
        (place.pos.x, place.pos.z) = (place.pos.x + aside * Math.Cos(place.ang.y), place.pos.z - aside * Math.Sin(place.ang.y));

        Alignment? nearest = track.RelativeLI(out ZLocInfo seen, place);
        Assert.Same(track.Alignment(pos), nearest);
        Assert.Equal((aside, pos), (Math.Round(seen.pos.x, digits), Math.Round(seen.pos.z, digits)));
        Alignment? from = track.alignmentList[0];
        Assert.Same(nearest, track.RelativeLI(out _, place, ref from));
    }
}
