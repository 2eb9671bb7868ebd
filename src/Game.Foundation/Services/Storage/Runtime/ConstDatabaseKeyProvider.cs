namespace Services.Storage.Runtime;

/// <summary>Names under which a repository finds its data: one file, or several cloud entries.</summary>
public interface ICustomDatabaseKeyProvider
{
    string[] GetCustomDatabaseKeys();
    string? GetCustomDatabaseKey();
}

public sealed class ConstDatabaseKeyProvider(string key) : ICustomDatabaseKeyProvider
{
    public string[] GetCustomDatabaseKeys() => [key];
    public string GetCustomDatabaseKey() => key;
}

/// <summary>Several names, asked for anew each time. There is no single one.</summary>
public sealed class CustomDatabaseKeyProvider(Func<string[]> keysGetters) : ICustomDatabaseKeyProvider
{
    public string[] GetCustomDatabaseKeys() => keysGetters();
    public string GetCustomDatabaseKey() => throw new NotSupportedException("There are several keys.");
}
