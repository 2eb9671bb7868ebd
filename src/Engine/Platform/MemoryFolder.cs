using System.IO.Enumeration;

namespace Engine;

public sealed class MemoryFolder : IDataFolder
{
    readonly Dictionary<string, byte[]> _files = [], _previous = [];
    readonly Dictionary<string, MemoryFolder> _folders = [];
    int _setAside;

    public string Path => "(memory)";
    public bool IsInstant => true;

    public bool Exists(string name)
    {
        lock (_files) return _files.ContainsKey(name);
    }

    public byte[]? Read(string name)
    {
        lock (_files) return _files.GetValueOrDefault(name)?.ToArray();
    }

    public byte[]? ReadPrevious(string name)
    {
        lock (_files) return _previous.GetValueOrDefault(name)?.ToArray();
    }

    public void Write(string name, ReadOnlySpan<byte> bytes)
    {
        lock (_files)
        {
            if (_files.TryGetValue(name, out byte[]? old)) _previous[name] = old;
            _files[name] = bytes.ToArray();
        }
    }

    public void SetAside(string name)
    {
        lock (_files)
        {
            if (_files.Remove(name, out byte[]? damaged)) _files[$"{name}.damaged{++_setAside}"] = damaged;
            if (_previous.Remove(name, out byte[]? before)) _files[name] = before;
        }
    }

    public void Delete(string name)
    {
        lock (_files)
        {
            _files.Remove(name);
            _previous.Remove(name);
        }
    }

    public IReadOnlyList<string> List(string pattern)
    {
        lock (_files) return [.. _files.Keys.Where(name => FileSystemName.MatchesSimpleExpression(pattern, name)).Order(StringComparer.Ordinal)];
    }

    public IDataFolder Folder(string name)
    {
        lock (_files)
        {
            if (!_folders.TryGetValue(name, out var folder)) _folders[name] = folder = new();
            return folder;
        }
    }
}
