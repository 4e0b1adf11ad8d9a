using Morningline.Zorvel;
using Stage.World;

namespace Morningline.Country;

/// <summary>Plants the strip beside a line where a town has no room for a street.</summary>
static class Verge
{
    const double FromTrack = 9, FromStreet = 2;

    const int PlantsAPiece = 5;
    const float TreeShare = 0.3f;

    public static void Plant(Plot plot, in TrackPiece piece, int side)
    {
        Survey survey = plot.Survey;
        if (piece.Structure != Structure.Earthwork || !survey.Tracks.IsOutermost(piece, side, 2 * LinesideRow.Reach) || survey.Stations.IsAt(piece))
            return;
        Dice dice = new(Noise.Hash((int)piece.Middle.x, (int)piece.Middle.z + side));
        for (int i = 0; i < PlantsAPiece; i++)
        {
            ZPoint place = piece.Beside(dice.Between(0.25f, 0.75f), side * double.Lerp(FromTrack, LinesideRow.Reach, dice.Part()));
            bool tree = dice.Chance(TreeShare);
            if (survey.Cover.Of(place) != Cover.Town || !Lot.Fits(survey, place, FromTrack) || StreetGrid.ToCrossStreet(place, piece.From.ang.y) < FromStreet)
                continue;
            if (tree)
            {
                // On a slope, its foot reaches down to the lower side.
                Lot lot = Lot.Level(plot, place, Lot.Facing(piece, 0.5, side), 1, 1);
                Greenery.Tree(plot, lot with { Middle = lot.At(0, -lot.Drop, 0) }, 0, 0, ref dice);
            }
            else
                Greenery.WildBush(plot, place, ref dice);
        }
    }
}
