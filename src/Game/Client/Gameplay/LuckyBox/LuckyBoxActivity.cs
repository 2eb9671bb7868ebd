using System.Numerics;
using Client.Gameplay.Ringroll.Challenges;
using Client.Gameplay.States;
using Core.Cameras;
using Core.Patterns.StateMachines;
using Core.Probabilities;
using Core.UI.Fly;
using Core.UI.Popups;
using Core.Utilities;
using Gameplay.Rewards.Applying;
using Services.Analytics;
using Services.Commands.Server;
using Services.Configuration;
using Services.Debugging.RuntimeDebugs;
using Services.Profile;

namespace Client.Gameplay.LuckyBox;

public sealed class LuckyBoxGameplayState(IStateCommandSwitcher<GameplayStateCommandEnum> commandSwitcher, ILuckyBoxActivity activity)
    : ChallengeGameplayState(commandSwitcher, activity);

/// <summary>The challenge in which the player opens some of many boxes and keeps what they hold.</summary>
public sealed class LuckyBoxActivity() : ChallengeActivity<LuckyBoxActivity>(GameCommandEnum.StartLuckyBox), ILuckyBoxActivity
{
    const float ScreenAnimationLength = 1, RewardFlight = 1;

    /// <summary>The boxes begin to draw attention this many seconds before the visit ends by itself.</summary>
    const float LastCall = 5;

    /// <summary>How many boxes were opened in an unfinished visit. If the game is closed during it, only the rest can be opened later.</summary>
    const string OpenedBoxes = "LuckyBoxOpenedInt";

    readonly List<ChainHandler> _rewardsToTake = [];
    IConfigProxy<LuckyBoxRewardsConfig> _rewardConfig = null!;
    IConfigProxy<LuckyBoxGameplayConfig> _gameplayConfig = null!;
    IConfigProxy<LuckyBoxRootConfig> _rootConfig = null!;
    ChallengeCamera _camera = null!;
    AutoskipModel? _autoskipModel;
    bool _isAutoskipCancelled;

    public ILuckyBoxActivityScreen? ActivityScreen { get; set; }
    public ILuckyBoxGameplayController? GameplayController { get; set; }

    public int TriesCount { get; private set; }

    protected override string ScopeName => nameof(GameLocationEnum.LuckyBox);

    IProbabilityService Probabilities => field ??= Regs.Need<IProbabilityService>();
    IAutoskipFactory Autoskips => field ??= Regs.Need<IAutoskipFactory>();
    ICameraService Cameras => field ??= Regs.Need<ICameraService>();

    bool IsAutoskipEnabled => Registry.GetInt(nameof(RegistryKeyEnum.LuckyBoxEntersInt), 0) > _rootConfig.Config.AutoskipOnEntersThreshold;

    public void SetInteractive(bool isInteractive) => ActivityScreen?.SetInteractive(isInteractive);

    public override void TryStartAutoskip()
    {
        if (!IsAutoskipEnabled) LogsService.Verbose("Autoskip is not enabled");
        float delay = _rootConfig.Config.AutoskipDelay;
        // A player who has opened a box is still choosing, even if the game was closed in between.
        if (!IsAutoskipEnabled || delay <= 0 || _isAutoskipCancelled || Registry.GetInt(OpenedBoxes, 0) > 0) return;
        _autoskipModel = Autoskips.Create();
        _autoskipModel.ElapsedChanged += left => GameplayController!.ShowEndsSoon(left * delay <= LastCall);
        _autoskipModel.Stopped += () => GameplayController!.ShowEndsSoon(false);
        ActivityScreen?.View?.AutoskipView.Run(_autoskipModel);
        // A press in the last moment counts, even if the machine stalls then.
        _autoskipModel.StartIfNotNull(delay, GameplayController!.Complete, () => IsCovered || EngineHost.Current.Input.WasPressed());
    }

    public override void CancelAutoskip()
    {
        // The boxes may still be appearing: then the countdown doesn't even start.
        _isAutoskipCancelled = true;
        _autoskipModel?.Stop();
        _autoskipModel = null;
    }

    public override void SettleVisit()
    {
        base.SettleVisit();
        Registry.SetInt(OpenedBoxes, 0);
    }

