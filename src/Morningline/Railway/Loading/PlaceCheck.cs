using Morningline.Zorvel;

namespace Morningline.Railway;

/// <summary>Finds rows that say two different things of one place: trains would jump there, or stop kilometres away.</summary>
static class PlaceCheck
{
    /// <summary>Metres, or radians. The surveyed places agree to millimetres.</summary>
    const double Play = 0.01;

    /// <summary>Metres. Some branches end beside the line that they join.</summary>
    const double Beside = 20;

    /// <summary>Metres. A signal stands no farther from where its circuit begins, and its lamps no farther apart.</summary>
    const double Roadside = 12, Head = 1;

    /// <summary>Degrees. A tongue rail lies almost as its track does, and hardly moves.</summary>
    const double Tongue = 7, Swing = 2.5;

    /// <summary>The stretches of a line follow one another, and what lies along it is as high as the line.</summary>
    public static void Check(LLine row, LLCS[] profile, LAlignment[] plan)
    {
        Line line = row.Loaded;
        ZPoint foot = new(0, profile[0].si.y, 0);
        double ohPos = 0;
        for (int i = 0; i < profile.Length; i++)
        {
            LCSStartInfo start = profile[i].si;
            if (!Agree(start.y, foot.y) || !Agree(start.ohPos, ohPos))
                throw new RowException(profile[i], nameof(LLCS.si), $"the stretch before it ends at {ohPos:0.######}, {foot.y:0.######}");
            if (profile[i].type == AlignmentType.Straight && !Agree(profile[i].nextAng, Math.Tan(start.angX) * 1000))
                throw new RowException(profile[i], nameof(LLCS.nextAng), $"the angle {start.angX} is a gradient of {Math.Tan(start.angX) * 1000:0.##}");
            line.lcsList[i].updatePos(ref foot, profile[i].end, out ohPos);
        }
        for (int i = 1; i < plan.Length; i++)
        {
            ZLocInfo end = plan[i].beginLI;
            line.alignmentList[i - 1].updateLI(ref end, plan[i - 1].endOh);
            if (!(Apart(plan[i].beginLI, end) <= Play && Turned(plan[i].beginLI, end) <= Play))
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
                    if (Fault(signal, Place(route.Loaded, signal.dir == LineDir.RV ? circuit.end : circuit.begin)) is var (field, fault))
                        throw new RowException($"{circuit}, Signal \"{signal.name}\"", field, fault);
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
            if (!Agree(height, track))
                throw new RowException(stretch, field, $"{height} m, but the track is {track:0.######} m high there");
        }
    }

    /// <summary>The routes that a turnout joins meet, and its tongues lie along them.</summary>
    public static void Check(LPoint turnout)
    {
        ZLocInfo single = End(turnout.single);
        foreach (RouteJointInfo path in turnout.jointInfos)
            if (Apart(single, End(path.edge2.edge)) is > Beside and double apart)
                throw new RowException(turnout, "jointList", $"{path.edge1} and {path.edge2} are {apart:0} m apart");
        double track = single.ang.y * 180 / Math.PI;
        foreach (LPointPos tongue in turnout.pointPos)
            if (Math.Abs(Math.IEEERemainder(tongue.ay - track, 180)) > Tongue || Math.Abs(tongue.ay - tongue.AnotherAY) > Swing)
                throw new RowException(turnout, nameof(turnout.pointPos), $"a tongue can't lie at {tongue.ay} and {tongue.AnotherAY} where the track lies at {track:0.#}");

        static ZLocInfo End(RouteEdge edge) => Place(edge.route, edge.be == BE.B ? 0 : edge.route.length);
    }

    /// <summary>A stop mark stands where its metres along the route lead, faces the trains that it is for, and opens the doors that the other marks of its track do.</summary>
    public static void Check(LStop mark)
    {
        if (Array.Find(mark.station.stopList, other => other.routePos.route == mark.routePos.route && other.dir == mark.dir && other.door != mark.door) is { } other)
            throw new RowException(mark, nameof(mark.door), $"{mark.door}, but Stop {other.number} on the same track has {other.door}");
        ZLocInfo place = Place(mark.routePos.route, mark.routePos.pos);
        if (mark.dir == LineUD.UP)
            place.Reverse();
        bool faces = Faces(mark.li, place, ahead: true);
        if (Apart(mark.li, place) > Play || faces && !AreOne(mark.li, place))
            throw new RowException(mark, nameof(mark.li), $"{mark.routePos.pos} m along {mark.routePos.route} are at {Text(place)}");
        if (!faces)
            throw new RowException(mark, nameof(mark.dir), $"the mark faces trains that run {mark.dir.Reversed()}");
    }

    /// <summary>A station's sign stands on its line.</summary>
    public static void Check(LStation station)
    {
        ZLocInfo place = new LineTrailer(station.lp).LI;
        if (!AreOne(station.li, place))
            throw new RowException(station, nameof(station.li), $"{station.lp.pos} m along {station.lp.line.name} are at {Text(place)}");
    }

    /// <summary>The lamps of a signal stand together beside the beginning of its circuit, and face the trains that it is for.</summary>
    static (string Field, string Fault)? Fault(AbsSignal signal, in ZLocInfo foot)
    {
        ZLocInfo first = signal.liList[0].li;
        if (!(Apart(first, foot) <= Roadside))
            return ("positions", $"the lamps are {Apart(first, foot):0} m from {Text(foot)}, where the circuit begins");
        foreach (SigLight lamp in signal.liList)
            if (!(Apart(lamp.li, first) <= Head && Math.Abs(lamp.li.pos.y - first.pos.y) <= Head && lamp.li.ang == new ZPoint(0, first.ang.y, 0)))
                return ("positions", $"{Text(lamp.li)} isn't beside the first lamp");
        return signal.dir == LineDir.NT || Faces(first, foot, signal.dir == LineDir.FW) ? null : (nameof(signal.dir), $"its lamps face trains that run {signal.dir.Reversed()}");
    }

    static ZLocInfo Place(Route route, double pos) => new LineTrailer(new(route.line, route.begin + pos)).LI;

    /// <summary>Whether something looks along a track, or back.</summary>
    static bool Faces(in ZLocInfo li, in ZLocInfo track, bool ahead) => Math.Cos(li.ang.y - track.ang.y) > 0 == ahead;

    // What can't be calculated agrees with nothing.
    static bool Agree(double one, double other) => Math.Abs(one - other) <= Play;

    static bool AreOne(in ZLocInfo one, in ZLocInfo other) => Apart(one, other) <= Play && Agree(one.pos.y, other.pos.y) && Agree(one.ang.x, other.ang.x) && Agree(one.ang.z, other.ang.z) && Turned(one, other) <= Play;

    static double Apart(in ZLocInfo one, in ZLocInfo other) => Math.Sqrt(ZLocInfo.LevelDist2(one, other));

    /// <summary>The angle between two headings.</summary>
    static double Turned(in ZLocInfo one, in ZLocInfo other) => 2 * Math.Abs(Math.Sin((one.ang.y - other.ang.y) / 2));

    /// <summary>A place as rows write it.</summary>
    static string Text(in ZLocInfo li) =>
        $"new({string.Join(", ", new[] { li.pos.x, li.pos.y, li.pos.z, li.ang.x, li.ang.y, li.ang.z }.Select(value => Math.Round(value, 6) + 0))})";
}
