using Morningline.Zorvel;
using Stage.Scene;

namespace Morningline.Country;

/// <summary>The land beyond the tiles, as far as one sees. It is drawn once for every four kilometres, and finer where it meets the tiles.</summary>
sealed class Horizon
{
    /// <summary>Each part stands in for a tile.</summary>
    const int PartsASide = 4;

    const int SectorSize = PartsASide * Tile.Size;

    /// <summary>How finely each is drawn.</summary>
    const int SectorSquares = 16, PartSquares = 7;

    /// <summary>Counted from the first tile's corner.</summary>
    const int FirstSector = -5, LastSector = 14;

    const double SightMetres = 24000;
    const double PartsVisibleMetres = 3000;

    readonly List<(Sector Whole, Sector[] Parts)> sectors = [];
    readonly Workers workers = new();
    readonly SceneObject root = new("Horizon");
    readonly FarLand land;

    /// <summary>Whether all that one sees of it from here has been drawn.</summary>
    public bool Complete => NextUndrawn(FloatingOrigin.LI.pos) is null && workers.Done;

    public Horizon(Survey survey)
    {
        land = new(survey);
        for (int i = FirstSector; i <= LastSector; i++)
            for (int j = FirstSector; j <= LastSector; j++)
            {
                (double x, double z) = (i * (double)SectorSize + Survey.Origin, j * (double)SectorSize + Survey.Origin);
                Sector[] parts = new Sector[PartsASide * PartsASide];
                for (int part = 0; part < parts.Length; part++)
                    parts[part] = new(x + part / PartsASide * Tile.Size, z + part % PartsASide * Tile.Size, Tile.Size, PartSquares);
                sectors.Add((new(x, z, SectorSize, SectorSquares), parts));
            }
    }

    public void Wait() => workers.Wait();

    /// <summary>Shows what one sees from a place: from deep in a tunnel, nothing.</summary>
    /// <param name="arrives">Whether one hasn't been here a moment ago.</param>
    public void ShowFrom(in ZPoint eye, bool buried, bool arrives)
    {
        root.Active = !buried;
        root.Transform.LocalPosition = (ZPoint.zero - eye).ToVect(false);
        workers.PutUp();
        while (NextUndrawn(eye) is { } next && workers.TakesMore(urgent: true))
            next.Draw(workers, land, root);
        foreach ((Sector whole, Sector[] parts) in sectors)
        {
            double away = whole.Away(eye);
            bool near = away < PartsVisibleMetres && Array.TrueForAll(parts, static part => part.Drawn);
            whole.Show(!near && away < SightMetres, arrives);
            // The tiles themselves are shown as far as their size.
            foreach (Sector part in parts)
                part.Show(near && part.Away(eye) > Tile.Size, arrives);
        }
    }

    /// <summary>The nearest part of the land that one sees and nobody has drawn.</summary>
    Sector? NextUndrawn(in ZPoint eye)
    {
        Sector? next = null;
        double nearest = SightMetres;
        foreach ((Sector whole, Sector[] parts) in sectors)
        {
            Consider(whole, eye);
            if (whole.Away(eye) < PartsVisibleMetres)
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
