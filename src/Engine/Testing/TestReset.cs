namespace Engine;

/// <summary>What lives in static fields would leak from one test into the next: whoever has such a field says here how to empty it.</summary>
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
