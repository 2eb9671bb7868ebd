using Gameplay.Conditions;

namespace Services.Attention;

public interface IAttentionService : IService
{
    /// <summary>A mark that keeps itself up to date; nobody has to hold it.</summary>
    /// <param name="id">Name of an <see cref="AttentionIdEnum"/> value.</param>
    AttentionMarkModel GetAttentionModel(string id, IAttentionMarkView view, AttentionConfig config);
}

public sealed class AttentionService(
    IGameConditionsService conditionsService, ServiceInitParams serviceInitParams, ILogsService logsService, IEngineLifecycle lifecycle)
    : Service(serviceInitParams, logsService), IAttentionService
{
    public AttentionMarkModel GetAttentionModel(string id, IAttentionMarkView view, AttentionConfig config) =>
        new(id, view, conditionsService.CreateConditionModel(config.Condition), lifecycle);

    protected override Task InitAsyncInternal()
    {
        Ready();
        return Task.CompletedTask;
    }
}
