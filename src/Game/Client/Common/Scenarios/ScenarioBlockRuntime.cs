using Client.Gameplay;
using Features.Dialogs;
using Features.Tutorials;
using Gameplay.Conditions;
using Services.Commands;
using Services.Commands.Server;
using Services.Configuration;
using Services.Debugging.RuntimeDebugs;
using Services.Navigation;
using Services.Profile;

namespace Client.Common.Scenarios;

/// <summary>What every block works with.</summary>
public sealed record ScenarioBlockServices(
    IScenarioService Scenarios, IGameConditionsService Conditions, IServerService Server, IGameCommandsService Commands, IProfileService Profile,
    ITutorialService Tutorials, IGameNavigationService Navigation, IEventBus Events, ILogsService Logs, IDebugService? Debug,
    IConfigProxy<ScenariosSettingsConfig> Settings);

/// <summary>Waits for the condition of a block, then asks for what the block shows, once in a run.</summary>
public abstract class BaseScenarioBlockRuntime(ScenarioBlockConfig config, ScenarioBlockServices services)
{
    const float RetryInterval = 0.2f;

    ConditionRuntime? _condition;

    protected ScenarioBlockServices Services { get; } = services;

    public void Start()
    {
        _condition = Services.Conditions.CreateConditionModel(config.ConditionConfig);
        _condition.ConditionPassed += Run;
        if (_condition.IsPassed) Run();
    }

    /// <summary>Requests what the block shows. When that has ended, whatever the result, <see cref="CompleteBlock"/> has to be called.</summary>
    protected abstract void DoOnConditionPassedInternalLogic();

    protected string GetScenarioId() => config.Id;

    /// <summary>Whether the player is still, or again, where the block belongs.</summary>
    protected bool IsInItsPlace() => _condition!.GetCondition<GameNavigationCurrentPointConditionConfig>() is not { } place
        || Services.Navigation.IsIn(place.GameLocationName, place.Allows);

    protected void CompleteBlock()
    {
        Services.Profile.GetProfileComponent<ScenarioProfileComponent>().SetPassed(GetScenarioId());
        Services.Scenarios.DoOnBlockCompleted(config);
    }

    /// <param name="isEndOfBlock">The block is over when the command is.</param>
    protected void Request(
        GameCommandEnum command, CommandRunParams order, bool isEndOfBlock = true, params ReadOnlySpan<(CommandParamEnum Key, object Value)> parameters)
    {
        var values = new Dictionary<string, object?>();
        foreach (var (key, value) in parameters) values[key.ToString()] = value;
        var request = new DefaultServerCommandRequest(
            command.ToString(), order with { IsUnasked = true }, new(isEndOfBlock ? End : static _ => { }), values);
        if (!Services.Server.TryRequest(request) && isEndOfBlock) RequestAgainAsync(request).Forget();
    }

    void End(CommandResult result)
    {
        // Later blocks would wait for ever for one that can't be shown.
        if (result != CommandResult.Success) Services.Logs.Warning($"{config} could not be shown, and counts as passed.");
        CompleteBlock();
    }

    /// <summary>The first request is refused when the block follows another one of its kind, whose command has not left the queue yet.</summary>
    async Task RequestAgainAsync(ServerCommandRequest request)
    {
        do await MainLoop.Seconds(RetryInterval);
        while (!Services.Server.TryRequest(request));
    }

    void Run()
    {
        _condition!.ConditionPassed -= Run;
        Services.Scenarios.DoOnBlockStarted(config);
        if (!IsEnabled())
        {
            CompleteBlock();
            return;
        }
        try
        {
            DoOnConditionPassedInternalLogic();
        }
        catch (Exception error)
        {
            Services.Logs.Exception($"{config} can't be run.", error);
            CompleteBlock();
        }
    }

    bool IsEnabled()
    {
        string kind = config.TypeParsed.ToString();
        bool isEnabled = Services.Settings.Config?.IsScenarioTypeEnabled(kind) ?? true;
        return Services.Debug?.GetBool(kind, isEnabled) ?? isEnabled;
    }
}

public sealed class CutsceneScenarioBlockRuntime(CutsceneScenarioBlockConfig config, ScenarioBlockServices services)
    : BaseScenarioBlockRuntime(config, services)
{
    protected override void DoOnConditionPassedInternalLogic()
    {
        // The first cutscene comes before anything else has taken the loading picture away.
        Request(
            GameCommandEnum.HidePreloader, new(CommandOrderGroupEnum.GameFlow, CommandOrderEnum.MinusThirty, CommandAddRuleEnum.SkipIfExists),
            isEndOfBlock: false);
        Request(
            GameCommandEnum.ShowCutscene, new(CommandOrderGroupEnum.GameFlow, CommandOrderEnum.MinusTwenty, CommandAddRuleEnum.SkipIfExists),
            parameters: (CommandParamEnum.CutsceneIdString, GetScenarioId()));
    }
}

