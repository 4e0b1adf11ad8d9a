using Stage.Scene;

namespace Stage.Ui;

/// <summary>A graphic as its canvas shows it at this moment.</summary>
/// <param name="Area">The graphic's rectangle in canvas units, as seen from its pivot.</param>
/// <param name="Place">Takes canvas units from the pivot to screen pixels, y up; on a canvas in the world, to metres.</param>
/// <param name="Clip">The screen pixels outside which nothing of it shows.</param>
/// <param name="Opacity">What the opacity of its own colours is multiplied by.</param>
/// <param name="Touchable">Whether pointers stop here.</param>
readonly record struct DisplayItem(Graphic Graphic, Area Area, Matrix4x4 Place, Area Clip, float Opacity, bool Touchable)
{
    /// <summary>Whether a pointer at a pixel of the screen finds the graphic.</summary>
    public bool Covers(Vector2 pixel)
    {
        // A canvas is looked at along its z axis, so x and y alone tell what lies under the pixel, however the graphic is turned.
        Matrix3x2 flat = new(Place.M11, Place.M12, Place.M21, Place.M22, Place.M41, Place.M42);
        return Clip.Contains(pixel) && Matrix3x2.Invert(flat, out Matrix3x2 back) && Area.Grown(Graphic.TouchMargin).Contains(Vector2.Transform(pixel, back));
    }
}
