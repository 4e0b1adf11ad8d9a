namespace Morningline.Railway;

/// <summary>The aspect that a circuit shows when the clear block ends at the owner of the table.</summary>
public readonly record struct AspInfo(Circuit circuit, SigState state);

/// <summary>One aspect table of a circuit for one direction; NT serves both.</summary>
public readonly record struct AspInfoList(LineDir dir, AspInfo[] aspInfo)
{
    /// <summary>The aspect for a circuit; the one before it stands when the table doesn't name the circuit.</summary>
    public SigState For(Circuit circuit, SigState before)
    {
        for (int i = aspInfo.Length - 1; i >= 0; i--)
            if (aspInfo[i].circuit == circuit)
                return aspInfo[i].state;
        return before;
    }
}
