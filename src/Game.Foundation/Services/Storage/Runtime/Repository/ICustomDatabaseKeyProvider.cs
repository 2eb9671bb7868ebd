namespace Services.Storage.Runtime.Repository;

/// <summary>Names under which a repository finds its data: one file, or several cloud entries.</summary>
public interface ICustomDatabaseKeyProvider
{
    string[] GetCustomDatabaseKeys();
    string? GetCustomDatabaseKey();
}
