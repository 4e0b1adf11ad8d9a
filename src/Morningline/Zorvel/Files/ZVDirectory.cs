namespace Morningline.Zorvel;

/// <summary>Makes room for files.</summary>
public static class ZVDirectory
{
    public static void CreateDirectoryForFile(string filePath)
    {
        if (Path.GetDirectoryName(filePath) is { Length: > 0 } folder)
            Directory.CreateDirectory(folder);
    }
}
