namespace Morningline.Zorvel;

/// <summary>A value that knows whether it was changed when it was last set.</summary>
public struct ZVStatus<T>
{
    T value;

    public T Value
    {
        readonly get => value;
        set
        {
            Changed = !EqualityComparer<T>.Default.Equals(this.value, value);
            this.value = value;
        }
    }

    public bool Changed { get; set; }

    /// <summary>Tells of a change once.</summary>
    public bool ChangedAndOff()
    {
        bool changed = Changed;
        Changed = false;
        return changed;
    }
}
