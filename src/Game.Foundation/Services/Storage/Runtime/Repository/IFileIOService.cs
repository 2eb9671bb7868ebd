using System.Diagnostics.CodeAnalysis;

namespace Services.Storage.Runtime.Repository;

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

    /// <summary>Returns when all that was asked for lies on the disk; false when some of it could not be written.</summary>
    bool Flush();

    /// <summary>Before the first load: waits while another program (a backup, a virus scanner) holds one of the files. Throws when that doesn't end.</summary>
    Task WaitUntilReadableAsync();

    /// <summary>False when there is no such file. Throws when it can't be read: taken for missing, it would be written over.</summary>
    bool TryLoad(string filePath, [NotNullWhen(true)] out byte[]? data);

    /// <summary>What the file held before its last write, or null.</summary>
    byte[]? LoadPrevious(string filePath);

    /// <summary>Puts a damaged file out of the way. The next load finds the copy before it.</summary>
    void SetAside(string filePath);

    void Delete(string filePath);
}
