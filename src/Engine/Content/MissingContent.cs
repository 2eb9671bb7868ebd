namespace Engine;

/// <summary>Pictures, sounds, texts and templates that were asked for by name and don't exist. Tests that play the game fail on them.</summary>
public static class MissingContent
{
    static readonly HashSet<string> Noted = [];

    static MissingContent() => TestReset.Register(Noted.Clear);

    public static IReadOnlyCollection<string> All => Noted;

    /// <summary>True the first time, so that each is reported only once.</summary>
    public static bool Note(string kind, string name) => Noted.Add(Line(kind, name));

    public static void Report(string kind, string name)
    {
        if (Note(kind, name)) EngineConsole.Warning(Line(kind, name));
    }

    static string Line(string kind, string name) => $"There is no {kind} \"{name}\".";
}
