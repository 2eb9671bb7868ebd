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
using Services.Profile;

namespace Client.Gameplay.Merge2;

/// <summary>
/// The merge board, as its own parts and the rest of the game see it. The properties with a setter are null until the board has started. The
/// operations on the board are declared in four interfaces, each implemented by a class of its own.
/// </summary>
public interface IM2Activity : IActivity, IM2Levels, IM2CellActions, IM2OrderActions, IM2StockActions
{
    IRegs Regs { get; }
    IM2HoldItemRenderer HoldRenderer { get; set; }
    IMerge2Lifecycle Lifecylcle { get; set; }
    IM2FieldController FieldController { get; set; }
    IMerge2CommandsProcessor CommandsProcessor { get; set; }
    IMerge2OrdersController OrdersController { get; set; }
    IMerge2DropsController DropsController { get; set; }
    IM2ActivityScreenController ActivityScreenController { get; set; }
    IM2MissionsController Merge2MissionsController { get; set; }
    IM2InputService Input { get; set; }
    IMerge2CellSelector Selector { get; set; }
    IM2ContentItemProvider ContentItemViewProvider { get; set; }
    IM2ContentItemFlyAnimator ContentItemFlyAnimator { get; set; }

    IAudioService AudioService { get; }
    ITooltipsService TooltipsService { get; }
    ICameraService CameraService { get; }
    IEventBus EventBusInst { get; }
    IProfileService ProfileService { get; }
    RegistryProfileComponent RegistryProfileComponent { get; }
    Merge2ProfileComponent Merge2ProfileComponent { get; }

    /// <summary>Where the cell's middle is seen, in pixels.</summary>
    Vector3 GetScreenCoords(M2CellModel cell);

    /// <summary>The highest room that the player has reached.</summary>
    int GlobalGameProgressLevelIndex { get; }

    /// <summary>Whether a visit is worthwhile. False until the mode is initialised, which a read starts as soon as the player may enter it.</summary>
    bool HasAnythingToDo { get; }

    event Action? Entered;

    /// <summary>Raised after every completed cell command, and when the mode has been built before the first visit.</summary>
    event Action? AnythingChanged;
}
