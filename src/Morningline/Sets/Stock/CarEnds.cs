/*
 * Builds a car's roof and its two ends out of flat quads. Build roofs the body and closes the rear
 * and the front, but leaves out what has the colour of glass; Panes goes over a cab's front again
 * and adds just that. Both rely on End, which cuts half an end into a grid and draws each piece on
 * both sides. Places across are shares of the half width until Place turns them into metres.
 */
using Stage.Scene;
using Stage.World;

namespace Morningline.Sets;

/// <summary>Closes a car's body at its ends, and roofs it.</summary>
static class CarEnds
{
    const float VisiblePatchHeight = 0.25f;

    public static void Build(Shape shape, CarLook look, Detail detail)
    {
        Roof(shape, look);
        End(shape, look, CarEnd.Passage, -1, detail);
        End(shape, look, look.Face?.End ?? CarEnd.Passage, 1, detail);
    }

    /// <summary>Fills the front windows of a cab.</summary>
    public static void Panes(Shape shape, CarLook look)
    {
        // Without a cab there is nothing to fill: the passage has no patch in the colour of glass.
        if (look.Face is { } face)
            End(shape, look, face.End, 1, Detail.Full, panes: true);
    }

    static void Roof(Shape shape, CarLook look)
    {
        for (int i = 0; i + 1 < CarSection.Roof.Length; i++)
        {
            foreach (int side in (ReadOnlySpan<int>)[-1, 1])
            {
                (Vector2 left, Vector2 right) = (CarSection.Roof[i], CarSection.Roof[i + 1]);
                // On the left half the pair is swapped, so that the corners still run from left to
                // right and the quad faces the same way.
                if (side < 0)
                    (left, right) = (right, left);
                shape.Quad(At(left, false), At(left, true), At(right, true), At(right, false), look.RoofColor);

                Vector3 At(Vector2 place, bool front) => Place(look, side * place.X, place.Y, front ? look.FrontAt(place.X, place.Y) : -look.Rear);
            }
        }
    }

    /// <summary>
    /// For the front, the end must be the one in the look's own face: the grid comes from the end
    /// given here, but At takes the depth from the look.
    /// </summary>
    static void End(Shape shape, CarLook look, CarEnd end, int facing, Detail detail, bool panes = false)
    {
        // A patch that is dropped adds no lines to the grid either, so the outline can do with
        // fewer pieces.
        PaintPatch[] patches = detail == Detail.Outline ? [.. end.Patches.Where(patch => patch.Top - patch.Bottom > VisiblePatchHeight)] : end.Patches;
        float[] across = [.. patches.SelectMany(patch => (float[])[patch.From, patch.To]).Concat(end.Plan.Select(corner => corner.X)).Concat(CarSection.Roof.Select(corner => corner.X)).Distinct().Order()];
        // With the edges of patches, stripes and slopes as grid lines, a cell has one colour, and
        // its middle is enough to find it. Heights below 0, such as the bottom of a well, are no
        // part of the end.
        float[] heights = [.. patches.SelectMany(patch => (float[])[patch.Bottom, patch.Top]).Concat(end.Slope.Select(corner => corner.X)).Concat(look.EdgeHeights()).Append(CarSection.Roof[0].Y).Where(height => height >= 0).Distinct().Order()];
        for (int row = 0; row + 1 < heights.Length; row++)
        {
            (float bottom, float top) = (heights[row], heights[row + 1]);
            for (int column = 0; column + 1 < across.Length; column++)
            {
                float inner = across[column];
                // The roof cuts the upper corners off.
                if (CarSection.Roof.At(inner) <= bottom + 0.001f)
                    continue;
                Color color = PaintAt((inner + across[column + 1]) / 2, (bottom + top) / 2);
                // Joins neighbours of one colour up to the next bend. With the passage, a row
                // between 0.1 and 2.1 m and below the eaves gives bellows from 0 to 0.36 and a
                // single piece of wall from there outwards.
                while (column + 2 < across.Length && !Bends(across[column + 1], bottom) && PaintAt((across[column + 1] + across[column + 2]) / 2, (bottom + top) / 2) == color)
                    column++;
                if (panes == (color == CarPaint.Glass))
                    Piece(inner, across[column + 1], bottom, top, color);
            }
        }

        void Piece(float inner, float outer, float bottom, float top, Color color)
        {
            foreach (int side in (ReadOnlySpan<int>)[-1, 1])
                shape.Quad(At(side, outer, bottom), At(side, outer, top), At(side, inner, top), At(side, inner, bottom), color, mirrored: side != facing);
        }

        Vector3 At(int side, float place, float height)
        {
            // A cell that the roof cuts through is still drawn, with its top corners brought down
            // to the roof.
            height = MathF.Min(height, CarSection.Roof.At(place));
            return Place(look, side * place, height, facing > 0 ? look.FrontAt(place, height) : -look.Rear);
        }

        // Where the surface bends, a flat piece ends.
        bool Bends(float place, float height) =>
            end.Plan.Any(corner => corner.X == place) || height >= CarSection.Eaves && CarSection.Roof.Any(corner => corner.X == place);

        Color PaintAt(float place, float height)
        {
            // Goes from the last patch to the first, so that the one on top wins.
            for (int i = patches.Length - 1; i >= 0; i--)
                if (place > patches[i].From && place < patches[i].To && height > patches[i].Bottom && height < patches[i].Top)
                    return patches[i].Color;
            return height < CarSection.Eaves ? look.LiveryAt(height) : look.RoofColor;
        }
    }

    static Vector3 Place(CarLook look, float across, float height, float along) =>
        new(across * CarSection.HalfWidthAt(height, look.Lean), height, along);
}
