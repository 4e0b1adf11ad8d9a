using Morningline.Data;
using Stage.Scene;

namespace Morningline.Country;

/// <summary>The profiles of the tracks' ways across the land.</summary>
static class Profiles
{
    public const float TunnelWallFromTrack = 2.6f;

    /// <summary>The panels on it stand there, too. They have no ledge or upper edge, which would shimmer in the sun; they are thicker below, or they would throw their shadow on themselves.</summary>
    public const float ParapetFromTrack = 2.85f;

    static readonly Color ballast = Color.Rgb(156, 146, 134);

    /// <summary>No train drops its rust on the shoulders.</summary>
    static readonly Color shoulder = Color.Rgb(176, 169, 158);

    /// <summary>In tunnels the rails lie on slabs, between which nobody has to tamp.</summary>
    public static readonly Color SlabColor = Color.Rgb(164, 160, 152);

    static readonly Color path = Color.Rgb(150, 146, 128);
    static readonly Color grass = Color.Rgb(142, 164, 114);
    static readonly Color concrete = Color.Rgb(176, 175, 169);
    static readonly Color panel = Color.Rgb(164, 178, 178);
    public static readonly Color LiningColor = Color.Rgb(170, 166, 156);
    static readonly Color shade = Color.Rgb(158, 158, 154);

    /// <summary>The bed on the land, with its shoulder, a path beside it, and the bank into the ground.</summary>
    public static readonly ProfileEdge[] Land =
    [
        new(Profile.FlatHalfWidth, Profile.BedHeight, ballast),
        new(3, -0.65f, shoulder),
        new(3.8f, -0.7f, path),
        new(5.6f, -3.4f, grass),
    ];

    /// <summary>A concrete deck with a low parapet.</summary>
    public static readonly Profile Bridge = new(3.05f, 3, Profile.GirderHeight,
    [
        new(Profile.FlatHalfWidth, Profile.BedHeight, ballast),
        new(2.3f, -0.4f, shoulder),
        new(ParapetFromTrack, -0.4f, concrete),
        new(ParapetFromTrack, 0.6f, concrete),
        new(3.05f, 0.6f, concrete),
        new(3.05f, -0.9f, concrete),
        new(2.3f, Profile.GirderHeight, shade),
        new(0, Profile.GirderHeight, shade),
    ]);

    /// <summary>The same deck with barriers against the noise, over which a driver can see.</summary>
    public static readonly Profile BridgeWithBarriers = new(3.05f, 3, Profile.GirderHeight,
    [
        .. Bridge.Edges[..4],
        new(ParapetFromTrack, 1.5f, panel),
        Bridge.Edges[4] with { Color = panel },
        .. Bridge.Edges[5..],
    ]);

    /// <summary>The deck of the higher of two near tracks: a low wall stands between them. It has no upper edge either.</summary>
    public static readonly Profile BridgeAboveTrack = new(Bridge.HalfWidth, 3, Profile.GirderHeight, [.. Bridge.Edges[..4], .. Bridge.Edges[5..]]);

    /// <summary>The deck beside what has a wall of its own: a platform, or a higher track.</summary>
    public static readonly Profile BareDeck = new(Bridge.HalfWidth, 3, Profile.GirderHeight,
    [
        .. Bridge.Edges[..3],
        new(2.3f, Profile.GirderHeight, shade),
        new(0, Profile.GirderHeight, shade),
    ]);

    /// <summary>A tunnel through a mountain: its two tracks lie below one vault.</summary>
    public static readonly Profile Bore = new(TunnelWallFromTrack, 3, 7,
    [
        new(Profile.FlatHalfWidth, Profile.BedHeight, SlabColor),
        new(2.2f, -0.3f, concrete),
        new(TunnelWallFromTrack, -0.3f, concrete),
        new(TunnelWallFromTrack, 4.4f, LiningColor),
        new(2.25f, 5.7f, LiningColor),
        new(1.4f, 6.4f, LiningColor),
        new(0, 6.7f, LiningColor),
    ]);

    /// <summary>A tunnel just below a town: a concrete box.</summary>
    public static readonly Profile Box = new(TunnelWallFromTrack, 3, 6.1f,
    [
        new(Profile.FlatHalfWidth, Profile.BedHeight, SlabColor),
        new(2.2f, -0.3f, concrete),
        new(TunnelWallFromTrack, -0.3f, concrete),
        new(TunnelWallFromTrack, 6.1f, LiningColor),
        new(0, 6.1f, LiningColor),
    ]);

    public static Profile Of(in TrackPiece tunnel)
    {
        double east = tunnel.From.pos.x;
        return Array.Exists(TunnelList.Mountains, row => east > row.West && east < row.East) ? Bore : Box;
    }
}
