using Engine;

namespace Game.Tests.Services.Storage;

/// <summary>Takes nothing while it is full.</summary>
sealed class FullDisk : IDataFolder
{
    readonly MemoryFolder _memory = new();

    public bool IsFull { get; set; }

    /// <summary>The name of a file that it never takes.</summary>
    public string? Refused { get; init; }

    /// <summary>What reading a file throws.</summary>
    public Exception? ReadError { get; set; }

    public int Tries { get; private set; }
    public string Path => _memory.Path;
    public bool IsInstant => true;

    public void Write(string name, ReadOnlySpan<byte> bytes)
    {
        Tries++;
        if (IsFull || name == Refused) throw new IOException("No space left on device");
        _memory.Write(name, bytes);
    }

    public bool Exists(string name) => _memory.Exists(name);
    public byte[]? Read(string name) => ReadError is null ? _memory.Read(name) : throw ReadError;
    public byte[]? ReadPrevious(string name) => _memory.ReadPrevious(name);
    public void SetAside(string name) => _memory.SetAside(name);
    public void Delete(string name) => _memory.Delete(name);
    public IReadOnlyList<string> List(string pattern) => _memory.List(pattern);
    public IDataFolder Folder(string name) => _memory.Folder(name);
}
