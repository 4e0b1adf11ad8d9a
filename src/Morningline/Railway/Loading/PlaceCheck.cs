using Morningline.Zorvel;

namespace Morningline.Railway;

/// <summary>Finds rows that say two different things of one place: trains would jump there, or stop kilometres away.</summary>
static class PlaceCheck
{
    /// <summary>The surveyed places agree to millimetres.</summary>
    const double PlayMetres = 0.01;

    /// <summary>Some branches end beside the line that they join.</summary>
    const double WidestGapMetres = 20;

    /// <summary>The stretches of a line follow one another, and what lies along it is as high as the line.</summary>
    public static void Check(LLine row, LLCS[] profile, LAlignment[] plan)
    {
        Line line = row.Loaded;
        for (int i = 1; i < profile.Length; i++)
        {
            LCSStartInfo start = profile[i].si;
            ZPoint end = default;
            line.lcsList[i - 1].updatePos(ref end, profile[i - 1].end, out double ohPos);
            if (Math.Abs(start.y - end.y) > PlayMetres || Math.Abs(start.ohPos - ohPos) > PlayMetres)
                throw new RowException(profile[i], nameof(LLCS.si), $"the stretch before it ends at {ohPos:0.######}, {end.y:0.######}");
        }
        for (int i = 1; i < plan.Length; i++)
        {
            ZLocInfo end = plan[i].beginLI;
            line.alignmentList[i - 1].updateLI(ref end, plan[i - 1].endOh);
            if (Apart(plan[i].beginLI, end) > PlayMetres)
                throw new RowException(plan[i], nameof(LAlignment.beginLI), $"the stretch before it ends at {Text(end)}");
        }
        foreach (LRoute route in row.lRouteList2)
        {
            foreach (LLimit limit in route.LLimitList)
                CheckHeight(limit, route);
            foreach (LCircuit circuit in route.LCircuitList)
            {
                CheckHeight(circuit, route);
                foreach (AbsSignal signal in circuit.signals)
                    if (signal.dir != LineDir.NT && !Faces(signal.liList[0].li, Place(route.Loaded, circuit.begin), signal.dir == LineDir.FW))
                        throw new RowException($"{circuit}, Signal \"{signal.name}\"", nameof(signal.dir), $"its lamps face trains that run {signal.dir.Reversed()}");
            }
        }

        void CheckHeight<T>(LLimAbs<T> stretch, LRoute route) where T : class
        {
            CheckHeightAt(stretch, nameof(stretch.beginA), stretch.beginA, route.begin + stretch.begin);
            CheckHeightAt(stretch, nameof(stretch.endA), stretch.endA, route.begin + stretch.end);
        }

        void CheckHeightAt(LRecurred stretch, string field, double height, double pos)
        {
            double track = line.Lcs(pos).Altitude(pos);
            if (Math.Abs(height - track) > PlayMetres)
                throw new RowException(stretch, field, $"{height} m, but the track is {track:0.######} m high there");
        }
    }

    /// <summary>The routes that a turnout joins meet.</summary>
    public static void Check(LPoint turnout)
    {
        foreach (RouteJointInfo path in turnout.jointInfos)
            if (Apart(End(path.edge1.edge), End(path.edge2.edge)) is > WidestGapMetres and double apart)
                throw new RowException(turnout, "jointList", $"{path.edge1} and {path.edge2} are {apart:0} m apart");

        static ZLocInfo End(RouteEdge edge) => Place(edge.route, edge.be == BE.B ? 0 : edge.route.length);
    }

    /// <summary>A station's sign stands on its line.</summary>
    public static void Check(LStation station)
    {
        ZLocInfo place = new LineTrailer(station.lp).LI;
        if (Apart(station.li, place) > PlayMetres)
            throw new RowException(station, nameof(station.li), $"{station.lp.pos} m along {station.lp.line.name} are at {Text(place)}");
    }

    /// <summary>A stop mark stands where its metres along the route lead, faces the trains that it is for, and opens the doors on the platform's side.</summary>
    public static void Check(LStop mark)
    {
        if (Array.Find(mark.station.stopList, other => other.routePos.route == mark.routePos.route && other.dir == mark.dir && (mark.door, other.door) is (Door.L, Door.R) or (Door.R, Door.L)) is { } other)
            throw new RowException(mark, nameof(mark.door), $"{mark.door}, but Stop {other.number} on the same track has {other.door}");
        ZLocInfo place = Place(mark.routePos.route, mark.routePos.pos);
        if (mark.dir == LineUD.UP)
            place.Reverse();
        if (Apart(mark.li, place) > PlayMetres)
            throw new RowException(mark, nameof(mark.li), $"{mark.routePos.pos} m along {mark.routePos.route} are at {Text(place)}");
        if (!Faces(mark.li, place, ahead: true))
            throw new RowException(mark, nameof(mark.dir), $"the mark faces trains that run {mark.dir.Reversed()}");
    }

    static ZLocInfo Place(Route route, double pos) => new LineTrailer(new(route.line, route.begin + pos)).LI;

    /// <summary>Whether something looks along a track, or back.</summary>
    static bool Faces(in ZLocInfo li, in ZLocInfo track, bool ahead) => Math.Cos(li.ang.y - track.ang.y) > 0 == ahead;

    static double Apart(in ZLocInfo one, in ZLocInfo other) => Math.Sqrt(ZLocInfo.LevelDist2(one, other));

    /// <summary>A place as rows write it.</summary>
    static string Text(in ZLocInfo li) =>
        $"new({string.Join(", ", new[] { li.pos.x, li.pos.y, li.pos.z, li.ang.x, li.ang.y, li.ang.z }.Select(value => Math.Round(value, 6) + 0))})";
}
