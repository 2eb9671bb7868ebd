namespace Services.GameEconomy;

/// <summary>READY once the economy's services have been put together.</summary>
public interface IGameEconomyService : IService;

public sealed class GameEconomyService(ServiceInitParams serviceInitArgs, ILogsService logsService) : Service(serviceInitArgs, logsService), IGameEconomyService
{
    protected override Task InitAsyncInternal()
    {
        Ready();
        return Task.CompletedTask;
    }
}
