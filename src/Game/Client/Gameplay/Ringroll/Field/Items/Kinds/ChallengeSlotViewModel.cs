using Client.Gameplay.Ringroll.Challenges;
using Client.Gameplay.Ringroll.Rewards;

namespace Client.Gameplay.Ringroll.Field.Items.Kinds;

/// <summary>Starts the tower or the lucky box.</summary>
public sealed class ChallengeSlotViewModel(
    ChallengeRingrollSlotConfig config, SlotContainerViewModel container, SlotServices services, IChallengeService challengeService)
    : BaseSlotViewModel(config, container, services)
{
    public string GetTitle() => Localize(config.TitleKey);

    protected override IRewardsProvider GetRewardsProvider() =>
        new ChallengeRewardsProvider(Services.Profile, challengeService, MultiplierService.GetCurrentMultiplierInfo());
}
