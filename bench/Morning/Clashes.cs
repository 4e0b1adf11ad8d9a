using Morningline.Railway;
using Morningline.Sets;
using Morningline.Trains;
using Morningline.Zorvel;

namespace Morning;

/// <summary>Notes the trains that lie in each other. They may touch end to end: they are coupled, or have been.</summary>
public sealed class Clashes(TrainManager trains)
{
    const double CarWidth = 2 * CarSection.HalfWidth;
    const double LongestPiece = 5;

    /// <summary>Coupled trains may be pressed so far into each other.</summary>
    const double PressedMetres = 0.2;

    /// <summary>Trains that touch do so for seconds.</summary>
    const int StepsALook = 3;

    readonly Dictionary<Train, Body> bodies = [];
    readonly List<Body> followed = [];
    readonly HashSet<(Staff, Staff)> notedPairs = [];
    int steps;

    /// <summary>One line for each pair of runs.</summary>
    public List<string> Found { get; } = [];

    /// <summary>Looks at every train, once a step.</summary>
    public void NoteStep()
    {
        if (steps++ % StepsALook != 0)
            return;
        followed.Clear();
        foreach (Train train in trains.trainList)
        {
            if (!bodies.TryGetValue(train, out Body? body))
                bodies[train] = body = new(train);
            body.Follow();
            foreach (Body other in followed)
                if (body.IsNear(other) && body.Touches(other) && notedPairs.Add((train.staffInfo.staff, other.Train.staffInfo.staff)))
                    Found.Add($"{train.StaffName} and {other.Train.StaffName} at {train.routeTrailer4Head.routePos}");
            followed.Add(body);
        }
    }

    /// <summary>Where a train lies.</summary>
    sealed class Body(Train train)
    {
        readonly Piece[] pieces = new Piece[(int)Math.Ceiling(train.fm.length / LongestPiece)];
        readonly ZPoint[] ends = new ZPoint[2];
        readonly RouteTrailer4Copy trailer = new();
        readonly LineTrailer place = new();
        double front = double.NaN;
        bool moved;
        bool laid;
        ZPoint head;

        public Train Train => train;

        double PieceLength => train.fm.length / pieces.Length;

        public void Follow()
        {
            double now = train.routeTrailer4Head.routePos.pos;
            moved = now != front;
            if (!moved)
                return;
            front = now;
            head = train.routeTrailer4Head.Pos;
            laid = false;
        }

        /// <summary>Whether two trains, one of which has moved, are near enough to touch each other.</summary>
        public bool IsNear(Body other)
        {
            double reach = train.fm.length + other.Train.fm.length;
            return (moved || other.moved) && ZVCoordinateUtil.distXZ2D(head, other.head) < reach * reach;
        }

        /// <summary>Whether the trains lie in each other: side by side or across, or only with the end of one.</summary>
        public bool Touches(Body other)
        {
            LayPieces();
            other.LayPieces();
            foreach (ref readonly Piece piece in other.pieces.AsSpan())
                if (Holds(piece.Middle))
                    return true;
            return Array.Exists(other.ends, Holds) || Array.Exists(ends, other.Holds);
        }

        bool Holds(ZPoint place)
        {
            foreach (ref readonly Piece piece in pieces.AsSpan())
            {
                ZPoint way = place - piece.Middle;
                if (Math.Abs(way.x * piece.Cos - way.z * piece.Sin) < CarWidth && Math.Abs(way.x * piece.Sin + way.z * piece.Cos) < PieceLength / 2 && Math.Abs(way.y) < Clearance.LowestBridge)
                    return true;
            }
            return false;
        }

        /// <summary>Lays the train's pieces out behind its front, unless they lie there already.</summary>
        void LayPieces()
        {
            if (laid)
                return;
            laid = true;
            trailer.CopyFrom(train.routeTrailer4Head);
            ends[0] = RunBack(PressedMetres).pos;
            double way = PieceLength / 2 - PressedMetres;
            foreach (ref Piece piece in pieces.AsSpan())
            {
                ZLocInfo middle = RunBack(way);
                (double sin, double cos) = Math.SinCos(middle.ang.y);
                piece = new(middle.pos, sin, cos);
                way = PieceLength;
            }
            ends[1] = RunBack(PieceLength / 2 - PressedMetres).pos;
        }

        ZLocInfo RunBack(double way)
        {
            trailer.RunSuper(-way);
            place.Copy(trailer.lineTrailer);
            return place.LI;
        }

        readonly record struct Piece(ZPoint Middle, double Sin, double Cos);
    }
}
