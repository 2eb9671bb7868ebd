using Client.Gameplay.Ringroll.Rewards;
using Gameplay.Currencies;
using Services.Profile.Inventory;

namespace Client.Gameplay.Ringroll.Field.Items.Kinds;

/// <summary>Takes a share of the player's gold.</summary>
public sealed class PercentSlotViewModel : PenaltySlotViewModel
{
    const float AnimationLength = 0.85f;

    readonly PercentRingrollSlotConfig _config;
    readonly IGameCurrencyService _currencies;
    readonly IRingrollActivity _board;

    public PercentSlotViewModel(
        PercentRingrollSlotConfig config, SlotContainerViewModel container, SlotServices services, IInventoryService inventory,
        IGameCurrencyService currencies, IRingrollActivity board)
        : base(config, container, services, inventory)
    {
        (_config, _currencies, _board) = (config, currencies, board);
        currencies.PercentService.Updated += Update;
    }

    public string GetTitle() => Localize(_config.TitleKey);

    protected override IRewardsProvider GetRewardsProvider() => new PercentRewardsProvider(_currencies);

    protected override void DoAfterOccupationByActorStarted(bool hasShield) =>
        _board.ActorViewController.PlayAnimation(new(hasShield ? "protected" : "trapped", AnimationLength));
}
