using System.Diagnostics.CodeAnalysis;

namespace Services.Storage.Runtime.Repository;

public sealed class SimpleFileIOService : IFileIOService
{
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

    public bool TryLoad(string filePath, [NotNullWhen(true)] out byte[]? data)
    {
        data = null;
        try
        {
            _writer.Flush();
            data = _folder.Read(filePath);
            if (data is null) _logsService.Info($"File not found: {filePath}");
            else _logsService.Info($"File loaded successfully: {filePath}");
        }
        catch (Exception e)
        {
            _logsService.Exception($"Failed to load file: {filePath}", e);
        }
        return data is not null;
    }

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

    void Write(string filePath, byte[] data) => _writer.Instead(filePath, () => _folder.Write(filePath, data));
}
