using Core.UI.Fly;
using Core.UI.Popups;
using Gameplay.Rewards.Applying;
using Gameplay.Rewards.Kinds;
using Gameplay.Rewards.Popup;
using Services.Configuration;

namespace Gameplay.Rewards;

/// <summary>Features give rewards to the player through this service.</summary>
public interface IRewardsService : IService
{
    /// <summary>Runs when a popup with rewards starts to hide.</summary>
    ICustomPopupRewardsAnimator? CustomPopupRewardsAnimator { set; }

    /// <summary>A step that shows a reward, gives it and lets it fly to its counter.</summary>
    ApplyOneRewardChainHandler GetApplyOneRewardChainHandler(ApplyOneRewardChainHandlerParameters args);

    void Receive(RewardsReceiveParams args);

    /// <summary>Opens the boxes among them.</summary>
    UnpackedRewards UnpackRewards(RewardEntity[] rewards);

    /// <summary>From now on the applier gets every reward.</summary>
    void RegisterApplier(IRewardApplier applier);

    /// <summary>A step that shows and gives several rewards at once, while the chain already goes on.</summary>
    /// <param name="duration">Seconds that each flies.</param>
    /// <param name="applyRewards">False if the player already has them. Then their counters don't show them until they fly.</param>
    ChainHandler GetApplyRewardParallelChainHandler(
        IEnumerable<RewardEntity> rewards, float duration, string requestPoint, IFlyOriginProvider flyOrigin, bool applyRewards = true);
}

public sealed class RewardsService : Service, IRewardsService
{
    readonly IEventBus _eventBus;
    readonly ILootboxesService _lootboxesService;
    readonly IPopupsService _popupsService;
    readonly ApplyOneRewardChainHandlerFactory _applyStepFactory;
    readonly ILazy<IFlyService> _flyService;
    readonly IConfigProxy<RewardsConfig?> _config;
    readonly List<IRewardApplier> _rewardAppliers;

    public RewardsService(
        IEventBus eventBus, ILootboxesService lootboxesService, IPopupsService popupsService, IEnumerable<IRewardApplier> rewardAppliers,
        ApplyOneRewardChainHandlerFactory applyStepFactory, ILazy<IFlyService> flyService, IConfigProxy<RewardsConfig?> config,
        ServiceInitParams? serviceInitParams, ILogsService logsService)
        : base(serviceInitParams, logsService)
    {
        (_eventBus, _lootboxesService, _popupsService, _flyService) = (eventBus, lootboxesService, popupsService, flyService);
        (_rewardAppliers, _applyStepFactory, _config) = ([.. rewardAppliers], applyStepFactory, config);
        eventBus.Subscribe<RewardEvents.RequestRewardsReceiveEvent>(request => Receive(request.ReceiveParams));
    }

    public ICustomPopupRewardsAnimator? CustomPopupRewardsAnimator { private get; set; }

    public void RegisterApplier(IRewardApplier applier) => _rewardAppliers.Add(applier);

    public ApplyOneRewardChainHandler GetApplyOneRewardChainHandler(ApplyOneRewardChainHandlerParameters args) => _applyStepFactory.Create(args);

    public ChainHandler GetApplyRewardParallelChainHandler(
        IEnumerable<RewardEntity> rewards, float duration, string requestPoint, IFlyOriginProvider flyOrigin, bool applyRewards = true)
    {
        ApplyOneRewardChainHandler[] steps =
            [.. rewards.Select(reward => _applyStepFactory.Create(new(reward, requestPoint, new(flyOrigin, duration), new(), applyRewards)))];
        if (!applyRewards) Array.ForEach(steps, static step => step.GiveAhead());
        return new ApplyRewardsParallelChainHandler(steps, LogsService);
    }

