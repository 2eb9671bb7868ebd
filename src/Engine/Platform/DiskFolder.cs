namespace Engine;

/// <summary>The player's files on the disk.</summary>
public sealed class DiskFolder : IDataFolder
{
    const string Previous = ".previous", Unfinished = ".new";

    public DiskFolder(string path) => Path = Directory.CreateDirectory(path).FullName;

    public string Path { get; }
    public bool IsInstant => false;

    /// <summary>
    /// Takes a folder for this process until it ends, or until the result is disposed of; null when another process has it.
    /// Two copies of the game would overwrite each other's files. A folder that can't be written to is an error.
    /// </summary>
    public static IDisposable? TryHold(string path)
    {
        Directory.CreateDirectory(path);
        try { return new FileStream(System.IO.Path.Combine(path, "lock"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None); }
        catch (IOException e) when (IsTaken(e)) { return null; }
    }

    /// <summary>The system's own number for "another process has it"; the framework has no exception of its own for it.</summary>
    static bool IsTaken(IOException error) =>
        (error.HResult & 0xFFFF) == (OperatingSystem.IsWindows() ? 32 : OperatingSystem.IsMacOS() ? 35 : 11);

    public bool Exists(string name) => File.Exists(Find(name));

    public byte[]? Read(string name)
    {
        while (Exists(name))
            try { return File.ReadAllBytes(Of(name)); }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException)
            {
                // Left where it is, the next write would replace it.
                EngineConsole.Error($"{name} can't be read and is set aside.", e);
                SetAside(name);
            }
        return null;
    }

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
        Find(name);
    }

    public void Delete(string name)
    {
        File.Delete(Of(name) + Previous);
        File.Delete(Of(name));
    }

    public IReadOnlyList<string> List(string pattern) =>
        [.. Directory.EnumerateFiles(Path, pattern).Select(file => System.IO.Path.GetFileName(file)!).Order(StringComparer.Ordinal)];

    public IDataFolder Folder(string name) => new DiskFolder(Of(name));

    /// <summary>The file's path. Where the file itself is gone, the copy before it has taken its place.</summary>
    string Find(string name)
    {
        string file = Of(name);
        if (!File.Exists(file) && File.Exists(file + Previous)) File.Move(file + Previous, file);
        return file;
    }

    /// <summary>Only plain names: nothing that comes from a configuration may lead out of the folder.</summary>
    string Of(string name) => name.Length > 0 && name == System.IO.Path.GetFileName(name) && name is not ("." or "..")
        ? System.IO.Path.Combine(Path, name)
        : throw new ArgumentException($"\"{name}\" is no plain file name.");
}
