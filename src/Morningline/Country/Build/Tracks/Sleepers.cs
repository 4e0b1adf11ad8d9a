using Morningline.Railway;
using Morningline.Zorvel;
using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Lays the sleepers: concrete ones on the lines, wooden ones in yards, and long wooden ones that carry both ways of a turnout.</summary>
static class Sleepers
{
    public const float HalfLength = 1.2f;

    const double Spacing = 0.65;
    const float HalfWidth = 0.12f;
    const float TopHeight = -0.13f;
    const float SideDarkening = 0.3f;

    /// <summary>Plain ones are laid several at a time.</summary>
    const int SleepersABay = 4;

    /// <summary>Longer tracks are lines, on which trains run fast.</summary>
    public const double ShortestLine = 2000;

    /// <summary>Nearer tracks share their sleepers.</summary>
    const double SharedTrackGap = 2.5;

    static readonly Color concrete = Color.Rgb(176, 171, 162);
    static readonly Color wood = Color.Rgb(118, 100, 84);
    static readonly Color pad = Color.Rgb(112, 104, 96);

    /// <summary>Where trains stop, the dust of their brakes darkens the track, as if it saw so much less of the sky.</summary>
    const float MostDustDarkening = 0.34f;

    const int DustShades = 8;

    /// <summary>In the open, from clean to dusty; then in tunnels, where they see no sky and now and then a lamp; and in the halls of stations.</summary>
    static readonly Exposure[] lights = [.. Enumerable.Range(0, DustShades + 1).Select(shade => DustyLight((float)shade / DustShades)), new(0, 0.2f), HallTracks.BedLight];
    const int LightInTunnel = DustShades + 1, LightInHall = DustShades + 2;

    static readonly Mesh[] concreteBays = Array.ConvertAll(lights, static light => light.Skylight > 0 ? DrawSleepers(SleepersABay, concrete, light) : DrawPads(SleepersABay, light));
    static readonly Mesh[] woodenBays = Array.ConvertAll(lights, static light => DrawSleepers(SleepersABay, wood, light));
    static readonly Mesh[] concreteOnes = Array.ConvertAll(lights, static light => light.Skylight > 0 ? DrawSleepers(1, concrete, light) : DrawPads(1, light));
    static readonly Mesh[] woodenOnes = Array.ConvertAll(lights, static light => DrawSleepers(1, wood, light));

    /// <summary>Between the rails rust lies on the ballast. From afar one can't tell the sleepers from it.</summary>
    static readonly Color concreteBed = Color.Rgb(146, 129, 113);
    static readonly Color woodenBed = Color.Rgb(132, 115, 100);

    /// <summary>On a track in the open.</summary>
    public static Exposure LightAt(Plot plot, in TrackPiece piece, double pos) => DustyLight(BrakingAt(plot.Survey, piece, pos));

    /// <summary>How hard trains brake at a place on a track, or beside it: where tracks meet, the dust lies on all of them.</summary>
    static float BrakingAt(Survey survey, in TrackPiece piece, double pos)
    {
        float braking = survey.Stations.Braking(piece.Track, pos);
        ZPoint place = piece.PlaceAt(pos).pos;
        foreach (ref readonly TrackPiece other in survey.Tracks.Around(place))
            if (other.Distance2(place, out _) < SharedTrackGap * SharedTrackGap)
                braking = Math.Max(braking, survey.Stations.Braking(other.Track, other.PosOf(place)));
        return braking;
    }

    /// <summary>Draws what the sleepers lie on. It is a little higher in the middle, so that where tracks meet one bed covers the other.</summary>
    public static void DrawBed(Shape shape, in Stretch stretch)
    {
        if (stretch.Piece.Structure == Structure.Tunnel)
        {
            stretch.Strip(shape, new(-HalfLength, Profile.BedHeight), new(HalfLength, Profile.BedHeight), Profiles.SlabColor);
            return;
        }
        bool wooden = stretch.Piece.Track.length <= ShortestLine || Math.Min(Math.Min(stretch.Left.From.Half, stretch.Left.To.Half), Math.Min(stretch.Right.From.Half, stretch.Right.To.Half)) < SharedTrackGap / 2;
        Vector2 left = new(-HalfLength, Profile.BedHeight), right = new(HalfLength, Profile.BedHeight), middle = new(0, Profile.BedHeight + (wooden ? 0.016f : 0.008f));
        stretch.Strip(shape, left, middle, wooden ? woodenBed : concreteBed);
        stretch.Strip(shape, middle, right, wooden ? woodenBed : concreteBed);
    }

