using Morningline.Railway;
using Stage.Scene;
using Stage.World;

namespace Morningline.Trains;

/// <summary>What tells which run a car belongs to: signs with the train's type, in its colour, and where it goes, and the people aboard.</summary>
public sealed class CarSign : Component
{
    const float TextHeightShare = 0.77f, TextWidthShare = 0.92f;

    /// <summary>Characters that are condensed any further can't be read.</summary>
    const float Narrowest = 0.72f;

    readonly List<Field> fields = [];

    /// <summary>What shows the colour.</summary>
    public Solid Plates { get; set; } = null!;

    /// <summary>Makes the mesh of the plates in a colour.</summary>
    public Func<Color, Mesh> Paint { get; set; } = null!;

    public SceneObject Riders { get; set; } = null!;

    /// <summary>Adds a field for a text, in metres.</summary>
    /// <param name="isType">Whether it is for the type, and not for the destination.</param>
    public void Add(WorldText text, Vector2 size, bool isType) => fields.Add(new(text, size, isType));

    /// <summary>Passengers read the last station that the run serves: a depot behind it is none of theirs.</summary>
    /// <param name="run">None for a car that rests, where nobody is and no sign is lit.</param>
    public void Show(Staff? run)
    {
        bool passengers = run is { type.passenger: true };
        Riders.Active = passengers;
        Plates.Mesh = Paint(run?.type.color ?? Color.Black);
        StopInfo? last = run is null ? null : Array.FindLast(run.stopInfoList, stop => !passengers || stop.station.type != StationType.Signal);
        string destination = last?.station.sign ?? "";
        foreach (Field field in fields)
            field.Write(field.IsType ? run?.type.sign ?? "" : destination);
    }

    readonly record struct Field(WorldText Text, Vector2 Size, bool IsType)
    {
        /// <summary>A character is as wide as it is high. A name that is too long is condensed as far as one can read it, and then written smaller.</summary>
        public void Write(string value)
        {
            float room = Size.X * TextWidthShare / Math.Max(value.Length, 1);
            float width = Math.Clamp(room / (Size.Y * TextHeightShare), Narrowest, 1);
            Text.Value = value;
            Text.Size = MathF.Min(Size.Y * TextHeightShare, room / width);
            Text.Transform.LocalScale = new(width, 1, 1);
        }
    }
}
