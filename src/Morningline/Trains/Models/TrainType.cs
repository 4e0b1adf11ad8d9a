using Morningline.Railway;
using Morningline.Zorvel;
using Stage.Scene;

namespace Morningline.Trains;

/// <summary>A service type of the timetable.</summary>
public sealed class TrainType
{
    /// <param name="name">For whoever reads the table; the player sees the text of the key.</param>
    /// <param name="color">"#" and six hexadecimal digits.</param>
    public TrainType(string name, string id, string color, bool passenger)
    {
        this.name = LTextLocalizerCore.Text("train_type_" + id);
        sign = LTextLocalizerCore.Japanese("train_type_" + id);
        this.id = id;
        try
        {
            this.color = Color.Parse(color);
        }
        catch (FormatException fault)
        {
            throw new RowException($"Train type \"{id}\"", nameof(color), fault.Message.TrimEnd('.'));
        }
        this.passenger = passenger;
    }

    public string name { get; }

    /// <summary>The name as trains show it.</summary>
    public string sign { get; }

    public string id { get; }

    public Color color { get; }

    /// <summary>Whether the type carries passengers, so that doors open.</summary>
    public bool passenger { get; }

    public override string ToString() => name;
}
