using Client.Gameplay.Ringroll.Field.Slots.Rewards;
using Client.Gameplay.Ringroll.Profile;
using Client.Gameplay.Ringroll.Rent;
using Client.Gameplay.Ringroll.Rent.Houses;
using Core.UI;
using Services.Database.PooledTemplates;
using Services.JsonSerialization;

namespace Client.Gameplay.Ringroll.Field.Slots;

public sealed record RentRingrollSlotConfig : RingrollSlotConfig
{
    public RentRingrollSlotConfig() { }

    public RentRingrollSlotConfig(SlotFormTypeEnum formType, string rentGroup, string tooltipKey)
        : base(formType, SlotTypeEnum.Rent, tooltipKey) => RentGroup = rentGroup;

    /// <summary>A name of <see cref="RentGroupEnum"/> in any letter case.</summary>
    public string RentGroup { get; init; } = "";

    /// <summary>0, which is no group, when the text names none.</summary>
    [JsonSkip]
    public RentGroupEnum RentGroupParsed => _rentGroupParsed ??= Enum.TryParse<RentGroupEnum>(RentGroup, ignoreCase: true, out var group) ? group : 0;

    [JsonSkip]
    public string TitleKey => "RENT_TITLE_" + RentGroupParsed.ToString().ToUpperInvariant();

    RentGroupEnum? _rentGroupParsed;
}

/// <summary>Pays rent, which rises with every house on the slot.</summary>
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

public sealed class RentSlotView : SlotView<RentSlotViewModel>
{
    public required RentHousesView RentHouses { get; init; }

    public EngineEventString TitleInfoChanged { get; } = new();
    public EngineEventString ProfitInfoChanged { get; } = new();
    public EngineEvent<Color> UpgradeAreaColorChanged { get; } = new();

    /// <summary>The next landing pays for the whole colour.</summary>
    public EngineEventBool ReadyToTakeChanged { get; } = new();

    public EngineEventString IndexChanged { get; } = new();

    protected override void OnInit(RentSlotViewModel model)
    {
        RentHouses.Init(model.RentHousesModel);
        IndexChanged.Invoke($"{model.SlotIndex}");
    }

    protected override void AfterUpdated(RentSlotViewModel model)
    {
        ProfitInfoChanged.Invoke(model.MainBalanceRewardInfo);
        ReadyToTakeChanged.Invoke(model.RentHousesModel.IsReadyToTake);
        UpgradeAreaColorChanged.Invoke(model.AreaColor);
        TitleInfoChanged.Invoke(model.Title);
    }
}
