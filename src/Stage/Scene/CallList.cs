using Stage.Device;

namespace Stage.Scene;

/// <summary>The components that one phase of the loop calls, in the order in which they joined.</summary>
sealed class CallList(Phases phase, Action<Component> call)
{
    readonly List<Component> members = [];

    public void Join(Component member)
    {
        if ((member.ListedIn & phase) != 0)
            return;
        member.ListedIn |= phase;
        members.Add(member);
    }

    /// <summary>Calls every running member and drops those that have stopped; who joins meanwhile waits for the next time.</summary>
    public void CallAll()
    {
        int end = members.Count;
        int kept = 0;
        for (int i = 0; i < end; i++)
        {
            Component member = members[i];
            if (!member.Running)
            {
                member.ListedIn &= ~phase;
                continue;
            }
            if (kept != i)
                members[kept] = member;
            kept++;
            Guard.Run(member, call);
        }
        members.RemoveRange(kept, end - kept);
    }

    public void Clear() => members.Clear();
}
