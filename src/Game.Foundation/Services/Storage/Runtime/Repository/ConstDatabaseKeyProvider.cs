namespace Services.Storage.Runtime.Repository;

public sealed class ConstDatabaseKeyProvider(string key) : ICustomDatabaseKeyProvider
{
    public string[] GetCustomDatabaseKeys() => [key];
    public string GetCustomDatabaseKey() => key;
}
