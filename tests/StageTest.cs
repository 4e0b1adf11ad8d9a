using Stage;
using Stage.Device;
using Xunit.Sdk;
using Xunit.v3;

// One stage, one clock, one thread: tests take turns.
[assembly: Parallelization(Mode = ParallelMode.None)]

namespace Tests;

/// <summary>A test on a bare stage without a window, whose clock runs only while it waits.</summary>
public abstract class StageTest : IDisposable
{
    readonly List<string> log = [];

    protected StageTest()
    {
        Statics.Reset();
        Log.Written += log.Add;
    }

    /// <summary>What was written to the log so far.</summary>
    protected IReadOnlyList<string> Logged => log;

    public virtual void Dispose()
    {
        Log.Written -= log.Add;
        Loop.Reset();
        GC.SuppressFinalize(this);
    }

    protected static void Frames(int count)
    {
        for (int i = 0; i < count; i++)
            Loop.Frame();
    }

    /// <summary>Lets frames pass until a task has ended, and gives its result.</summary>
    protected static T Result<T>(Task<T> task)
    {
        Finish(task);
        return task.Result;
    }

    protected static void Finish(Task task)
    {
        for (int i = 0; i < 10_000 && !task.IsCompleted; i++)
            Loop.Frame();
        Assert.True(task.IsCompleted, "The task has not ended after 10,000 frames.");
        task.GetAwaiter().GetResult();
    }
}
