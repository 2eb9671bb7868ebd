using Client.Gameplay.Ringroll.Roll;
using Core.UI.Localization;
using Core.UI.Popups;
using Core.UI.Screens;
using Gameplay.Conditions;
using Gameplay.Rewards;
using Gameplay.Rewards.Kinds;
using Services.Commands;
using Services.Commands.Server;
using Services.Configuration;
using Services.Database.DbContext;
using Services.Profile;
using Services.Store;
using Services.Store.Products;

namespace Features.PiggyBank;

/// <summary>The bank that fills with every roll, for sale as a whole.</summary>
public interface IPiggyBankService : IService
{
    /// <summary>Whether it can be offered to a player who is short of a currency.</summary>
    bool IsPiggyBankAvailable { get; }

    string PurchasePriceText { get; }

    /// <summary>A new list at each reading.</summary>
    List<RewardEntity> CurrentRewards { get; }

    /// <summary>The main reward as text, with its sign and icon.</summary>
    string MainRewardInfo { get; }

    RewardEntity? MainReward { get; }
    int MainRewardCount { get; }

    /// <summary>How full it is of its main reward, from 0 to 1.</summary>
    float Fullness { get; }

    event Action? RewardChanged;

    /// <param name="successPurchaseCallback">
    /// Gets the rewards, which the player receives within the same call. Returns true if it shows them itself; otherwise the usual window does.
    /// </param>
    void RequestPurchase(string requestPoint, Func<List<RewardEntity>, bool> successPurchaseCallback);

    /// <summary>Queues the popup that sells it.</summary>
    DefaultServerCommandRequest ScheduleOpenPiggyBankPopup(string requestPoint, CommandRunParams runParams);

    void ResetRewards();
}

public sealed class PiggyBankService(IRegs regs, ServiceInitParams? serviceInitParams, ILogsService logsService)
    : Service(serviceInitParams, logsService), IPiggyBankService, IIAPRewardsApplier
{
    readonly IConfigProxy<PiggyBankConfig> _config = regs.Config<PiggyBankConfig>(PiggyBankProjectConfigKeyEnum.Economy_PiggyBankConfig);
    readonly IConfigProxy<IAPProductConfigsCollection> _products =
        regs.Config<IAPProductConfigsCollection>(PiggyBankProjectConfigKeyEnum.Economy_PiggyBankProductConfig);
    Func<List<RewardEntity>, bool>? _successPurchaseCallback;

    public event Action? RewardChanged;

    public bool IsPiggyBankAvailable => IsReady && Availability.IsPassed;
    public List<RewardEntity> CurrentRewards => [.. Bank.CollectedRewards.Select(static collected => new BalanceRewardData(collected.Key, collected.Value))];
    public RewardEntity? MainReward =>
        CurrentRewards.Find(reward => reward is BalanceRewardData balance && balance.BalanceType == _config.Config.MainRewardBalanceType);
    public string MainRewardInfo => MainReward?.ToBeautyString() ?? "0";
    public int MainRewardCount => MainReward?.Count ?? 0;

    public float Fullness => Array.Find(_config.Config.PrizeDescriptions, prize => prize.RewardBalanceType == _config.Config.MainRewardBalanceType)
        is { MaxValue: > 0 } main ? MathF.Min((float)MainRewardCount / main.MaxValue, 1) : 0;

    public string PurchasePriceText
    {
        get
        {
            if (Store.TryGetStoreSpecificProductId(MainProduct.Id, out string? id)) return Store.GetPriceInfo(id).PriceString;
            LogsService.Error($"Can't get price info for product {MainProduct.Id}");
            return "";
        }
    }

    IGameConditionsService Conditions => field ??= regs.Need<IGameConditionsService>();
    IIAPService Store => field ??= regs.Need<IIAPService>();
    IProfileService Profile => field ??= regs.Need<IProfileService>();
    IRewardsService Rewards => field ??= regs.Need<IRewardsService>();
    ILocalizationService Localization => field ??= regs.Need<ILocalizationService>();
    IPopupsService Popups => field ??= regs.Need<IPopupsService>();
    IEventBus EventBus => field ??= regs.Need<IEventBus>();
    IGameUIService Screens => field ??= regs.Need<IGameUIService>();
    IDatabaseService Database => field ??= regs.Need<IDatabaseService>();

    ConditionRuntime Availability => field ??=
        Conditions.CreateConditionModel(regs.Config<GameConditionConfig>(PiggyBankProjectConfigKeyEnum.PiggyBankButtonEnabled).Config);

    IAPProductConfig MainProduct => _products.Config.Configs![0];
    PiggyBankProfileComponent Bank => Profile.GetProfileComponent<PiggyBankProfileComponent>();

    public void RequestPurchase(string requestPoint, Func<List<RewardEntity>, bool> successPurchaseCallback)
    {
        _successPurchaseCallback = successPurchaseCallback;
        Store.Purchase(new(MainProduct.GetStoreSpecificProductId(Store.AppStoreName), requestPoint));
    }

    /// <summary>Gives the rewards and empties the bank before this returns, so that one save holds both, and the record of the purchase.</summary>
    public void ApplyRewards(RewardEntity[] rewards)
    {
        var collected = CurrentRewards;
        bool isShown = _successPurchaseCallback?.Invoke(collected) == true;
        if (isShown) _successPurchaseCallback = null;
        Rewards.Receive(new(
            collected, isShown ? PiggyBankPopupViewModel.RequestPoint : nameof(PiggyBankService), PopupType: isShown ? null : new GettingRewardsPopupId(),
            Title: Localization.Get("PIGGYBANK_TITLE")));
        ResetRewards();
    }

    public DefaultServerCommandRequest ScheduleOpenPiggyBankPopup(string requestPoint, CommandRunParams runParams) =>
        Popups.OpenPopupByServerRequest(new PiggyBankPopupId(), new PiggyBankPopupOpenParams(CurrentRewards, requestPoint), runParams);

    public void ResetRewards()
    {
        Bank.ResetCollectedValues();
        RewardChanged?.Invoke();
    }

    protected override Task InitAsyncInternal()
    {
        EventBus.Subscribe<DiceRollGameEvents.DiceRollStartEvent>(roll => Fill(roll.DiceRollInfo.MultiplierInfo.TotalMultiplier));
        Bank.DataComponentChanged += (_, _) => RewardChanged?.Invoke();
        // The event of the service keeps it alive.
        _ = new PiggyBankCTAButtonViewModel(
            regs.Config<PiggyBankCTAButtonConfig>(PiggyBankProjectConfigKeyEnum.Economy_PiggyBankCTAButton).Config.Info!, this, Screens, Database,
            Localization, LogsService);
        Ready();
        return Task.CompletedTask;
    }

    void Fill(int multiplier)
    {
        foreach (var prize in _config.Config.PrizeDescriptions)
        {
            if (prize.ActionId != PiggyBankTrackActionEnum.DiceRoll) continue;
            Bank.SetCollectedValue(prize.RewardBalanceType, prize.Fill(Bank.GetCollectedRewardValue(prize.RewardBalanceType), multiplier));
            RewardChanged?.Invoke();
        }
    }
}
