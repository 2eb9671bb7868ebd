using Core.Coroutines;
using Core.Patterns.StateMachines;
using Features.Tutorials;
using Gameplay.Rewards;
using Gameplay.Rewards.Kinds;
using Services.Commands;
using Services.Commands.Server;
using Services.Configuration;
using Services.Profile;

namespace Client.Gameplay.Ringroll.Challenges;

/// <summary>Base class of the challenge modes. A reward from a slot starts the mode; its action has the name of the start command.</summary>
public abstract class ChallengeActivity<T>(GameCommandEnum startCommand) : ActivitySingleton<T>, IChallengeActivity, IRewardApplier
    where T : ChallengeActivity<T>, new()
{
    public event Action? ExitCalled;

    public IChallengeRewardMultiplier? RewardMultiplier { get; set; }
    public bool IsCovered => Screen.IsHidden || Tutorials.IsAnyShown;

    IServerService Server => field ??= Regs.Need<IServerService>();
    IEnabledService EnabledService => field ??= Regs.Need<IEnabledService>();
    protected IProjectConfigService Configs => field ??= Regs.Need<IProjectConfigService>();
    ICoroutineService Coroutines => field ??= Regs.Need<ICoroutineService>();
    protected IRewardsService Rewards => field ??= Regs.Need<IRewardsService>();
    protected IProfileService Profile => field ??= Regs.Need<IProfileService>();
    ITutorialService Tutorials => field ??= Regs.Need<ITutorialService>();

    protected RegistryProfileComponent Registry => Profile.GetProfileComponent<RegistryProfileComponent>();

    /// <summary>Keeps the multiplier of a visit that was won and has not been settled yet.</summary>
    string OwedVisit => $"{startCommand}OwedInt";

    public abstract void TryStartAutoskip();
    public abstract void CancelAutoskip();

    public void RequestExit() => ExitCalled?.Invoke();
    public virtual void SettleVisit() => Registry.SetInt(OwedVisit, 0);

    /// <summary>The reward counts as received as soon as the mode has been asked for: the roll that won it must end before the mode can begin.</summary>
    public bool Apply(RewardEntity rewardEntity, string requestPoint)
    {
        if (rewardEntity is not CustomActionRewardData reward || !reward.ActionName.Equals(startCommand.ToString(), StringComparison.OrdinalIgnoreCase))
            return false;
        Registry.SetInt(OwedVisit, reward.Count);
        Profile.Save(nameof(SaveProfileLocationEnum.ProfileChanged), requestPoint);
        RequestStart(reward.Count);
        reward.Callback?.Success();
        return true;
    }

    void RequestStart(int multiplier, CommandAddRuleEnum addRule = CommandAddRuleEnum.AllowDuplicates) => Server.TryRequest(new DefaultServerCommandRequest(
        startCommand.ToString(), new(Order: CommandOrderEnum.One, AddRule: addRule), new(),
        new Dictionary<string, object?> { [nameof(CommandParamEnum.MultiplierInt)] = multiplier }));

    /// <summary>The challenge is played on top of the board. A tap beside it must not reach the tiles of the board.</summary>
    protected static void SetBoardInteractive(bool isInteractive) =>
        Regs.Resolve<IRingrollActivity>()?.FieldCoverController?.SetInteractive(isInteractive);

    /// <summary>The first part of every challenge's set-up.</summary>
    protected void MakeKnown(IReadOnlyDictionary<string, object?> defaultConfigs)
    {
        EnabledService.Register(this);
        Regs.Bind<IActivityRoot>(this);
        Configs.RegisterDefaultValues(defaultConfigs);
    }

    /// <summary>The last part of every challenge's set-up.</summary>
    protected Task BuildScreenAsync(InitChainHandler screen) =>
        new ChainOfHandlers([screen, new FramesDelayChainHandler(Coroutines, 1, LogsService)], LogsService).RunAsync();

    protected override void DoOnAwake()
    {
        Rewards.RegisterApplier(this);
        EventBusInst.Subscribe<GameplayEvents.GameplayStateChanged>(change =>
        {
            if (change.NewStateType == GameplayStateEnum.Ringroll) ResumeOwedVisit();
        });
    }

    /// <summary>The game may have been closed before the visit was over, or another mode may have started first.</summary>
    void ResumeOwedVisit()
    {
        int multiplier = Registry.GetInt(OwedVisit, 0);
        if (multiplier > 0) RequestStart(multiplier, CommandAddRuleEnum.SkipIfExists);
    }
}

/// <param name="multiplier">The multiplier of the roll, which also applies to the challenge's rewards.</param>
public abstract class ChallengeStateArgs(int multiplier) : StateChangeArgs
{
    public int Multiplier { get; } = multiplier;
}
