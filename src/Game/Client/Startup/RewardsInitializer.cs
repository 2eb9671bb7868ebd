using Core.Probabilities;
using Core.UI.Fly;
using Core.UI.Popups;
using Gameplay.Currencies;
using Gameplay.Rewards.Applying;
using Gameplay.Rewards.Kinds;
using Gameplay.Rewards.Popup;
using Newtonsoft.Json;
using Services.Analytics;
using Services.Configuration;
using Services.JsonSerialization;
using Services.Profile;
using Services.Profile.Inventory;

namespace Gameplay.Rewards;

public sealed class RewardsInitializer(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitArgs) : InitHandler(logsService)
{
    /// <summary>Every configuration that is read later may hold rewards.</summary>
    protected override void DoPreInstall() => regs.Need<IJsonParserService>().RegisterConverter<RewardEntity>(new RewardEntityConverter());

    protected override void DoInstallStep0()
    {
        regs.Need<IProjectConfigService>().RegisterDefaultValues(RewardConsts.DEFAULT_CONFIGS);
        var eventBus = regs.Need<IEventBus>();

        // Without lootboxes in the remote configuration there are none.
        var lootboxes = new LootboxesService(
            regs.Config<LootboxesConfig?>(RewardsProjectConfigKeyEnum.LootboxesConfig), regs.Need<IProbabilityService>());
        IRewardApplier[] appliers =
        [
            new BalanceRewardApplier(regs.Need<IGameCurrencyService>()),
            new CustomActionRewardApplier(eventBus),
            new InventoryRewardApplier(regs.Need<IInventoryService>()),
            new RegistryRewardApplier(regs.Need<IProfileService>()),
            new CallbackActionRewardApplier(),
        ];
        var applySteps = new ApplyOneRewardChainHandlerFactory(regs, LogsService);
        regs.Bind(applySteps);

        var service = new RewardsService(
            eventBus, lootboxes, regs.Need<IPopupsService>(), appliers, applySteps, regs.ResolveLazy<IFlyService>(),
            regs.Config<RewardsConfig?>(RewardsProjectConfigKeyEnum.RewardsConfig), serviceInitArgs, LogsService);
        service.CustomPopupRewardsAnimator = new FlyServicePopupRewardsAnimator(service);
        regs.Bind<IRewardsService>(service);
        regs.Bind(new RewardsPopupPresenterFactory(regs));

        // The event bus keeps it alive.
        if (regs.Resolve<IAnalyticsService>() is { } analytics) _ = new RewardReceivedAnalyticsPoint(analytics, eventBus);
    }
}

/// <summary>Reads a reward into the class of its kind.</summary>
public sealed class RewardEntityConverter : JsonCreationConverter<RewardEntity>
{
    protected override RewardEntity Create(Type objectType, JsonRecord record)
    {
        if (!Enum.TryParse(record.Text("type"), ignoreCase: true, out RewardTypeEnum type))
            throw new JsonSerializationException($"Unable to determine the reward type from JSON: {record}");

        return type switch
        {
            RewardTypeEnum.balance => new BalanceRewardData(),
            RewardTypeEnum.lootbox => new LootboxRewardData(),
            RewardTypeEnum.customAction => new CustomActionRewardData(),
            RewardTypeEnum.inventory => new InventoryRewardData(),
            RewardTypeEnum.callback => new CallbackRewardData(),
            RewardTypeEnum.registryint => new RegistryIntRewardData(),
            _ => new InSlotItemRewardData(),
        };
    }
}
