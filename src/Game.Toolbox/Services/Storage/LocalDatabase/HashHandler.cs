namespace Services.Storage.LocalDatabase;

/// <summary>Remembers a hash from one run of the game to the next, to tell whether something has changed since.</summary>
public sealed class HashHandler(ILocalDatabaseService localDatabase, Func<int> hashGetter, string itemsHashKey)
{
    public bool IsHashChanged() => hashGetter() != localDatabase.GetInt(itemsHashKey, 0);

    public void SaveHash()
    {
        localDatabase.SetInt(itemsHashKey, hashGetter());
        localDatabase.Save();
    }
}
