namespace Services.Storage.Runtime.Repository;

/// <summary>Several names, asked for anew each time. There is no single one.</summary>
public sealed class CustomDatabaseKeyProvider(Func<string[]> keysGetters) : ICustomDatabaseKeyProvider
{
    public string[] GetCustomDatabaseKeys() => keysGetters();
    public string GetCustomDatabaseKey() => throw new NotSupportedException("There are several keys.");
}
