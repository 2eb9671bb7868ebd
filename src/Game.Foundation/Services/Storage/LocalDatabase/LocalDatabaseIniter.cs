namespace Services.Storage.LocalDatabase;

/// <summary>Holds the database's place among the start-up handlers; the database itself is there before them all.</summary>
public sealed class LocalDatabaseIniter(ILogsService logsService) : InitHandler(logsService)
{
    protected override void DoInstallStep0() { }
}
