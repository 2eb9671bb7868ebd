using Client.Gameplay.Ringroll.Field.Slots.Rewards;
using Core.UI;
using Gameplay.Rewards;
using Services.Configuration;

namespace Client.Gameplay.Ringroll.Field.Slots;

public sealed record GoConfig
{
    public MultipliedRewardsConfig Rewards { get; init; } = new();
}

public sealed record GoRingrollSlotConfig : RingrollSlotConfig
{
    public GoRingrollSlotConfig() { }

    public GoRingrollSlotConfig(SlotFormTypeEnum formType, string titleKey, string tooltipKey)
        : base(formType, SlotTypeEnum.Go, tooltipKey) => TitleKey = titleKey;

    public string TitleKey { get; init; } = "";
}

public sealed class GoSlotViewModel(RingrollSlotConfig config, SlotContainerViewModel container, SlotServices services, IConfigProxy<GoConfig> goConfig)
    : BaseSlotViewModel(config, container, services)
{
    protected override IRewardsProvider GetRewardsProvider() => new MultiplierRewardsProvider(
        GetInslotRewardsProvider(new DefaultRewardsProvider(goConfig.Config.Rewards.GetRewards(0, Services.Profile.GlobalProgressLevelInt))),
        MultiplierService);
}

public sealed class GoSlotView : SlotView<GoSlotViewModel>
{
    public EngineEventString InfoChanged { get; } = new();

    protected override void AfterUpdated(GoSlotViewModel model) => InfoChanged.Invoke(model.MainBalanceRewardInfo);
}
