using Morningline.Zorvel;
using Stage.Scene;
using Stage.World;

namespace Morningline.Country;

/// <summary>Lays out the ground beside a station, between its tracks and the first houses: a pavement with trees, and a road where cars and buses wait.</summary>
static class Forecourt
{
    /// <summary>From the middle of the track: behind a platform, without one, and below a viaduct.</summary>
    const float BehindPlatform = 6.8f, BesideTrack = 5.2f, Below = 1;

    /// <summary>From the middle of the track to the row of trees, the edge of the pavement, the waiting cars, the far edge of the road, and the first houses.</summary>
    const float Trees = 11.5f, Kerb = 13, Rank = 14.6f, Road = 18.5f, End = LinesideRow.Reach - 1;

    /// <summary>A tree, and room for a car, in metres along the track.</summary>
    const double Spacing = 9;

    /// <summary>Nothing grows so near the way in.</summary>
    const double Square = 11;

    /// <summary>What stands here keeps so far away from a track that passes below the station, and from a street that comes across: a bus is that long on both sides of its middle.</summary>
    const double BelowStation = 8, Street = 4.5;

    /// <summary>The paving follows the ground in pieces as short as this.</summary>
    const float Longest = 3.5f;

    /// <summary>It lies so much lower than the streets that lead to it.</summary>
    static readonly Vector3 below = new(0, -0.04f, 0);

    static readonly Color pavement = Color.Rgb(178, 172, 162);

    public static void Build(Plot plot, TrackPiece piece, int side)
    {
        Survey survey = plot.Survey;
        if (!Lies(survey, piece, side) || (survey.Stations.EdgeBeside(piece, side) ?? survey.Stations.EdgeBeside(piece, -side)) is not { } edge)
            return;
        bool platform = survey.Stations.HasPlatform(piece, side);
        ViaductRow.Build(plot, piece, side);
        Pave(piece.Structure == Structure.Bridge ? Below : platform ? BehindPlatform : BesideTrack, Kerb, pavement);
        Pave(Kerb, Road, Streets.Asphalt);
        Pave(Road, End, pavement);
        double wayIn = ViaductRow.WayIn(edge);
        foreach (double pos in piece.Every(Spacing))
            Furnish(plot, piece, side, piece.PartAt(pos), tree: Math.Abs(pos - wayIn) > Square);

        // In small pieces, since the ground isn't even.
        void Pave(float near, float far, Color color)
        {
            int rows = (int)Math.Ceiling((piece.End - piece.Begin) / Longest), columns = (int)MathF.Ceiling((far - near) / Longest);
            Vector3[] places = new Vector3[(rows + 1) * (columns + 1)];
            for (int i = 0; i < places.Length; i++)
                places[i] = Streets.Surface(plot, piece.Beside((double)(i % (rows + 1)) / rows, side * float.Lerp(near, far, (float)(i / (rows + 1)) / columns))) + below;
            for (int i = 0; i < places.Length - rows - 2; i++)
                if (i % (rows + 1) < rows)
                    plot.Far.Quad(places[i], places[i + 1], places[i + rows + 2], places[i + rows + 1], color, mirrored: side < 0);
        }
    }

    /// <summary>Whether there is one beside a piece of track.</summary>
    public static bool Lies(Survey survey, in TrackPiece piece, int side)
    {
        ZPoint road = piece.Beside(0.5, side * Kerb);
        return piece.Structure != Structure.Tunnel && (survey.Stations.HasPlatform(piece, side) || survey.Stations.HasPlatform(piece, -side))
            && survey.Tracks.IsOutermost(piece, side, 2 * LinesideRow.Reach) && Waters.BelowLand(road.x, road.z) is null;
    }

    static void Furnish(Plot plot, in TrackPiece piece, int side, double part, bool tree)
    {
        ZPoint pit = piece.Beside(part, side * Trees), rank = piece.Beside(part, side * Rank);
        if (!plot.Survey.Tracks.IsFree(pit, BelowStation) || StreetGrid.ToCrossStreet(pit, piece.From.ang.y) < Street)
            return;
        Dice dice = new(Noise.Hash((int)pit.x, (int)pit.z));
        Vector3 ahead = Vector3.Normalize((piece.To.pos - piece.From.pos).ToVect(false) with { Y = 0 });
        if (dice.Chance(0.6f) && tree)
            Greenery.Tree(plot, Lot.Level(plot, pit, ahead, 2, 2), 0, 0, ref dice);
        if (dice.Chance(0.15f))
            ParkedBus.Park(plot.Near, Lot.Level(plot, rank, ahead, 8, 2.5f));
        else if (dice.Chance(0.5f))
            ParkedCar.Park(plot.Near, Lot.Level(plot, rank, ahead, 5, 2).Turned(), ref dice);
    }
}
