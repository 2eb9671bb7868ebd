namespace Services.Storage.Runtime;

/// <summary>
/// Writes files one after the other on a worker, so that no frame waits for the disk. After a failure it leaves the disk alone for a while,
/// longer each time; what could not be written stays waiting.
/// </summary>
sealed class FileWriter(IDataFolder folder, ILogsService logsService)
{
    const double FirstPause = 1, LongestPause = 60;

    /// <summary>A single failure doesn't count yet: a virus scanner may have held the file for a moment.</summary>
    const int TellingFailures = 2;

    readonly object _gate = new();
    Dictionary<string, Func<byte[]>> _waiting = [];
    bool _isWorking;
    int _failures;
    double _lastTry;

    /// <summary>Raised on the main thread.</summary>
    public event Action? CanWriteChanged;

    public bool CanWrite
    {
        get
        {
            lock (_gate) return _failures < TellingFailures;
        }
    }

    public void Write(string name, Func<byte[]> data)
    {
        lock (_gate)
        {
            _waiting[name] = data;
            if (_isWorking || EngineTime.RealNow < _lastTry + Pause) return;
            Begin();
        }
        if (folder.IsInstant) Work();
        else
        {
            // On a thread of its own: a slow disk would occupy one of the shared threads, which the loading needs. It reports its own errors.
            try { _ = Task.Factory.StartNew(Work, CancellationToken.None, TaskCreationOptions.LongRunning, TaskScheduler.Default); }
            catch (TaskSchedulerException)
            {
                // The system has no thread left for now.
                Work();
            }
        }
    }

    /// <summary>Writes all that waits before it returns, whatever failed before.</summary>
    public bool Flush()
    {
        lock (_gate)
        {
            WaitForWorker();
            if (_waiting.Count == 0) return true;
            Begin();
        }
        Work();
        lock (_gate) return _waiting.Count == 0;
    }

    /// <summary>Writes this file, if it is still waiting, before it is read. Other files that can't be written don't matter here.</summary>
    public void Flush(string name)
    {
        lock (_gate)
        {
            WaitForWorker();
            if (!_waiting.ContainsKey(name)) return;
        }
        Flush();
    }

    /// <summary>Runs the action while nothing is being written, and then drops what was still to be written to this file.</summary>
    public void Instead(string name, Action action)
    {
        lock (_gate)
        {
            WaitForWorker();
            action();
            _waiting.Remove(name);
        }
    }

    double Pause => _failures == 0 ? 0 : Math.Min(LongestPause, FirstPause * Math.Pow(2, _failures - 1));

    void WaitForWorker()
    {
        while (_isWorking) Monitor.Wait(_gate);
    }

    void Begin() => (_isWorking, _lastTry) = (true, EngineTime.RealNow);

    void Work()
    {
        while (Take() is { } files)
        {
            List<(string Name, Func<byte[]> Data, Exception Error)> failed = [];
            foreach (var (name, data) in files)
                try { folder.Write(name, data()); }
                catch (Exception error) { failed.Add((name, data, error)); }
            if (!End(failed)) return;
        }
    }

    /// <summary>What waits, or null when the work is done.</summary>
    Dictionary<string, Func<byte[]>>? Take()
    {
        lock (_gate)
        {
            if (_waiting.Count > 0)
            {
                var files = _waiting;
                _waiting = [];
                return files;
            }
            _isWorking = false;
            Monitor.PulseAll(_gate);
            return null;
        }
    }

    /// <summary>False when something failed, and the worker has to stop.</summary>
    bool End(List<(string Name, Func<byte[]> Data, Exception Error)> failed)
    {
        lock (_gate)
        {
            bool couldWrite = CanWrite;
            _failures = failed.Count == 0 ? 0 : _failures + 1;
            if (couldWrite != CanWrite) MainLoop.Post(() => CanWriteChanged?.Invoke());
            if (failed.Count == 0) return true;
            foreach (var (name, data, _) in failed) _waiting.TryAdd(name, data);
            _isWorking = false;
            Monitor.PulseAll(_gate);
        }
        foreach (var (name, _, error) in failed)
            MainLoop.Post(() => logsService.Exception($"Failed to save file: {name}. It will be tried again.", error));
        return false;
    }
}
