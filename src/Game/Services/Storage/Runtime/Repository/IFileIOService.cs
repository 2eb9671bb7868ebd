using System.Diagnostics.CodeAnalysis;

namespace Services.Storage.Runtime.Repository;

/// <summary>Whole files in the game's data folder, by name.</summary>
public interface IFileIOService
{
    void Save(string filePath, byte[] data);
    Task SaveAsync(string filePath, byte[] data);
    bool TryLoad(string filePath, [NotNullWhen(true)] out byte[]? data);
    void Delete(string filePath);
}
