using Morningline.Railway;
using Morningline.Zorvel;

namespace Tests.Railway;

/// <summary>What is said of a slip in the rows of the network.</summary>
public class PlaceTests : RailwayTest
{
    const string AtNamba = "奈良下[難波下副S - 難波引上E]";
    const string AtUehommachi = "奈良下[難波上逆E - 上奈下順渡S]";

    [Theory]
    [InlineData(21, 61, null)]
    [InlineData(21, 62, $"Point 0 \"New\", cirIdx: 62 isn't the circuit at that end of {AtNamba}, which is 61 難波下本1場.")]
    [InlineData(645, 61, "Point 0 \"New\", routeIdx: there is no Route 645, only 0 to 644.")]
    public void A_turnout_joins_routes_by_the_circuits_at_their_ends(int route, int circuit, string? fault) =>
        Assert.Equal(fault, Fault(() => new LLPoint(l => [new(0, "New", false,
            l => [new(l => [new(20, LR.N, BE.E, true, 60, l)], l), new(l => [new(route, LR.R, BE.B, true, circuit, l), new(162, LR.L, BE.B, false, 513, l)], l)],
            l => [], l)], Loaded)));

    [Theory]
    [InlineData(1729.133308, LineUD.DW, null)]
    [InlineData(1720, LineUD.DW, $"Station 0 \"New\", Stop 0, li: 1720 m along {AtUehommachi} are at new(7562.706246, 3.297616, 10071.264212, 0, 1.704557, 0.003).")]
    [InlineData(1729.133308, LineUD.UP, "Station 0 \"New\", Stop 0, dir: the mark faces trains that run DW.")]
    public void A_stop_mark_stands_where_its_route_leads(double pos, LineUD dir, string? fault)
    {
        ZLocInfo li = new(7571.75325, 3.297616, 10070.011742, 0, 1.712168, 0.003);
        LLStation table = new(l => [new("New", StationType.Stop, 0, 0, li, false, 0, [], [], l => [new(0, 27, pos, li, dir, Door.L, null, l)], l => [], l)], Loaded);
        Assert.Equal(fault, Fault(() => PlaceCheck.Check(table.lList[0].stopList[0])));
    }

    [Fact]
    public void A_station_s_name_is_spelled_alike_in_every_table()
    {
        LLStation table = new(l => [new("Nanba", StationType.Stop, 0, 0, default, false, 0, [], [], l => [], l => [], l)], Loaded);
        Assert.Equal("Station 0 \"Nanba\", name: the tables in Strings have no text for it.", Fault(() => NameCheck.Run(table.lList, Loaded.mainLineList)));
        Assert.Equal("StationSigns, Station: there is no station \"Namba\".", Fault(() => NameCheck.Run([], Loaded.mainLineList)));
    }

    static string? Fault(Action load) => (Record.Exception(load) as RowException)?.Message;
}
