namespace Engine;

public enum ConsoleLevel { Info, Warning, Error }

/// <summary>Where log lines leave the program. What the engine itself has to say goes here too.</summary>
public static class EngineConsole
{
    /// <summary>Raised for every line, for the log file and for tests that allow no error.</summary>
    public static event Action<ConsoleLevel, string>? Written;

    public static void Info(string text) => Write(ConsoleLevel.Info, text);
    public static void Warning(string text) => Write(ConsoleLevel.Warning, text);
    public static void Error(string text, Exception? cause = null) => Write(ConsoleLevel.Error, cause is null ? text : $"{text} {cause}");

    public static void Write(ConsoleLevel level, string text)
    {
        try { (level == ConsoleLevel.Error ? Console.Error : Console.Out).WriteLine(text); }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // The terminal was closed, or the disk that takes the lines is full. The game must not end because of that.
        }
        Written?.Invoke(level, text);
    }

    static EngineConsole() => TestReset.Register(() => Written = null);
}
