using Client.Gameplay.Ringroll.Field.Items.Kinds;
using Client.Gameplay.Ringroll.Rent.Houses;
using Core.UI;

namespace Client.Gameplay.Ringroll.Field.Items.Views;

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
