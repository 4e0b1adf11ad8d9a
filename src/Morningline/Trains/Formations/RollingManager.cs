using Morningline.Zorvel;
using Stage.Device;

namespace Morningline.Trains;

/// <summary>Lends the railway's train sets to the trains of one scenario.</summary>
public sealed class RollingManager(Formation[] formList)
{
    readonly List<Formation> formList = [.. formList];
    int count;

    /// <summary>A free set of each kind, in the order asked for; null, with a line in the log, when there aren't enough, and then none is lent.</summary>
    public Formation[]? FormList(int[] rids)
    {
        Formation[] lent = new Formation[rids.Length];
        for (int i = 0; i < rids.Length; i++)
        {
            List<Formation> free = formList.FindAll(set => set.rid == rids[i]);
            if (free.Count == 0)
            {
                Log.Error($"No train set with the rolling id {rids[i]} is free.");
                formList.AddRange(lent[..i]);
                return null;
            }
            lent[i] = free.GetAtRandom()!;
            formList.Remove(lent[i]);
        }
        foreach (Formation set in lent)
            set.opeID = count++;
        return lent;
    }
}