public sealed class DialogScenarioBlockRuntime(DialogScenarioBlockConfig config, ScenarioBlockServices services) : BaseScenarioBlockRuntime(config, services)
{
    protected override void DoOnConditionPassedInternalLogic() => Request(
        GameCommandEnum.ShowDialog, new(CommandOrderGroupEnum.MinusTwo, AddRule: CommandAddRuleEnum.SkipIfExists),
        parameters: (CommandParamEnum.DialogIdString, GetScenarioId()));
}

public sealed class TutorialScenarioBlockRuntime(TutorialScenarioBlockConfig config, ScenarioBlockServices services)
    : BaseScenarioBlockRuntime(config, services)
{
    /// <summary>Seconds to wait for the thing that the lesson points at. After that it is taken to be missing.</summary>
    const float LongestWait = 4;

    double? _missedSince;
    bool _isWayFound;

    protected override void DoOnConditionPassedInternalLogic()
    {
        if (ScenarioConsts.Ways.TryGetValue(GetScenarioId(), out var there)) FollowWay(there.ToString());
        Request(
            GameCommandEnum.ShowTutorial,
            new(CommandOrderGroupEnum.MinusThree, CommandOrderEnum.MinusOne, QueueIndex: config.CommandQueueIndex, CanComeNow: CanComeNow),
            parameters:
            [
                (CommandParamEnum.TutorialIdString, GetScenarioId()), (CommandParamEnum.TutorialTypeString, config.TutorialType.ToString()),
                (CommandParamEnum.TutorialShowPointString, $"Scenario_{GetScenarioId()}"),
            ]);
    }

    void FollowWay(string there)
    {
        var way = new Subscriptions();
        way.Add<ScopeGameEvents.GameControllerScopeChanged>(Services.Events, change =>
        {
            if (change.NewScopeName != there || change.ChangeType != GameScopeChangeTypeEnum.AfterEnterCalled) return;
            way.Dispose();
            _isWayFound = true;
            if (!Services.Profile.GetProfileComponent<ScenarioProfileComponent>().GetIsPassed(GetScenarioId())) CompleteBlock();
        });
    }

    bool CanComeNow()
    {
        if (Services.Tutorials.IsJustOver && ScenarioConsts.LessonsForLater.Contains(GetScenarioId())) return false;
        if (_isWayFound || !IsInItsPlace()) _missedSince = null;
        else if (Services.Tutorials.IsToBeSeen(GetScenarioId()) is { } isToBeSeen) return isToBeSeen;
        else _missedSince ??= EngineTime.Now;
        return EngineTime.Now - _missedSince > LongestWait;
    }
}

public sealed class GameplayCommandScenarioBlockRuntime(GameplayCommandScenarioBlockConfig config, ScenarioBlockServices services)
    : BaseScenarioBlockRuntime(config, services)
{
    /// <summary>Seconds until a mode has been entered, and a little more.</summary>
    const float EntryLength = 1.1f;

    protected override void DoOnConditionPassedInternalLogic()
    {
        Request(GameCommandEnum.SwitchGameplayState, new(), parameters: (CommandParamEnum.CommandIdString, config.GameplayLocationString));
        ClearStage();
    }

    /// <summary>Hides the buttons while the mode is entered: a dialog may follow, and a quick player could press a button before it.</summary>
    void ClearStage()
    {
        var entry = new Subscriptions();
        entry.Add<ScopeGameEvents.GameControllerScopeChanged>(Services.Events, change =>
        {
            if (change.ChangeType != GameScopeChangeTypeEnum.AfterEnterCalled) return;
            entry.Dispose();
            WaitWithoutButtonsAsync().Forget();
        });
    }

    async Task WaitWithoutButtonsAsync()
    {
        SetButtonsVisible(false);
        await MainLoop.Seconds(EntryLength);
        // A dialog shows them itself when it ends.
        if (!Services.Commands.ContainsCommand<ShowDialogGameGameCommand>()) SetButtonsVisible(true);
    }

    static void SetButtonsVisible(bool isVisible) => GlobalRegs.Regs.Need<IGameplayActivity>().SetUIVisible(isVisible);
}

public sealed class FocusCameraCommandScenarioBlockRuntime(FocusCameraCommandScenarioBlockConfig config, ScenarioBlockServices services)
    : BaseScenarioBlockRuntime(config, services)
{
    protected override void DoOnConditionPassedInternalLogic() => Request(
        GameCommandEnum.FocusCameraOnCoords, new(),
        parameters: [(CommandParamEnum.CameraFocusTargetId, config.TargetId), (CommandParamEnum.CameraFocusDurationFloat, config.DurationSec)]);
}
