using System.Numerics;
using Client.Gameplay.Ringroll.Field.Slots.Rewards;
using Client.Gameplay.Ringroll.InSlotItems;
using Client.Gameplay.Ringroll.RollMultiplier;
using Core.UI.Localization;
using Core.Utilities;
using Gameplay.Currencies;
using Gameplay.Rewards;
using Gameplay.Rewards.Kinds;
using Services.Database.PooledTemplates;
using Services.Profile;
using Services.Profile.Inventory;

namespace Client.Gameplay.Ringroll.Field.Slots;

/// <summary>The logic of one slot: what it gives, and how it answers the token.</summary>
public abstract class BaseSlotViewModel
{
    readonly RingrollSlotConfig _config;
    bool _isLookHeld;

    protected BaseSlotViewModel(RingrollSlotConfig config, SlotContainerViewModel container, SlotServices services)
    {
        (_config, SlotContainerViewModel, Services) = (config, container, services);
        InSlotItem = new(services.ItemViews, services.Profile, services.Logs, services.InSlotItems);
        services.Multipliers.MultiplierValueChanged += Update;
        // What a slot gives or takes may rise from room to room.
        EventBus.Instance.Subscribe<ProfileGameEvents.GlobalProgressLevelChangedEvent>(_ => Update());
    }

    /// <summary>The token steps on the slot, and off it. Also raised when it only passes by.</summary>
    public event Action? ActorEntered, ActorExited;

    /// <summary>The token comes to rest, and leaves again.</summary>
    public event Action? OccupyByActorStarted, OccupyByActorEnded;

    /// <summary>Something that the slot shows may have changed.</summary>
    public event Action? Updated;

    public SlotContainerViewModel SlotContainerViewModel { get; }

    /// <summary>In ring order.</summary>
    public int SlotIndex => SlotContainerViewModel.Index;

    public SlotTypeEnum SlotType => _config.SlotType;
    public bool IsPunishmentSlot => RingrollUtils.IsPunishment(SlotType);
    public bool IsOccupiedByActor { get; private set; }

    /// <summary>Width, height and depth.</summary>
    public Vector3 Scale => SlotContainerViewModel.Scale;

    public Transform? ContainerTransform => SlotContainerViewModel.SlotContainerTransform;
    public InSlotItemViewModel InSlotItem { get; }

    /// <summary>Null until its template has arrived.</summary>
    public ISlotView? View { get; private set; }

    public string TooltipLocalized => Services.Localization.Get(_config.TooltipKey, _config.TooltipKey);
    public string MainBalanceRewardInfo => $"+{GetBalanceReward()}$";

    protected SlotServices Services { get; }
    protected IRollMultiplierService MultiplierService => Services.Multipliers;

    /// <summary>Loads the view, then what lies on the slot.</summary>
    public async Task InitAsync()
    {
        try
        {
            if (await Services.SlotViews.GetInstanceAsync(_config.TemplateName) is { } instance && instance.Get<ISlotView>() is { } view)
            {
                view.SetParent(ContainerTransform);
                instance.Transform.LocalPosition = Vector3.Zero;
                instance.Transform.LocalRotation = Quaternion.Identity;
                view.Init(this);
                View = view;
            }
        }
        finally { await InSlotItem.Init(SlotIndex, SlotContainerViewModel.InnerItemContainer); }
    }

    // ---- what it gives ---------------------------------------------------------------------

    /// <summary>What a landing gives at this moment.</summary>
    public List<RewardEntity> GetRewards() => RewardUtils.CombineRewards(GetRewardsProvider().Do([]));

    /// <summary>The gold of a landing, without what a key on the slot may turn into.</summary>
    public int GetBalanceReward()
    {
        int gold = 0;
        foreach (var reward in GetRewards())
            if (reward.CombineGroup == 0 && IsBalance(reward, GameCurrencyConsts.GOLD)) gold += reward.Count;
        return gold;
    }

    /// <summary>With its sign: "-25".</summary>
    public string GetBalanceRewardInfo(string balanceType)
    {
        int count = GetRewards().Find(reward => IsBalance(reward, balanceType))?.Count ?? 0;
        return $"{count.GetSignString()}{Math.Abs((long)count)}";
    }

