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
    [InlineData(1729.133308, LineUD.DW, Door.L, null)]
    [InlineData(1720, LineUD.DW, Door.L, $"li: 1720 m along {AtUehommachi} are at new(7562.706246, 3.297616, 10071.264212, 0, 1.704557, 0.003).")]
    [InlineData(1729.133308, LineUD.UP, Door.L, "dir: the mark faces trains that run DW.")]
    [InlineData(1729.133308, LineUD.DW, Door.R, "door: R, but Stop 1 on the same track has L.")]
    public void A_stop_mark_stands_where_its_route_leads_and_opens_the_doors_to_its_platform(double pos, LineUD dir, Door door, string? fault)
    {
        ZLocInfo li = new(7571.75325, 3.297616, 10070.011742, 0, 1.712168, 0.003);
        LLStation table = new(l => [new("New", StationType.Stop, 0, 0, li, false, 0, [], [],
            l => [new(0, 27, pos, li, dir, door, null, l), new(1, 27, 1729.133308, li, LineUD.DW, Door.L, null, l)], l => [], l)], Loaded);
        Assert.Equal(fault is null ? null : $"Station 0 \"New\", Stop 0, {fault}", Fault(() => PlaceCheck.Check(table.lList[0].stopList[0])));
    }

    [Theory]
    [InlineData(400, null)]
    [InlineData(0, "Alignment 0, radius: a Curve has a radius.")]
    public void A_line_lies_as_trains_can_run(double radius, string? fault)
    {
        string? found = Fault(() => _ = new LLLine(l => [new("New", 100, default, false,
            l => [new(AlignmentType.Straight, new(0, 0, 0), 0, 100, 0, l)],
            l => [new(AlignmentType.Curve, 0, 0, 100, 100, default, radius, 0.08f, l)], l => [], l)], Loaded));
        Assert.Equal(fault, found?[(found.IndexOf(',') + 2)..]);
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
