using System.Collections.Concurrent;
using System.Globalization;
using Services.Storage.Runtime;

namespace Infrastructure.Firebase;

/// <summary>The outside library for events and crash reports. The game uses the local one unless another is bound before the start-up.</summary>
public interface IFirebaseSdk
{
    /// <summary>Needed once, before anything else.</summary>
    Task<FirebaseDependencyStatusEnum> CheckAndFixDependenciesAsync();

    /// <summary>From now on all errors that nobody has caught are reported too.</summary>
    void ReportUncaughtExceptionsAsFatal();

    void ReportException(Exception exception);

    void EnableCollection();
    void SetUserId(string userId);

    /// <param name="parameters">Each value is a double, a long or a text.</param>
    void LogEvent(string name, IReadOnlyList<KeyValuePair<string, object>> parameters);
}

public enum FirebaseDependencyStatusEnum
{
    Available = 0,
    UnavailableOther = 1,
}

/// <summary>Keeps errors in a file beside the saves, which a player can send to the developers. The cloud backend already keeps the events.</summary>
public sealed class LocalFirebase(IFileIOService files) : IFirebaseSdk
{
    readonly LogFile _crashes = new(files, "crashes.log", keptLines: 1000);
    readonly ConcurrentQueue<string> _uncaught = [];

    public Task<FirebaseDependencyStatusEnum> CheckAndFixDependenciesAsync() => Task.FromResult(FirebaseDependencyStatusEnum.Available);

    /// <summary>The engine catches them and writes them to its console, from whatever thread.</summary>
    public void ReportUncaughtExceptionsAsFatal() => EngineConsole.Written += (level, text) =>
    {
        if (level != ConsoleLevel.Error) return;
        _uncaught.Enqueue(text);
        MainLoop.Post(KeepUncaught);
    };

    /// <summary>The game's end calls it too: on a busy machine the main loop's last turn may be over before it comes to this.</summary>
    internal void KeepUncaught()
    {
        while (_uncaught.TryDequeue(out string? error)) Keep(error);
    }

    public void ReportException(Exception exception) => Keep(exception.ToString());

    public void EnableCollection() { }
    public void SetUserId(string userId) { }
    public void LogEvent(string name, IReadOnlyList<KeyValuePair<string, object>> parameters) { }

    void Keep(string error)
    {
        _crashes.Add($"{DeviceClock.UtcNow.ToString("u", CultureInfo.InvariantCulture)} {ClientConfigUtils.APP_VERSION}");
        foreach (string line in error.Split('\n')) _crashes.Add(line.TrimEnd());
    }
}
