using System.Numerics;
using Client.Gameplay.Ringroll;
using Client.Gameplay.Ringroll.Challenges;
using Client.Gameplay.States;
using Core.Cameras;
using Core.Patterns.StateMachines;
using Core.UI.Fly;
using Core.UI.Texts;
using Core.Utilities;
using Gameplay.Rewards;
using Gameplay.Rewards.Applying;
using Gameplay.Rewards.Kinds;
using Services.Commands.Server;
using Services.Configuration;
using Services.Debugging.RuntimeDebugs;
using Services.Profile;

namespace Client.Gameplay.Tower;

public sealed class TowerGameplayState(IStateCommandSwitcher<GameplayStateCommandEnum> commandSwitcher, ITowerActivity activity)
    : ChallengeGameplayState(commandSwitcher, activity);

/// <summary>The challenge in which slices are piled up: neat towers pay more.</summary>
public sealed class TowerActivity() : ChallengeActivity<TowerActivity>(GameCommandEnum.StartTower), ITowerActivity
{
    const float ScreenAnimationLength = 1, FocusDuration = 1, RewardFlight = 1;

    IConfigProxy<MultipliedRewardsConfig> _rewardConfig = null!;
    ChallengeCamera _camera = null!;

    public ITowerActivityScreen? ActivityScreen { get; set; }
    public ITowerGameplayController? GameplayController { get; set; }
    public TowerPrecisionRegistry PrecisionRegistry { get; private set; } = null!;
    public Vector3 CameraFocusPosition => GameplayController?.CameraFocusPosition ?? Vector3.Zero;

    public int RewardCountStep => (Reward?.Count ?? 0) * (RewardMultiplier?.MultiplierValue ?? 1);
    public int RewardCount => GameplayController is { } run ? GetRewardCount(run.ProgressInfo) : 0;
    public string RewardInfoString => $"+{RewardCount}{(Reward is BalanceRewardData gold ? TextSpriteConsts.ToTextSpriteTag(gold.BalanceType) : "")}";

    protected override string ScopeName => nameof(GameLocationEnum.Tower);

    ICameraService Cameras => field ??= Regs.Need<ICameraService>();

    RewardEntity? Reward => _rewardConfig.Config.GetRewards(TowerConsts.RewardCollection, Profile.GlobalProgressLevelInt).FirstOrDefault();

    public void Click() => GameplayController?.Click();
    public void SetInteractive(bool isInteractive) => ActivityScreen?.SetInteractive(isInteractive);

    // Not used here: the gameplay controller starts and stops the countdown on the screen.
    public override void TryStartAutoskip() => throw new NotSupportedException();
    public override void CancelAutoskip() => throw new NotSupportedException();

    public void ReceiveRewards(TowerProgressInfo result, Action callback)
    {
        var view = ActivityScreen?.View?.RewardView;
        var flight = new ApplyRewardFlyParams(
            new DefaultFlyOriginProvider(_ => view?.Container.Position ?? ScreenUtils.CenterCoords), RewardFlight, EndWaitingDurationMultiplier: 0.8f);
        var step = Rewards.GetApplyOneRewardChainHandler(
            new(Reward?.GetClone(GetRewardCount(result)), nameof(RewardRequestPointEnum.TowerReward), flight, new(), ApplyRewards: true));
        PrecisionRegistry.Save();
        SettleVisit();
        step.GiveAhead();

        var chain = new ChainWrapper<ApplyRewardsParams>();
        chain.AppendLast(new ActionChainHandler(() => view?.SetVisible(new(isVisible: false, isAnimated: false, ScreenAnimationLength)), LogsService));
        chain.AppendLast(step);
        chain.AppendLast(new ActionChainHandler(callback, LogsService));
        if (view is null) chain.Run(new());
        else view.SetFocusedToGetReward(FocusDuration).OnComplete(() => chain.Run(new()));
    }

    protected override async Task TryInitAsync(Callback? initCallback)
    {
        MakeKnown(TowerConsts.DEFAULT_CONFIGS);
        _rewardConfig = Regs.Config<MultipliedRewardsConfig>(TowerProjectConfigKeyEnum.Economy_TowerConfig);
        _camera = new(TowerConsts.Mode, () => CameraFocusPosition, Cameras, Configs);
        PrecisionRegistry = new(Profile);
        GameplayController = new TowerGameplayController(
            this, Regs, Regs.TemplatesPool(LogsService, "tower"), Regs.TemplatesPool(LogsService, "tower_slice_view"));
        Regs.Resolve<IDebugService>()?.AddDebugPanel(new DebugPanelConfigurer_Tower());

        await BuildScreenAsync(new TowerUIInitializer(Regs, this, Transform, LogsService));
        initCallback?.Success();
    }

    protected override async Task OnEnterAsync(Action afterEnter, Action afterEnterAnimationCompleted)
    {
        Registry.ChangeInt(nameof(RegistryKeyEnum.TowerEntersInt), 1);
        PrecisionRegistry.Start();
        GameplayController!.Start();
        ActivityScreen?.SetVisible(new(isVisible: true, isAnimated: true, ScreenAnimationLength));
        _camera.TakeOver();
        ClearBoard(isClear: true);
        afterEnter();
        await MainLoop.Seconds(ScreenAnimationLength);
        afterEnterAnimationCompleted();
    }

    protected override Task OnExitAsync(Action afterExit)
    {
        ClearBoard(isClear: false);
        PrecisionRegistry?.Save();
        ActivityScreen?.SetVisible(new(isVisible: false, isAnimated: true, ScreenAnimationLength));
        afterExit();
        return Task.CompletedTask;
    }

    /// <summary>Lets the player's token shrink away, as it stands where the slices glide.</summary>
    static void ClearBoard(bool isClear)
    {
        Regs.Resolve<IRingrollActivity>()?.ActorViewController.ActorContainerView.ThisTransform?.ScaleTo(isClear ? 0 : 1, 0.2f);
        SetBoardInteractive(!isClear);
    }

    int GetRewardCount(TowerProgressInfo progress) => (int)MathF.Round(progress.AggregatedRewardMultiplier * RewardCountStep);
}

public sealed class DebugPanelConfigurer_Tower : DebugPanelConfigurer
{
    protected override string ROOT => "Tower/";

    protected override void AddPanelToConsole(IDebugConsole console) { }
}