    public void Receive(RewardsReceiveParams args)
    {
        // Configurations may hold empty entries.
        RewardEntity[] requested = [.. args.Rewards.OfType<RewardEntity>()];
        var rewards = Multiply(UnpackRewards(requested));
        var result = new ReceivedRewardsResult(rewards);
        if (requested.Length == 0)
        {
            args.Callback?.Success(result);
        }
        else if (args.PopupType is null)
        {
            Apply(rewards, args.RequestPoint);
            args.Callback?.Success(result);
        }
        else if (args.ReceiveFlowType == PopupReceiveFlowEnum.BeforeApplyAnimation)
        {
            ShowRewards(args.PopupType, args, rewards, [], () =>
            {
                Apply(rewards, args.RequestPoint);
                args.Callback?.Success(result);
            });
        }
        else
        {
            Apply(rewards, args.RequestPoint);
            ShowRewards(args.PopupType, args, rewards, HoldBack(rewards), () => args.Callback?.Success(result));
        }
    }

    public UnpackedRewards UnpackRewards(RewardEntity[] rewards)
    {
        var unpacked = new UnpackedRewards();
        for (int i = 0; i < rewards.Length; i++)
            unpacked.Add(rewards[i] is LootboxRewardData box ? new(0, box, Open(box)) : new(i, rewards[i]));
        return unpacked;
    }

    protected override Task InitAsyncInternal()
    {
        Ready();
        return Task.CompletedTask;
    }

    /// <summary>A box that can't be opened gives nothing; the rewards beside it are given all the same.</summary>
    List<RewardEntity> Open(LootboxRewardData box)
    {
        try
        {
            if (_lootboxesService.TryGetRewards(box.LootboxTypeParsed, out var rewards)) return rewards;
            LogsService.Error($"There is no lootbox {box.LootboxType}.");
        }
        catch (ArgumentException error)
        {
            LogsService.Exception($"The lootbox {box.LootboxType} can't be opened.", error);
        }
        return [];
    }

    /// <summary>Works on copies, because most requested rewards belong to a configuration.</summary>
    UnpackedRewards Multiply(UnpackedRewards rewards)
    {
        var multipliers = _config.Config?.GlobalMultipliers;
        return rewards.ConvertAll(reward => reward.WithCount(reward.MultiplyCount(multipliers?.Get(reward.RewardId) ?? 1)));
    }

    void Apply(UnpackedRewards unpacked, string requestPoint)
    {
        LogsService.Verbose($"{unpacked}");
        var rewards = unpacked.GetUnpackedRewards();
        foreach (var reward in rewards) Apply(reward, requestPoint);
        if (rewards.Length > 0) _eventBus.Fire(new RewardEvents.RewardReceivedEvent(rewards, requestPoint));
    }

    /// <summary>If an applier throws, only its own effect is lost.</summary>
    void Apply(RewardEntity reward, string requestPoint)
    {
        bool isTaken = false;
        foreach (var applier in _rewardAppliers.ToArray())
            try { isTaken |= applier.Apply(reward, requestPoint); }
            catch (Exception error) { LogsService.Exception($"{applier.GetType().Name} failed on {reward.ShortInfo}", error); }
        // Somebody may wait for an action that no feature carries out.
        if (!isTaken) reward.Callback?.Error(new CommonFailArgs(FailReasonEnum.NotAvailable, reward.ShortInfo));
    }

    HeldBackCounter[] HoldBack(UnpackedRewards rewards) =>
        _flyService.Value is { } flyService ? [.. rewards.GetUnpackedRewards().Select(reward => new HeldBackCounter(reward, flyService))] : [];

    /// <param name="heldBack">The counters that show the rewards only when these leave the popup.</param>
    /// <param name="closed">Also run when the popup can't open.</param>
    void ShowRewards(IPopupId popupId, RewardsReceiveParams args, UnpackedRewards rewards, HeldBackCounter[] heldBack, Action closed)
    {
        var callbacks = new PopupCallbacks(beforeHide: (_, view) =>
        {
            Release();
            CustomPopupRewardsAnimator?.Run(new((view as IRewardsPopupView)?.GridView, rewards, args.RequestPoint));
        });
        _popupsService.ShowPopup(popupId, new RewardsPopupOpenParams(rewards, callbacks, _ =>
        {
            Release();
            closed();
        }, 1, args.SkipDelaySec, args.Title));

        void Release() => Array.ForEach(heldBack, static counter => counter.Release());
    }
}
