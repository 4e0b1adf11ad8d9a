namespace Morningline.Country;

/// <summary>A cut through a platform, as seen from a plot's corner: tells where things stand on it.</summary>
readonly struct PlatformSection
{
    readonly Vector3 near;
    readonly Vector3 far;
    readonly Vector3 right;

    public PlatformSection(Plot plot, in PlatformCut cut)
    {
        near = plot.ToLocal(cut.Near);
        far = plot.ToLocal(cut.Far);
        right = (far - near) / Vector3.Distance(near, far);
    }

    /// <summary>A place on or above the floor.</summary>
    /// <param name="place">Which part of the way from the near edge to the far one it is, then so many metres farther to the right, and up.</param>
    public Vector3 At(Vector3 place) => Vector3.Lerp(near, far, place.X) + place.Y * right + new Vector3(0, place.Z, 0);
}
