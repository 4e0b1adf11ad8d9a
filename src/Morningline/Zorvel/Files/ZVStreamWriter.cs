using Stage.Device;

namespace Morningline.Zorvel;

/// <summary>Writes a text file under a line with today's date, as soon as it is made.</summary>
public sealed class ZVStreamWriter
{
    public ZVStreamWriter(string file, Action<TextWriter> Write)
    {
        Log.Line($"<color=cyan>Writing {file}</color>");
        // An earlier file stays whole if the items fail.
        StringWriter items = new();
        Write(items);
        if (items.GetStringBuilder().Length == 0)
            items.WriteLine("No Items.");
        ZVDirectory.CreateDirectoryForFile(file);
        File.WriteAllText(file, $"// {DateTime.Now:yyyy-MM-dd HH:mm:ss}{Environment.NewLine}{items}");
    }
}
