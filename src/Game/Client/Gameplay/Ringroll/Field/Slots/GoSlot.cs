using Client.Gameplay.Ringroll.Field.Slots.Rewards;
using Core.UI;
using Gameplay.Rewards;
using Services.Configuration;
using Services.Profile;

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

public sealed class GoSlotViewModel : BaseSlotViewModel
{
    readonly IConfigProxy<GoConfig> _goConfig;

    public GoSlotViewModel(RingrollSlotConfig config, SlotContainerViewModel container, SlotServices services, IConfigProxy<GoConfig> goConfig)
        : base(config, container, services)
    {
        _goConfig = goConfig;
        // It pays more from room to room.
        EventBus.Instance.Subscribe<ProfileGameEvents.GlobalProgressLevelChangedEvent>(_ => Update());
    }

    protected override IRewardsProvider GetRewardsProvider() => new MultiplierRewardsProvider(
        GetInslotRewardsProvider(new DefaultRewardsProvider(_goConfig.Config.Rewards.GetRewards(0, Services.Profile.GlobalProgressLevelInt))),
        MultiplierService);
}

public sealed class GoSlotView : SlotView<GoSlotViewModel>
{
    public EngineEventString InfoChanged { get; } = new();

    protected override void AfterUpdated(GoSlotViewModel model) => InfoChanged.Invoke(model.MainBalanceRewardInfo);
}
