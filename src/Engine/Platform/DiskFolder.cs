namespace Engine;

/// <summary>The player's files on the disk.</summary>
public sealed class DiskFolder : IDataFolder
{
    const string Previous = ".previous", Unfinished = ".new";

    public DiskFolder(string path) => Path = Directory.CreateDirectory(path).FullName;

    public string Path { get; }

    public bool Exists(string name) => File.Exists(Of(name));

    public byte[]? Read(string name) => ReadFile(Of(name));
    public byte[]? ReadPrevious(string name) => ReadFile(Of(name) + Previous);

    public void Write(string name, ReadOnlySpan<byte> bytes)
    {
        string file = Of(name), unfinished = file + Unfinished;
        using (var stream = new FileStream(unfinished, FileMode.Create, FileAccess.Write, FileShare.None))
        {
            stream.Write(bytes);
            stream.Flush(flushToDisk: true);
        }
        if (File.Exists(file)) File.Replace(unfinished, file, file + Previous);
        else File.Move(unfinished, file);
    }

    public void SetAside(string name)
    {
        string file = Of(name);
        if (!File.Exists(file)) return;
        int number = 1;
        while (File.Exists($"{file}.damaged{number}")) number++;
        File.Move(file, $"{file}.damaged{number}");
    }

    public void Delete(string name)
    {
        File.Delete(Of(name));
        File.Delete(Of(name) + Previous);
    }

    public IReadOnlyList<string> List(string pattern) =>
        [.. Directory.EnumerateFiles(Path, pattern).Select(file => System.IO.Path.GetFileName(file)!).Order(StringComparer.Ordinal)];

    static byte[]? ReadFile(string file)
    {
        try { return File.Exists(file) ? File.ReadAllBytes(file) : null; }
        catch (IOException e)
        {
            EngineConsole.Error($"{System.IO.Path.GetFileName(file)} can't be read.", e);
            return null;
        }
    }

    /// <summary>Only plain names: nothing that comes from a configuration may lead out of the folder.</summary>
    string Of(string name) => name.Length > 0 && name == System.IO.Path.GetFileName(name) && name is not ("." or "..")
        ? System.IO.Path.Combine(Path, name)
        : throw new ArgumentException($"\"{name}\" is no plain file name.");
}
