namespace Engine;

/// <summary>
/// The player's files, by plain names such as "local_profile.dat". A write is whole or not there at all; the copy before it is kept.
/// </summary>
public interface IDataFolder
{
    /// <summary>Where it is, for people who look for their files.</summary>
    string Path { get; }

    bool Exists(string name);

    /// <summary>Writing takes no time that would be worth a thread.</summary>
    bool IsInstant { get; }

    /// <summary>The file's bytes, or null when there is none. Throws when there is one that can't be read now.</summary>
    byte[]? Read(string name);

    /// <summary>The bytes before the last write, or null.</summary>
    byte[]? ReadPrevious(string name);

    /// <summary>Writes beside, flushes to the disk, then puts in place in one step. Any thread may call it.</summary>
    void Write(string name, ReadOnlySpan<byte> bytes);

    /// <summary>
    /// Puts a damaged file out of the way, under a name that nothing overwrites. The copy before it takes its place. Throws when somebody else has it.
    /// </summary>
    void SetAside(string name);

    void Delete(string name);
    IReadOnlyList<string> List(string pattern);

    /// <summary>A folder inside this one, made if it is not there.</summary>
    IDataFolder Folder(string name);
}
