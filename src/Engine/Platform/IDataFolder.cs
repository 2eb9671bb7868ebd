namespace Engine;

/// <summary>
/// The player's files, by plain names such as "local_profile.dat". A write is done completely or not at all; the copy before it is kept.
/// </summary>
public interface IDataFolder
{
    /// <summary>Where it is, for people who look for their files.</summary>
    string Path { get; }

    bool Exists(string name);

    /// <summary>Writing is so quick that it needs no worker thread.</summary>
    bool IsInstant { get; }

    /// <summary>The file's bytes, or null when there is none. Throws when there is one that can't be read now.</summary>
    byte[]? Read(string name);

    /// <summary>The bytes before the last write, or null.</summary>
    byte[]? ReadPrevious(string name);

    /// <summary>Writes to a second file, flushes it to the disk, then replaces the old file in one step. Any thread may call this.</summary>
    void Write(string name, ReadOnlySpan<byte> bytes);

    /// <summary>
    /// Renames a damaged file so that nothing overwrites it. The copy before it takes its place. Throws when another program has the file open.
    /// </summary>
    void SetAside(string name);

    void Delete(string name);
    IReadOnlyList<string> List(string pattern);

    /// <summary>A folder inside this one, made if it is not there.</summary>
    IDataFolder Folder(string name);
}
