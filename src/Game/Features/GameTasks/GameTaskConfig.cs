using Client.Gameplay.Ringroll.Field.Slots;
using Core.UI.Localization;
using Core.Utilities;
using Gameplay.Rewards;
using Services.JsonSerialization;

namespace Features.GameTasks;

/// <summary>Something to do a number of times, and the points for it.</summary>
public abstract class GameTaskConfig(
    GameTaskTypeEnum type, string id, int targetValue, RewardEntity? reward, GameTaskStateEnum defaultState = GameTaskStateEnum.None, string? locKey = null)
{
    [JsonMember("locKey")] string? TitleKey { get; set; } = locKey;

    /// <summary>Key of the title.</summary>
    public string LocKey => string.IsNullOrEmpty(TitleKey) ? Id : TitleKey;

    /// <summary>The kind as the configuration writes it.</summary>
    public string Type { get; private set; } = type.ToString();

    /// <summary>Points for the bar.</summary>
    public RewardEntity? Reward { get; private set; } = reward;

    public GameTaskStateEnum DefaultState { get; private set; } = defaultState;
    public string Id { get; private set; } = id;
    public int TargetValue { get; private set; } = targetValue;

    public GameTaskTypeEnum TypeParsed => Enum.TryParse(Type, ignoreCase: true, out GameTaskTypeEnum kind) ? kind : GameTaskTypeEnum.CollectCurrency;

    public override string ToString() => $"[{Id}: {Type} × {TargetValue}]";

    public virtual string GetTitleText(ILocalizationService localizationService) => localizationService.Get(LocKey);
}

public sealed class CollectCurrencyTaskConfig(string id, int targetValue, RewardEntity? reward, string currency)
    : GameTaskConfig(GameTaskTypeEnum.CollectCurrency, id, targetValue, reward)
{
    public CollectCurrencyTaskConfig() : this("", 0, null, "") { }

    [JsonMember("currency")] public string CurrencyParsed { get; private set; } = currency;
}

public sealed class ArriveAtSlotTaskConfig(string id, int targetValue, RewardEntity? reward, SlotTypeEnum slotType)
    : GameTaskConfig(GameTaskTypeEnum.ArriveAtSlot, id, targetValue, reward)
{
    public ArriveAtSlotTaskConfig() : this("", 0, null, SlotTypeEnum.Go) { }

    public string SlotType { get; private set; } = slotType.ToString();

    public SlotTypeEnum SlotTypeParsed => Enum.TryParse(SlotType, out SlotTypeEnum slot) ? slot : SlotTypeEnum.Go;
}

public sealed class BuildRoomStepTaskConfig(string id, int targetValue, RewardEntity? reward)
    : GameTaskConfig(GameTaskTypeEnum.RoomBuildStep, id, targetValue, reward)
{
    public BuildRoomStepTaskConfig() : this("", 0, null) { }
}

public sealed class M2MergeItemTaskConfig(string id, int targetValue, RewardEntity? reward)
    : GameTaskConfig(GameTaskTypeEnum.M2MergeItem, id, targetValue, reward)
{
    public M2MergeItemTaskConfig() : this("", 0, null) { }
}

public sealed class M2SellItemTaskConfig(string id, int targetValue, RewardEntity? reward)
    : GameTaskConfig(GameTaskTypeEnum.M2SellItem, id, targetValue, reward)
{
    public M2SellItemTaskConfig() : this("", 0, null) { }
}

public sealed class M2CompleteOrderTaskConfig(string id, int targetValue, RewardEntity? reward)
    : GameTaskConfig(GameTaskTypeEnum.M2CompleteOrder, id, targetValue, reward)
{
    public M2CompleteOrderTaskConfig() : this("", 0, null) { }
}

public sealed class ReachTowerHeightTaskConfig(string id, int targetValue, RewardEntity? reward, int targetHeight)
    : GameTaskConfig(GameTaskTypeEnum.ReachTowerHeight, id, targetValue, reward)
{
    public ReachTowerHeightTaskConfig() : this("", 0, null, 0) { }

    public int TargetHeight { get; private set; } = targetHeight;
    public int TowerHeight => TargetHeight;

    public override string GetTitleText(ILocalizationService localizationService) => base.GetTitleText(localizationService).FormatSafely(TargetHeight);
}

/// <summary>The kinds of tasks. Their names are the "type" of a task in JSON.</summary>
public enum GameTaskTypeEnum
{
    CollectCurrency = 20,
    ArriveAtSlot = 40,
    RoomBuildStep = 80,
    M2MergeItem = 100,
    M2SellItem = 110,
    M2CompleteOrder = 120,
    ReachTowerHeight = 140,
}