    protected abstract IRewardsProvider GetRewardsProvider();

    /// <summary>Adds what lies on the slot.</summary>
    protected IRewardsProvider GetInslotRewardsProvider(IRewardsProvider provider) =>
        InSlotItem.HasInnerItem ? new InnerItemRewardsProvider(provider, InSlotItem) : provider;

    static bool IsBalance(RewardEntity reward, string currency) =>
        reward is BalanceRewardData balance && balance.BalanceType.Equals(currency, StringComparison.OrdinalIgnoreCase);

    // ---- the token -------------------------------------------------------------------------

    public void ActorEnter() => ActorEntered?.Invoke();
    public void ActorExit() => ActorExited?.Invoke();

    public void SetOccupiedByActor(bool isOccupied)
    {
        IsOccupiedByActor = isOccupied;
        if (isOccupied)
        {
            InSlotItem.HoldForToken();
            OccupyByActorStarted?.Invoke();
            OnOccupationByActorStarted();
        }
        else
        {
            OccupyByActorEnded?.Invoke();
            OnOccupationByActorEnded();
        }
    }

    /// <summary>To be called in the moment in which the rewards of a landing are given.</summary>
    public void RiseRewardsApplied()
    {
        InSlotItem.ClearPaidItem();
        DoOnRewardApplied();
    }

    /// <summary>Gives way under the token and comes back.</summary>
    public void Push(float duration, float depth)
    {
        if (View?.Container is not { } container) return;
        new Sequence(container)
            .Append(container.MoveLocalYTo(depth, duration / 2).SetEase(Ease.OutCubic))
            .Append(container.MoveLocalYTo(0, duration / 2).SetEase(Ease.InCubic));
    }

    protected virtual void DoOnRewardApplied() { }
    protected virtual void OnOccupationByActorStarted() { }
    protected virtual void OnOccupationByActorEnded() { }

    // ---- what it shows ---------------------------------------------------------------------

    public void Update()
    {
        if (!_isLookHeld) Updated?.Invoke();
    }

    /// <summary>While its rewards fly, the slot looks as if it had not paid yet.</summary>
    public virtual void HoldLook(bool isHeld)
    {
        _isLookHeld = isHeld;
        InSlotItem.HoldLook(isHeld);
        Update();
    }

    public void ActualizeInnerSlotItem(bool withAnimation) => InSlotItem.Actualize(withAnimation);
    public void LiftInSlotItem() => InSlotItem.Lift();
    public void TryHideInSlotItem() => InSlotItem.SetVisible(withAnimation: false, hasInnerItem: false);

    protected string Localize(string key) => Services.Localization.Get(key);
}

/// <summary>A slot that harms a player without a shield. The shield is used up at the end of the roll.</summary>
public abstract class PenaltySlotViewModel(RingrollSlotConfig config, SlotContainerViewModel container, SlotServices services, IInventoryService inventory)
    : BaseSlotViewModel(config, container, services)
{
    public event Action? Protected, Trapped;

    protected sealed override void OnOccupationByActorStarted()
    {
        bool hasShield = inventory.HasItem(InventoryItemTypeEnum.shield);
        (hasShield ? Protected : Trapped)?.Invoke();
        DoAfterOccupationByActorStarted(hasShield);
    }

    protected virtual void DoAfterOccupationByActorStarted(bool hasShield) { }
}

public static class RingrollUtils
{
    /// <summary>The slots that a shield protects from.</summary>
    public static bool IsPunishment(SlotTypeEnum slotType) => slotType is SlotTypeEnum.Jail or SlotTypeEnum.Percent or SlotTypeEnum.Catapult;
}

/// <summary>What every slot needs.</summary>
/// <param name="SlotViews">The slots' looks, by <see cref="RingrollSlotConfig.TemplateName"/>.</param>
/// <param name="ItemViews">What can lie on a slot.</param>
public sealed record SlotServices(
    ITemplatesPool SlotViews, ITemplatesPool ItemViews, IRollMultiplierService Multipliers, ILocalizationService Localization, IProfileService Profile,
    IInSlotItemsService InSlotItems, ILogsService Logs);
