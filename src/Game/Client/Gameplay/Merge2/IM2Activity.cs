using System.Numerics;
using Client.Gameplay.Merge2.CellCommands;
using Client.Gameplay.Merge2.Drops;
using Client.Gameplay.Merge2.Holding;
using Client.Gameplay.Merge2.Inputs;
using Client.Gameplay.Merge2.Lifecycle;
using Client.Gameplay.Merge2.Merge2Field;
using Client.Gameplay.Merge2.Missions;
using Client.Gameplay.Merge2.Orders;
using Client.Gameplay.Merge2.Profiles;
using Client.Gameplay.Merge2.Selection;
using Client.Gameplay.Merge2.UIs;
using Core.Audio;
using Core.Cameras;
using Core.UI.Tooltips;
using Gameplay.Rewards;
using Services.Configuration;
using Services.Profile;
using Services.Profile.Inventory;

namespace Client.Gameplay.Merge2;

/// <summary>
/// The merge board: what its own parts share, and what the rest of the game sees of it. The collaborators that can be set are set while it starts up.
/// What is scheduled runs as a cell command, one after the other; most player actions are ignored while one is queued or running.
/// </summary>
public interface IM2Activity : IActivity, IActivityRoot
{
    IRegs Regs { get; }
    IM2HoldItemRenderer HoldRenderer { get; set; }
    IMerge2Lifecycle Lifecylcle { get; set; }

    /// <summary>Null before the first initialisation, or when the cell template is missing.</summary>
    IM2FieldController? FieldController { get; set; }

    IMerge2CommandsProcessor CommandsProcessor { get; set; }
    IMerge2OrdersController OrdersController { get; set; }
    IMerge2DropsController DropsController { get; set; }
    IM2ActivityScreenController? ActivityScreenController { get; set; }
    IM2MissionsController Merge2MissionsController { get; set; }
    IM2InputService Input { get; set; }
    IMerge2CellSelector Selector { get; set; }
    IAudioService AudioService { get; }
    ITooltipsService TooltipsService { get; }
    IProfileService ProfileService { get; }
    RegistryProfileComponent RegistryProfileComponent { get; }
    Merge2ProfileComponent Merge2ProfileComponent { get; }

    /// <summary>The share of blocked cells already opened.</summary>
    float BlocksProgressNormalized { get; }

    string BlocksProgressInfoText { get; }

    /// <summary>Cells that are still blocked.</summary>
    int BlocksElapsedCount { get; }

    int BlocksTotalCount { get; }

    /// <summary>The first level is 1.</summary>
    int CurrentLevelIndex { get; }

    event Action? Entered;

    /// <summary>Raised after every completed cell command.</summary>
    event Action? AnythingChanged;

    IIndexedConfigProvider<int, M2LevelConfig> LevelConfigProvider { get; }
    IM2ContentItemProvider ContentItemViewProvider { get; set; }
    IM2ContentItemFlyAnimator ContentItemFlyAnimator { get; set; }
    ICameraService CameraService { get; }
    bool IsCurrentLevelCompleted { get; }

    /// <summary>The stock: inventory entries that are merge items, by id.</summary>
    Dictionary<string, InventoryItemData> ProfileMerge2InventoryItems { get; }

    /// <summary>How many items still lie under blocks, by the first item of their chain.</summary>
    Dictionary<M2ContentEnum, int> AllNeededBaseItemTypesInCurrentLevel { get; }

    /// <summary>False until the mode is initialised; asking starts that.</summary>
    bool HasAnythingToDo { get; }

    int GlobalGameProgressLevelIndex { get; }
    IEventBus EventBusInst { get; }
    bool HasAnyContentItemDiscoverRewardToClaim { get; }

    void TryCompleteOrder(int orderSequenceIndex);
    bool TryDropItemToField(string dropItemId);
    void ScheduleRemoveContentFromField(int cellIndex, Vector3 inputPoint, bool isImmediate);

    /// <summary>Finds an open cell for every item; false, and no cells, when one is missing.</summary>
    bool GetMatchedCellItems(IReadOnlyList<M2ContentEnum> items, out List<M2CellModel> cells);

    void ScheduleCancelDrop(M2CellModel holdingCell, M2CellModel? hoveredCell, Vector3 inputPoint);
    void ScheduleMoveContent(M2CellModel holdingCell, M2CellModel targetCell);
    void ScheduleMergeContent(M2CellModel holdingCell, M2CellModel targetCell, Vector3 inputPoint);

    /// <summary>Merges at once: for the commands that show it.</summary>
    void DoMergeContent(M2CellModel holding, M2CellModel toCell);

    void ScheduleSwapContent(M2CellModel holdingCell, M2CellModel hoveredCell);
    void ScheduleBrokeBlockAndMergeContent(M2CellModel holdingCell, M2CellModel hoveredCell);
    void ScheduleCancelDropImmediate(M2CellModel holdingCell, M2CellModel? hoveredCell);
    void ScheduleRebuildOrderViews(OrdersChangeInfo changeInfo);
    void ScheduleSwitchToNextLevel();
    void ReturnSelectedContentFieldToDrop();

    /// <summary>Puts the cell's item back into the stock.</summary>
    void RemoveCellContent(M2CellModel? cell);

    void SellSelectedContent();
    void SellCellContent(M2CellModel? cell);
    bool TryMergeRandomContent();
    List<RewardEntity> GetCellSellReward(M2ContentEnum item);
    M2ContentDiscoverStateEnum GetContentDiscoverState(M2ContentEnum item);
    void SetContentInfoItemState(M2ContentEnum item, M2ContentDiscoverStateEnum state);
    void ClaimContentInfoItemReward(M2ContentEnum item, Vector3 sourcePoint);
    string GetDiscoverRewardText(M2ContentEnum item);

    /// <summary>Whether any item of the same chain has one.</summary>
    bool HasContentItemDiscoverRewardToClaim(M2ContentEnum item);

    void ClaimRandomContentItemDiscoverReward();
}
