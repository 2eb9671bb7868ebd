using Client.Gameplay.Ringroll.Profile;
using Client.Gameplay.Ringroll.Rent;
using Client.Gameplay.Ringroll.Rent.Houses;
using Client.Gameplay.Ringroll.Rewards;
using Services.Database.PooledTemplates;

namespace Client.Gameplay.Ringroll.Field.Items.Kinds;

/// <summary>Pays rent, the more houses stand on it.</summary>
public sealed class RentSlotViewModel : BaseSlotViewModel
{
    readonly RentRingrollSlotConfig _config;
    readonly IRentAreaColorProvider _colors;
    readonly IRentService _rents;

    public RentSlotViewModel(
        RentRingrollSlotConfig config, SlotContainerViewModel container, SlotServices services, IRentAreaColorProvider colors, IRentService rents,
        ITemplatesPool houses)
        : base(config, container, services)
    {
        (_config, _colors, _rents) = (config, colors, rents);
        RentHousesModel = new(SlotIndex, services.Profile, RentGroup, houses, rents);
        services.Profile.GetProfileComponent<RingrollProfileComponent>().RentChanged += change =>
        {
            if (change.Concerns(SlotIndex)) Update();
        };
    }

    public RentHousesViewModel RentHousesModel { get; }
    public RentGroupEnum RentGroup => _config.RentGroupParsed;
    public Color AreaColor => _colors.GetAreaColor(RentGroup);
    public string Title => Localize(_config.TitleKey);

    public override void HoldLook(bool isHeld)
    {
        base.HoldLook(isHeld);
        RentHousesModel.HoldLook(isHeld);
    }

    protected override IRewardsProvider GetRewardsProvider() =>
        new MultiplierRewardsProvider(GetInslotRewardsProvider(_rents.GetRentRewardsProvider(SlotIndex)), MultiplierService);

    protected override void DoOnRewardApplied()
    {
        if (RentHousesModel.IsReadyToTake) RentHousesModel.Reset();
        else _rents.TryIncrement(SlotIndex);
    }
}
