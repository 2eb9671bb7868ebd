namespace Engine;

/// <summary>The player's files on the disk.</summary>
public sealed class DiskFolder : IDataFolder
{
    const string Previous = ".previous", Unfinished = ".new";

    /// <summary>Creates the folder if it is missing. If that fails, the folder reads as empty, and each write throws the reason.</summary>
    public DiskFolder(string path)
    {
        Path = System.IO.Path.GetFullPath(path);
        try { Directory.CreateDirectory(Path); }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { }
    }

    public string Path { get; }
    public bool IsInstant => false;

    /// <summary>
    /// Takes a folder for this process until it ends, or until the result is disposed of; null when another process has it.
    /// Two copies of the game would overwrite each other's files. Throws when the folder's lock can't be opened.
    /// </summary>
    public static IDisposable? TryHold(string path)
    {
        Directory.CreateDirectory(path);
        string file = System.IO.Path.Combine(path, "lock");
        FileStream Open(FileAccess access) => new(file, FileMode.OpenOrCreate, access, FileShare.None);
        try
        {
            try { return Open(FileAccess.ReadWrite); }
            catch (UnauthorizedAccessException) when (File.Exists(file))
            {
                // It came with a copied save, read-only or as another user's. Reading it is enough, if other files can be written.
                File.Create(file + Unfinished, 1, FileOptions.DeleteOnClose).Dispose();
                return Open(FileAccess.Read);
            }
        }
        catch (IOException error) when (IsTaken(error)) { return null; }
    }

    /// <summary>The system's own numbers for "another process has it"; the framework has no exception of its own for it.</summary>
    static bool IsTaken(IOException error) =>
        OperatingSystem.IsWindows() ? (error.HResult & 0xFFFF) is 32 or 33 : (error.HResult & 0xFFFF) == (OperatingSystem.IsMacOS() ? 35 : 11);

    public bool Exists(string name) => Patiently(() => File.Exists(Find(name)));

    public byte[]? Read(string name) => Patiently(() =>
    {
        // Outside the try: an error of the search doesn't mean that the file is missing.
        string file = Find(name);
        try { return File.ReadAllBytes(file); }
        catch (Exception error) when (error is FileNotFoundException or DirectoryNotFoundException) { return null; }
    });

    public byte[]? ReadPrevious(string name) => Read(name + Previous);

    public void Write(string name, ReadOnlySpan<byte> bytes)
    {
        string file = Of(name), unfinished = file + Unfinished;
        // Somebody may have removed it while the game runs.
        Directory.CreateDirectory(Path);
        // On Linux and macOS the flush doesn't report a disk that fails. Written through, the write itself does.
        using (var stream = new FileStream(unfinished, FileMode.Create, FileAccess.Write, FileShare.None, bufferSize: 0, FileOptions.WriteThrough))
        {
            stream.Write(bytes);
            stream.Flush(flushToDisk: true);
        }
        Patiently(() =>
        {
            // Windows doesn't replace read-only files, and a copied save may consist of them.
            if (OperatingSystem.IsWindows())
                foreach (string old in (string[])[file, file + Previous])
                    if (File.Exists(old)) File.SetAttributes(old, FileAttributes.Normal);
            // Windows gives the new file the rights of the old one. On some networks players may write files, but not change rights: then it would refuse.
            if (File.Exists(file)) File.Replace(unfinished, file, file + Previous, ignoreMetadataErrors: true);
            else File.Move(unfinished, file);
            return true;
        });
    }

    public void SetAside(string name)
    {
        string file = Of(name);
        if (!File.Exists(file)) return;
        ThrowIfTaken(file);
        int number = 1;
        while (File.Exists($"{file}.damaged{number}")) number++;
        File.Move(file, $"{file}.damaged{number}");
        Patiently(() => Find(name));
    }

    public void Delete(string name)
    {
        File.Delete(Of(name) + Previous);
        File.Delete(Of(name));
    }

    public IReadOnlyList<string> List(string pattern) => Patiently<IReadOnlyList<string>>(() => !Directory.Exists(Path) ? []
        : [.. Directory.EnumerateFiles(Path, pattern).Select(file => System.IO.Path.GetFileName(file)!).Order(StringComparer.Ordinal)]);

    public IDataFolder Folder(string name) => new DiskFolder(Of(name));

    /// <summary>Virus scanners and backups hold a file for a moment, mostly one that has just been written.</summary>
    static T Patiently<T>(Func<T> action)
    {
        for (int tries = 1; ; tries++)
            try { return action(); }
            catch (Exception error) when (tries < 10 && error is (IOException or UnauthorizedAccessException))
            {
#pragma warning disable RS0030 // This can't wait for a frame: the game may be ending, or the caller needs its save now.
                Thread.Sleep(20);
#pragma warning restore RS0030
            }
    }

    /// <summary>Not every system prevents moving a file that another program has open.</summary>
    static void ThrowIfTaken(string file)
    {
        try { File.OpenRead(file).Dispose(); }
        catch (UnauthorizedAccessException) { }
        catch (IOException error) when (!IsTaken(error)) { }
    }

    /// <summary>The file's path. If the file is missing, the copy before it is put in its place.</summary>
    string Find(string name)
    {
        string file = Of(name);
        if (!IsThere(file) && IsThere(file + Previous)) File.Move(file + Previous, file);
        return file;
    }

    /// <summary>Throws when the system can't tell. File.Exists would return false, and the copy before would replace a good file.</summary>
    static bool IsThere(string file)
    {
        try
        {
            File.GetAttributes(file);
            return true;
        }
        catch (Exception error) when (error is FileNotFoundException or DirectoryNotFoundException) { return false; }
    }

    /// <summary>Only plain names: nothing that comes from a configuration may lead out of the folder.</summary>
    string Of(string name) => name.Length > 0 && name == System.IO.Path.GetFileName(name) && name is not ("." or "..")
        ? System.IO.Path.Combine(Path, name)
        : throw new ArgumentException($"\"{name}\" is no plain file name.");
}