    public static void Lay(TrackDetails details, Plot plot, in TrackPiece piece)
    {
        Track track = piece.Track;
        (Mesh[] bays, Mesh[] ones) = track.length > ShortestLine ? (concreteBays, concreteOnes) : (woodenBays, woodenOnes);
        int count = (int)Math.Round((piece.End - piece.Begin) / Spacing);
        double step = (piece.End - piece.Begin) / count;
        bool shared = SharesSleepers(plot.Survey.Tracks, piece);
        (float left, float right) = (0, 0);
        for (int laid = 0; laid < count;)
        {
            // Long sleepers come in groups of one length.
            if (shared && laid % SleepersABay == 0)
                (left, right) = SharedSpan(plot.Survey.Tracks, piece, piece.Begin + Math.Min(laid + SleepersABay / 2.0, count - 0.5) * step);
            int bay = !shared && count - laid >= SleepersABay ? SleepersABay : 1;
            double pos = piece.Begin + (laid + bay / 2.0) * step;
            TrackSection at = plot.Section(piece.PlaceAt(pos));
            int light = piece.Structure != Structure.Tunnel ? (int)(BrakingAt(plot.Survey, piece, pos) * DustShades) : plot.Survey.Stations.InHall(piece) ? LightInHall : LightInTunnel;
            laid += bay;
            if (!shared)
                details.Lay((bay == 1 ? ones : bays)[light], at.Leaning(0, 0, 0, (float)(step / Spacing)));
            else if (right > left)
            {
                details.Sleepers.Exposure = lights[light];
                DrawSleeper(details.Sleepers, at, left, right, 0, wood);
                details.Sleepers.Exposure = Exposure.Open;
            }
        }
    }

    /// <summary>Whether any other track lies so near that sleepers would overlap.</summary>
    static bool SharesSleepers(TrackMap map, in TrackPiece piece)
    {
        const double reach2 = SharedTrackGap * SharedTrackGap;
        foreach (ref readonly TrackPiece other in map.Around(piece.Middle))
            if (other.Track != piece.Track && Math.Abs(other.From.pos.y - piece.From.pos.y) < 5 && (other.Distance2(piece.From.pos, out _) < reach2 || other.Distance2(piece.To.pos, out _) < reach2))
                return true;
        return false;
    }

    /// <summary>From where to where a sleeper reaches that carries all tracks beside this one; nowhere if another track's sleepers carry this one.</summary>
    static (float Left, float Right) SharedSpan(TrackMap map, in TrackPiece piece, double pos)
    {
        ZLocInfo place = piece.PlaceAt(pos);
        if (map.Intrudes(piece.Track, place.pos))
            return default;
        List<Neighbour> tracks = map.Bundle(piece, place, SharedTrackGap);
        (float left, float right) = (0, 0);
        // The longest track carries those beside it, then the longest of the others, and so on.
        while (tracks.Count > 0)
        {
            Neighbour leader = tracks.Leader();
            bool own = leader.Piece.Track == piece.Track;
            for (int i = tracks.Count - 1; i >= 0; i--)
            {
                if (Math.Abs(tracks[i].Away - leader.Away) > SharedTrackGap)
                    continue;
                if (own)
                    (left, right) = (Math.Min(left, tracks[i].Away), Math.Max(right, tracks[i].Away));
                else if (tracks[i].Piece.Track == piece.Track)
                    return default;
                tracks.RemoveAt(i);
            }
            if (own)
                break;
        }
        return (left - HalfLength, right + HalfLength);
    }

    static Exposure DustyLight(float braking) => new(1 - MostDustDarkening * braking);

    /// <summary>On slabs the rails need no sleepers, only something soft below them.</summary>
    static Mesh DrawPads(int count, Exposure exposure)
    {
        const float half = 0.17f;
        Shape shape = new() { Exposure = exposure };
        TrackSection middle = new(default);
        for (int i = 0; i < count; i++)
            foreach (float x in (ReadOnlySpan<float>)[-TrackPiece.HalfGauge, TrackPiece.HalfGauge])
                DrawSleeper(shape, middle, x - half, x + half, (float)((i - (count - 1) / 2.0) * Spacing), pad);
        return shape.Mesh();
    }

    static Mesh DrawSleepers(int count, Color color, Exposure exposure)
    {
        Shape shape = new() { Exposure = exposure };
        TrackSection middle = new(default);
        for (int i = 0; i < count; i++)
            DrawSleeper(shape, middle, -HalfLength, HalfLength, (float)((i - (count - 1) / 2.0) * Spacing), color);
        return shape.Mesh();
    }

    /// <summary>Draws what one sees of a sleeper in its bed: the top and the long sides.</summary>
    static void DrawSleeper(Shape shape, in TrackSection at, float left, float right, float z, Color color)
    {
        const float foot = Profile.BedHeight - 0.02f;
        (float near, float far) = (z - HalfWidth, z + HalfWidth);
        Vector3 a = at.At(left, TopHeight, near), b = at.At(left, TopHeight, far), c = at.At(right, TopHeight, far), d = at.At(right, TopHeight, near);
        shape.Quad(a, b, c, d, color);
        // As a side in the sun or in the shade would, it stands out from the top, but not so much that its thin line glitters in the distance.
        Vector3 up = Vector3.Normalize(Vector3.Cross(c - a, d - b));
        Color side = Color.Lerp(color, Color.Black, SideDarkening);
        DrawSide(at.At(left, foot, near), a, d, at.At(right, foot, near));
        DrawSide(at.At(right, foot, far), c, b, at.At(left, foot, far));

        void DrawSide(Vector3 first, Vector3 second, Vector3 third, Vector3 fourth) =>
            shape.Quad(new(first, up, side), new(second, up, side), new(third, up, side), new(fourth, up, side));
    }
}
