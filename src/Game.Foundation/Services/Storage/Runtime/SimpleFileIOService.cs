using System.Diagnostics.CodeAnalysis;

namespace Services.Storage.Runtime;

/// <summary>Whole files in the game's data folder, by name.</summary>
public interface IFileIOService
{
    /// <summary>Writes now; throws when that fails.</summary>
    void Save(string filePath, byte[] data);

    Task SaveAsync(string filePath, byte[] data);

    /// <summary>
    /// Writes without keeping the caller waiting. Of several contents for one file only the newest is written. A failed write is logged and tried again.
    /// </summary>
    /// <param name="filePath">The file's name.</param>
    /// <param name="data">Makes the bytes, on another thread.</param>
    void SaveSoon(string filePath, Func<byte[]> data);

    /// <summary>
    /// As <see cref="SaveSoon"/>, for what the player's progress doesn't need: a log, a second copy. When that can't be written, nothing else waits
    /// for it, and neither <see cref="CanWrite"/> nor <see cref="Flush"/> says so.
    /// </summary>
    void SaveExtraSoon(string filePath, Func<byte[]> data);

    /// <summary>False after two failures in a row, until everything could be written again.</summary>
    bool CanWrite { get; }

    event Action? CanWriteChanged;

    /// <summary>Returns when all that was asked for lies on the disk; false when some of it could not be written.</summary>
    bool Flush();

    /// <summary>Before the first load: waits while another program (a backup, a virus scanner) holds one of the files. Throws when that doesn't end.</summary>
    Task WaitUntilReadableAsync();

    /// <summary>False when there is no such file. Throws when it can't be read: if it were taken for missing, it would be overwritten.</summary>
    bool TryLoad(string filePath, [NotNullWhen(true)] out byte[]? data);

    /// <summary>What the file held before its last write, or null.</summary>
    byte[]? LoadPrevious(string filePath);

    /// <summary>Moves a damaged file out of the way. The next load finds the previous copy.</summary>
    void SetAside(string filePath);

    void Delete(string filePath);
}

public sealed class SimpleFileIOService : IFileIOService
{
    const float LongestWait = 30, PauseBetweenTries = 0.25f;

    readonly IDataFolder _folder;
    readonly ILogsService _logsService;
    readonly FileWriter _writer, _extraWriter;

    public SimpleFileIOService(IDataFolder folder, ILogsService logsService)
    {
        ArgumentNullException.ThrowIfNull(logsService);
        (_folder, _logsService) = (folder, logsService);
        (_writer, _extraWriter) = (new(folder, logsService), new(folder, logsService));
    }

    public bool CanWrite => _writer.CanWrite;
    public event Action? CanWriteChanged { add => _writer.CanWriteChanged += value; remove => _writer.CanWriteChanged -= value; }

    public void Save(string filePath, byte[] data)
    {
        if (data is null) throw new ArgumentNullException(nameof(data), "Data cannot be null");
        try
        {
            Write(filePath, data);
            _logsService.Info($"File saved successfully: {filePath}");
        }
        catch (Exception error)
        {
            _logsService.Exception($"Failed to save file: {filePath}", error);
            throw;
        }
    }

    public async Task SaveAsync(string filePath, byte[] data)
    {
        if (data is null) throw new ArgumentNullException(nameof(data), "Data cannot be null");
        try
        {
            await Task.Run(() => Write(filePath, data));
            _logsService.Info($"File saved successfully: {filePath}");
        }
        catch (Exception error)
        {
            _logsService.Exception($"Failed to save file: {filePath}", error);
            throw;
        }
    }

    public void SaveSoon(string filePath, Func<byte[]> data) => _writer.Write(filePath, data);
    public void SaveExtraSoon(string filePath, Func<byte[]> data) => _extraWriter.Write(filePath, data);

    public bool Flush()
    {
        bool isSaved = _writer.Flush();
        _extraWriter.Flush();
        return isSaved;
    }

    public async Task WaitUntilReadableAsync()
    {
        double end = EngineTime.RealNow + LongestWait;
        foreach (string name in (string[])[.. _folder.List("*.dat"), .. _folder.List("*.json"), .. _folder.List("*.txt")])
            while (!IsReadable(name, isLastTry: EngineTime.RealNow > end)) await MainLoop.Seconds(PauseBetweenTries);
    }

    public bool TryLoad(string filePath, [NotNullWhen(true)] out byte[]? data)
    {
        try
        {
            _writer.Flush(filePath);
            _extraWriter.Flush(filePath);
            data = _folder.Read(filePath);
        }
        catch (Exception error)
        {
            _logsService.Exception($"Failed to load file: {filePath}", error);
            throw;
        }
        _logsService.Info(data is null ? $"File not found: {filePath}" : $"File loaded successfully: {filePath}");
        return data is not null;
    }

    public byte[]? LoadPrevious(string filePath) => _folder.ReadPrevious(filePath);

    public void SetAside(string filePath) => Instead(filePath, () => _folder.SetAside(filePath));

    public void Delete(string filePath)
    {
        try
        {
            Instead(filePath, () =>
            {
                if (!_folder.Exists(filePath))
                {
                    _logsService.Warning($"File not found: {filePath}");
                    return;
                }
                _folder.Delete(filePath);
                _logsService.Info($"File deleted successfully: {filePath}");
            });
        }
        catch (Exception error)
        {
            _logsService.Exception($"Failed to delete file: {filePath}", error);
            throw;
        }
    }

    bool IsReadable(string name, bool isLastTry)
    {
        try { _folder.Read(name); }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // On Windows a program that holds the file can look like a missing right. Elsewhere waiting doesn't help.
            if (!isLastTry && (error is IOException || OperatingSystem.IsWindows())) return false;
            // The player has no right to read it, but it may be whole. Without the save a new game would begin; settings and notes can be missed.
            if (error is UnauthorizedAccessException && !name.EndsWith(".txt", StringComparison.OrdinalIgnoreCase)) throw;
            // The disk is damaged. If another program still holds the file, the next line throws, and the game doesn't start without it.
            SetAside(name);
            _logsService.Exception($"{name} can't be read and is set aside.", error);
        }
        return true;
    }

    void Write(string filePath, byte[] data) => Instead(filePath, () => _folder.Write(filePath, data));

    void Instead(string filePath, Action action) => _extraWriter.Instead(filePath, () => _writer.Instead(filePath, action));
}
