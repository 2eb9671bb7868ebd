namespace Services.Storage.LocalDatabase;

public static class LocalDatabaseKeys
{
    public const string SESSION_NUMBER = "session_number";
}