    public void AddRewardToTake(int boxIndex, int sequenceIndex)
    {
        Registry.ChangeInt(OpenedBoxes, 1);
        if (sequenceIndex + 1 >= TriesCount) SettleVisit();
        if (LuckyBoxRewardDescription.Draw(_rewardConfig.Config, Probabilities, RewardMultiplier, LogsService) is not { } won)
        {
            LogsService.Error("The lucky boxes are empty.");
            return;
        }
        var flight = new ApplyRewardFlyParams(
            new DefaultFlyOriginProvider(_ => ActivityScreen?.GetRewardCoords(sequenceIndex) ?? ScreenUtils.CenterCoords), RewardFlight,
            new(_ => ActivityScreen?.HideReward(sequenceIndex)));
        var step = Rewards.GetApplyOneRewardChainHandler(
            new(won.Reward, nameof(RewardRequestPointEnum.LuckyBox), flight, TooltipArgs: null, ApplyRewards: true));
        // The player gets the reward before it flies, and keeps it if the game is closed now. Unlike gold, items are not saved by themselves.
        step.GiveAhead();
        Profile.Save(nameof(SaveProfileLocationEnum.ProfileChanged), nameof(RewardRequestPointEnum.LuckyBox));
        _rewardsToTake.Add(step);
        var burst = GameplayController?.GetBurstPlace(boxIndex);
        ActivityScreen?.AddRewardView(won, sequenceIndex, burst is { } place ? Cameras.ActiveCamera?.CameraInst.WorldToScreen(place) : null);
    }

    public void ReceiveAllRewards(Action callback)
    {
        var panel = ActivityScreen?.View?.RewardsPanelView;
        var chain = new ChainWrapper<ApplyRewardsParams>();
        chain.AppendLast(_rewardsToTake);
        chain.AppendLast(new ActionChainHandler(() => panel?.PutAway(), LogsService));
        chain.AppendLast(new ActionChainHandler(callback, LogsService));
        _rewardsToTake.Clear();
        if (panel is null) chain.Run(new());
        else panel.Focus().OnComplete(() => chain.Run(new()));
    }

    protected override async Task TryInitAsync(Callback? initCallback)
    {
        MakeKnown(LuckyBoxConsts.DEFAULT_CONFIGS);
        _rewardConfig = Regs.Config<LuckyBoxRewardsConfig>(LuckyBoxProjectConfigKeyEnum.Economy_LuckyBoxRewardsConfig);
        _gameplayConfig = Regs.Config<LuckyBoxGameplayConfig>(LuckyBoxProjectConfigKeyEnum.LuckyBoxGameplayConfig);
        _rootConfig = Regs.Config<LuckyBoxRootConfig>(LuckyBoxProjectConfigKeyEnum.LuckyBoxRootConfig);
        _camera = new(LuckyBoxConsts.Mode, static () => Vector3.Zero, Cameras, Configs);
        GameplayController = new LuckyBoxGameplayController(this, Regs, Regs.TemplatesPool(LogsService, "luckybox_view"));
        if (Regs.Resolve<IAnalyticsService>() is { } analytics) _ = new LuckyBoxClickedAnalyticsPoint(analytics, EventBusInst);
        Regs.Resolve<IDebugService>()?.AddDebugPanel(new DebugPanelConfigurer_LuckyBox());

        await BuildScreenAsync(new LuckyBoxUIIniter(Regs, this, Transform, LogsService));
        initCallback?.Success();
    }

    protected override async Task OnEnterAsync(Action afterEnter, Action afterEnterAnimationCompleted)
    {
        SetBoardInteractive(false);
        Registry.ChangeInt(nameof(RegistryKeyEnum.LuckyBoxEntersInt), 1);
        _rewardsToTake.Clear();
        _isAutoskipCancelled = false;
        // The configuration may allow fewer than before: without a box to open no visit would end.
        TriesCount = Math.Max(1, _gameplayConfig.Config.OpenTriesCount - Registry.GetInt(OpenedBoxes, 0));
        ActivityScreen?.View?.RewardsPanelView.Prepare(TriesCount, RewardMultiplier?.MultiplierValueText ?? "");
        GameplayController!.Start();
        ActivityScreen?.SetVisible(new(isVisible: true, isAnimated: true, ScreenAnimationLength));
        _camera.TakeOver();
        afterEnter();
        await MainLoop.Seconds(ScreenAnimationLength);
        afterEnterAnimationCompleted();
        // The mode counts as entered when a box can be chosen, or when no boxes could be set up.
        while (GameplayController.State is LuckyBoxStateEnum.Setup or LuckyBoxStateEnum.SetupInProgress or LuckyBoxStateEnum.Start) await MainLoop.NextFrame();
    }

    protected override Task OnExitAsync(Action afterExit)
    {
        SetBoardInteractive(true);
        ActivityScreen?.SetVisible(new(isVisible: false, isAnimated: true, ScreenAnimationLength));
        afterExit();
        return Task.CompletedTask;
    }
}

public sealed class DebugPanelConfigurer_LuckyBox : DebugPanelConfigurer
{
    protected override string ROOT => "LuckyBox/";

    protected override void AddPanelToConsole(IDebugConsole console) { }
}
