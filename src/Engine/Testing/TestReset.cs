namespace Engine;

/// <summary>Static fields would carry their values from one test into the next, so their classes register here how to reset them.</summary>
public static class TestReset
{
    static readonly List<Action> Resets = [];

    public static void Register(Action reset)
    {
        lock (Resets) Resets.Add(reset);
    }

    internal static void Run()
    {
        Action[] resets;
        lock (Resets) resets = [.. Resets];
        foreach (var reset in resets) reset();
    }
}
