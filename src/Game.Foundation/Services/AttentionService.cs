using Gameplay.Conditions;

namespace Services.Attention;

public interface IAttentionService : IService
{
    /// <summary>Creates a mark that keeps itself up to date. The caller needn't keep a reference to it.</summary>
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

/// <summary>Shows a mark while its condition passes. Its subscriptions keep it alive. Until the first check it looks as in its template.</summary>
public sealed class AttentionMarkModel
{
    readonly IAttentionMarkView _view;
    readonly ConditionRuntime _conditionModel;
    readonly EndOfFrameOneActionBuffer _frameBuffer;

    public AttentionMarkModel(string attentionId, IAttentionMarkView view, ConditionRuntime conditionModel, IFrameTickEvents frames)
    {
        (AttentionId, _view, _conditionModel) = (attentionId, view, conditionModel);
        _frameBuffer = new(frames, framesToSkip: 1);
        conditionModel.Checked += OnConditionCheck;
    }

    public string AttentionId { get; }

    // One event of the game may cause several checks, but the mark has to change only once.
    void OnConditionCheck() => _frameBuffer.ReplaceAction(CheckCondition);

    void CheckCondition()
    {
        _view.SetAttentionVisible(_conditionModel.IsPassed);
        _view.SetActionsCount(1);
    }
}

public sealed record AttentionConfig
{
    /// <summary>The mark is visible exactly while it passes.</summary>
    public GameConditionConfig? Condition { get; init; }
}

/// <summary>The marks of the game, by name.</summary>
public enum AttentionIdEnum
{
    ContentDiscover = 0,
    GoToBuildButtonAttention = 1,
    GoToMerge2ButtonAttention = 2,
    GameTasksButtonAttention = 3,
    BuildNextRoom = 4,
    BuildPrevRoom = 5,
    PlayerLevel = 6,
}

public sealed class AttentionServiceIniter(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitParams) : InitHandler(logsService)
{
    protected override void DoInstallStep0() => regs.Bind<IAttentionService>(new AttentionService(
        regs.Need<IGameConditionsService>(), serviceInitParams, LogsService, regs.Need<IEngineLifecycle>()));
}
