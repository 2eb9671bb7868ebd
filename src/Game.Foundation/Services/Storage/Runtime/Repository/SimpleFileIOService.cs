using System.Diagnostics.CodeAnalysis;

namespace Services.Storage.Runtime.Repository;

public sealed class SimpleFileIOService : IFileIOService
{
    const float LongestWait = 30, PauseBetweenTries = 0.25f;

    readonly IDataFolder _folder;
    readonly ILogsService _logsService;
    readonly FileWriter _writer;

    public SimpleFileIOService(IDataFolder folder, ILogsService logsService)
    {
        ArgumentNullException.ThrowIfNull(logsService);
        (_folder, _logsService, _writer) = (folder, logsService, new(folder, logsService));
    }

    public void Save(string filePath, byte[] data)
    {
        if (data is null) throw new ArgumentNullException(nameof(data), "Data cannot be null");
        try
        {
            Write(filePath, data);
            _logsService.Info($"File saved successfully: {filePath}");
        }
        catch (Exception e)
        {
            _logsService.Exception($"Failed to save file: {filePath}", e);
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
        catch (Exception e)
        {
            _logsService.Exception($"Failed to save file: {filePath}", e);
            throw;
        }
    }

    public void SaveSoon(string filePath, Func<byte[]> data) => _writer.Write(filePath, data);
    public bool Flush() => _writer.Flush();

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
            _writer.Flush();
            data = _folder.Read(filePath);
        }
        catch (Exception e)
        {
            _logsService.Exception($"Failed to load file: {filePath}", e);
            throw;
        }
        _logsService.Info(data is null ? $"File not found: {filePath}" : $"File loaded successfully: {filePath}");
        return data is not null;
    }

    public byte[]? LoadPrevious(string filePath) => _folder.ReadPrevious(filePath);

    public void SetAside(string filePath) => _writer.Instead(filePath, () => _folder.SetAside(filePath));

    public void Delete(string filePath)
    {
        try
        {
            _writer.Instead(filePath, () =>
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
        catch (Exception e)
        {
            _logsService.Exception($"Failed to delete file: {filePath}", e);
            throw;
        }
    }

    bool IsReadable(string name, bool isLastTry)
    {
        try { _folder.Read(name); }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            if (!isLastTry) return false;
            // A broken disk. What another program still holds can't be set aside, and the game doesn't start without it.
            SetAside(name);
            _logsService.Exception($"{name} can't be read and is set aside.", e);
        }
        return true;
    }

    void Write(string filePath, byte[] data) => _writer.Instead(filePath, () => _folder.Write(filePath, data));
}
