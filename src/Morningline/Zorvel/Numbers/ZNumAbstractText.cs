/*
 * Turns a value into texts through a format that the derived class makes at Start; a value set
 * before that is kept and shown then.
 */
namespace Morningline.Zorvel;

/// <summary>Shows a value through a format of its own.</summary>
public abstract class ZNumAbstractText<F, V> : ZNumText where F : ZVNumFormat<V>
{
    F? format;
    V value = default!;

    public V Value
    {
        get => value;
        set
        {
            this.value = value;
            if (format is not null)
                UpdateValue(format);
        }
    }

    protected abstract F Format();

    protected override void Start()
    {
        format = Format();
        UpdateValue(format);
    }

    void UpdateValue(F format)
    {
        format.NumberStr(value);
        signPart?.Value = format.sign;
        kiloPart?.Value = format.kilo;
        integralPart?.Value = format.integral;
        point?.Value = format.point;
        decimalPart?.Value = format.dec;
        // Where the layout has no such text, the right side isn't evaluated, which spares the
        // join.
        whole?.Value = format.Text;
    }
}
