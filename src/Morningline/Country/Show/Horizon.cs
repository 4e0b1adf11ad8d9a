using Morningline.Zorvel;
using Stage.Scene;

namespace Morningline.Country;

/// <summary>The land beyond the tiles, as far as one sees. It is drawn once for every four kilometres, and finer where it meets the tiles.</summary>
sealed class Horizon
{
    const int Size = 4 * Tile.Size;

    /// <summary>How finely a sector is drawn as a whole, and how finely the part is that stands in for a tile.</summary>
    const int Squares = 16;
    const int PartSquares = 7;

    /// <summary>The sectors from the first to the last, counted from the first tile's corner.</summary>
    const int First = -5;
    const int Last = 14;

    /// <summary>How far one sees, and how near a sector is drawn in parts, in metres.</summary>
    const double Sight = 24000;
    const double Near = 3000;

    readonly List<(Sector Whole, Sector[] Parts)> sectors = [];
    readonly Workers workers = new();
    readonly SceneObject root = new("Horizon");
    readonly FarLand land;

    /// <summary>Whether all that one sees of it from here has been drawn.</summary>
    public bool Complete => Next(FloatingOrigin.LI.pos) is null && workers.Done;

    public Horizon(Survey survey)
    {
        land = new(survey);
        for (int i = First; i <= Last; i++)
            for (int j = First; j <= Last; j++)
            {
                (double x, double z) = (i * (double)Size + Survey.Origin, j * (double)Size + Survey.Origin);
                Sector[] parts = new Sector[Size / Tile.Size * (Size / Tile.Size)];
                for (int part = 0; part < parts.Length; part++)
                    parts[part] = new(x + part / 4 * Tile.Size, z + part % 4 * Tile.Size, Tile.Size, PartSquares);
                sectors.Add((new(x, z, Size, Squares), parts));
            }
    }

    public void Wait() => workers.Wait();

    /// <summary>Shows what one sees from a place: from deep in a tunnel, nothing.</summary>
    /// <param name="arrives">Whether one hasn't been here a moment ago.</param>
    public void Look(in ZPoint eye, bool buried, bool arrives)
    {
        root.Active = !buried;
        root.Transform.LocalPosition = (ZPoint.zero - eye).ToVect(false);
        workers.PutUp();
        while (Next(eye) is { } next && workers.Free(urgent: true))
            next.Draw(workers, land, root);
        foreach ((Sector whole, Sector[] parts) in sectors)
        {
            double away = whole.Away(eye);
            bool near = away < Near && Array.TrueForAll(parts, static part => part.Drawn);
            whole.Show(!near && away < Sight, arrives);
            // The tiles themselves are shown as far as their size.
            foreach (Sector part in parts)
                part.Show(near && part.Away(eye) > Tile.Size, arrives);
        }
    }

    /// <summary>The nearest part of the land that one sees and nobody has drawn.</summary>
    Sector? Next(in ZPoint eye)
    {
        Sector? next = null;
        double nearest = Sight;
        foreach ((Sector whole, Sector[] parts) in sectors)
        {
            Consider(whole, eye);
            if (whole.Away(eye) < Near)
                foreach (Sector part in parts)
                    Consider(part, eye);
        }
        return next;

        void Consider(Sector sector, in ZPoint eye)
        {
            if (!sector.Begun && sector.Away(eye) is var away && away < nearest)
                (next, nearest) = (sector, away);
        }
    }
}
