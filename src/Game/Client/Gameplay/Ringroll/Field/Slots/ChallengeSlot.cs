using Client.Gameplay.Ringroll.Challenges;
using Client.Gameplay.Ringroll.Field.Slots.Rewards;
using Core.UI;
using Gameplay.Currencies;

namespace Client.Gameplay.Ringroll.Field.Slots;

public sealed record ChallengeRingrollSlotConfig : RingrollSlotConfig
{
    public ChallengeRingrollSlotConfig() { }

    public ChallengeRingrollSlotConfig(SlotFormTypeEnum formType, string titleKey, string tooltipKey)
        : base(formType, SlotTypeEnum.Challenge, tooltipKey) => TitleKey = titleKey;

    public string TitleKey { get; init; } = "";
}

/// <summary>Starts the tower or the lucky box.</summary>
public sealed class ChallengeSlotViewModel(
    ChallengeRingrollSlotConfig config, SlotContainerViewModel container, SlotServices services, IChallengeService challengeService)
    : BaseSlotViewModel(config, container, services)
{
    public string GetTitle() => Localize(config.TitleKey);

    protected override IRewardsProvider GetRewardsProvider() =>
        new ChallengeRewardsProvider(Services.Profile, challengeService, MultiplierService.GetCurrentMultiplierInfo());
}

/// <summary>The slot that starts a challenge.</summary>
public sealed class ProfitSlotView : SlotView<ChallengeSlotViewModel>
{
    public EngineEventString ProfitInfoChanged { get; } = new();
    public EngineEventString TitleChanged { get; } = new();

    protected override void AfterUpdated(ChallengeSlotViewModel model)
    {
        ProfitInfoChanged.Invoke(model.GetBalanceRewardInfo(GameCurrencyConsts.GOLD));
        TitleChanged.Invoke(model.GetTitle());
    }
}
