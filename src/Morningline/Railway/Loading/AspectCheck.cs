namespace Morningline.Railway;

/// <summary>Finds circuits that give an aspect to one far away: nearer signals would stay at stop, and hold up all trains.</summary>
sealed class AspectCheck
{
    /// <summary>No signal looks farther ahead than so many circuits.</summary>
    const int Farthest = 12;

    readonly List<LCircuit> circuits;
    readonly List<int>[] neighbours;

    /// <summary>The circuit from which each one was last come to.</summary>
    readonly int[] reached;

    public AspectCheck(LRailway railway)
    {
        circuits = railway.lCircuitList;
        neighbours = [.. circuits.Select(_ => new List<int>())];
        reached = [.. Enumerable.Repeat(-1, circuits.Count)];
        Dictionary<Circuit, int> numbers = circuits.ToDictionary(row => row.Loaded, row => row.number);
        foreach (LRoute route in railway.routeList)
            for (int i = 1; i < route.LCircuitList.Length; i++)
                Join(route.LCircuitList[i - 1].number, route.LCircuitList[i].number);
        foreach (Point turnout in railway.pointList)
            foreach (bool assign in (ReadOnlySpan<bool>)[true, false])
                Join(numbers[turnout.single.circuit], numbers[turnout.Path(assign).edge2.edge.circuit]);
    }

    public void Run()
    {
        List<int> near = [];
        foreach (LCircuit row in circuits)
        {
            near.Clear();
            near.Add(row.number);
            reached[row.number] = row.number;
            int from = 0;
            for (int step = 0; Beyond(row) is { } far; step++)
            {
                if (step == Farthest)
                    throw new RowException(row, nameof(row.aspInfos), $"{far} {circuits[far].name} is far away");
                for (int end = near.Count; from < end; from++)
                    foreach (int next in neighbours[near[from]])
                        if (reached[next] != row.number)
                        {
                            reached[next] = row.number;
                            near.Add(next);
                        }
            }
        }
    }

    /// <summary>A circuit that has an aspect from this one, and that hasn't been come to yet.</summary>
    int? Beyond(LCircuit row)
    {
        foreach (LAspInfoList table in row.aspInfos)
            foreach (LAspInfo shown in table.infos)
                if (reached[shown.cir] != row.number)
                    return shown.cir;
        return null;
    }

    void Join(int one, int other)
    {
        neighbours[one].Add(other);
        neighbours[other].Add(one);
    }
}
