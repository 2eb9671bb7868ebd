using Client.Gameplay.RoomBuild.Room.Data;
using Client.Gameplay.RoomBuild.Room.Events;
using Client.Gameplay.RoomBuild.Room.Profile;
using Client.Gameplay.RoomBuild.Room.StepPointer;
using Client.Gameplay.RoomBuild.Room.Views;
using Gameplay.Currencies;
using Gameplay.Currencies.Purchases;
using Gameplay.Rewards;

namespace Client.Gameplay.RoomBuild.Room;

/// <summary>
/// The rules of building rooms, and the change from one to the next. A room's id names its theme; its index, from 1, tells when it was first visited.
/// The build step of a new room is 1, and the next step to buy is the one after it. Asking about a room stores a record for it.
/// </summary>
public interface IRoomService : IService
{
    event Action? AnythingChanged;
    event Action<RoomStateChangeInfo>? RoomStateChanged;
    event Action<RoomStepChangeInfo>? RoomStepChanged;
    event Action<RoomChangeParams>? RoomIndexChangeStarted;
    event Action? RoomIndexChangePrevRoomDisposed;
    event Action<RoomIdEnum>? RoomIndexChangeNextRoomViewCreated;
    event Action<RoomChangeParams>? RoomIndexChangeEnded;

    IActivityRoot ActivityRoot { get; }
    int MaxAvailableRoomIndex { get; }
    RoomIdEnum CurrentRoomId { get; }
    RoomConfig? CurrentRoomConfig { get; }

    /// <summary>The newest room that the player has reached.</summary>
    RoomIdEnum LatestRoomId { get; }

    int SelectedRoomBuildStep { get; }
    int CurrentRoomMaxBuildStep { get; }
    RoomData CurrentRoomData { get; }
    IReadOnlyDictionary<RoomIdEnum, RoomData> AllRoomDatas { get; }
    RoomStepTypeEnum CurrentRoomStepType { get; }

    /// <summary>Where a hidden prize can stand; null before the room was first shown.</summary>
    IReadOnlyList<Transform>? CurrentRoomSlots { get; }

    bool IsNewRoomWaitingToStart { get; }

    /// <summary>No room follows the current one.</summary>
    bool IsLastRoom { get; }

    int CurrentRoomIndex { get; }
    int LatestRoomIndex { get; }
    string CurrentRoomLevelNameLocalized { get; }

    /// <summary>False for a while from the start of a change of room. A slow room may still be loading after that.</summary>
    bool IsIdle { get; }

    bool IsNextBuildStepAvailable { get; }
    bool IsThereAnyActiveBlock { get; }

    bool TryGetRoomStepViewModel(
        RoomIdEnum roomId, int stepIndex, [System.Diagnostics.CodeAnalysis.NotNullWhen(true)] out BaseRoomStepViewModel? stepViewModel);

    RewardEntity[] GetRoomRewards(RoomIdEnum roomId);

    /// <summary>Refused unless <see cref="IsIdle"/>.</summary>
    bool TryChangeRoomStep(int delta);

    /// <summary>
    /// Goes that many rooms further. The callback runs when the room is shown. False, and no callback, if there is no such room, or unless
    /// <see cref="IsIdle"/>.
    /// </summary>
    bool TryChangeRoomIndex(int delta, Action? callback);

    void UpdateRoomState();
    bool IsRoomDone(RoomIdEnum roomId);
    RoomStateEnum GetRoomState(RoomIdEnum roomId);
    RoomConfig? GetRoomConfig(RoomIdEnum roomId);
    IRoomPointer RoomPointer { get; }
    Price? GetRoomBuildStepPrice(RoomIdEnum roomId, int buildStep);
    Price? GetCurrentRoomNextStepPrice();
    bool IsAllBlocksUnblocked { get; }

    /// <summary>Also true when nothing is left to unblock.</summary>
    bool IsEnoughToUnblockNextRoomBlock();

    /// <summary>Advances the room by the step that has been paid, and gives the step's rewards.</summary>
    void BuildRoomStep(Callback callback);

    RoomData GetRoomDataById(RoomIdEnum roomId);
    int GetRoomIndex(RoomIdEnum roomId);
    RoomIdEnum GetRoomIdByIndex(int roomIndex);
    RoomStateEnum CurrentRoomState { get; }

    /// <summary>Raises no event for the change, except when it begins the room.</summary>
    void SetCurrentRoomStateInternal(RoomStateEnum roomState);

    void TryChangeCurrentRoomStateWithEventRise(RoomStateEnum newRoomState);
    void DoOnBuildModeActive(bool isBuildModeActive);
    RoomStepTypeEnum NextStepType { get; }
    bool IsEnoughToPurchaseNextBuildStep { get; }

    /// <summary>How many are missing.</summary>
    int KeysCountNeedToUnblockNextRoomBlock { get; }

    int CurrentRoomSlotsCount { get; }
    RoomIdEnum MaxAvailableRoomId { get; }
    bool IsEnoughToBuildAnyStep(int roomIndex);
    PurchaseRequestDescription? GetCurrentRoomNextBuildStepPurchaseDescription(string runPoint);
    IPurchaseStrategy? GetCurrentRoomNextStepPurchaseStrategy(string runPoint);

    /// <summary>Buys the next step and builds it.</summary>
    void RequestPurchaseNextBuildStep(PurchaseCallback callback);

    /// <summary>Shows the current room.</summary>
    Task StartAsync();

    /// <summary>Null for a room without configuration.</summary>
    RoomViewModel? GetRoomViewModel(RoomIdEnum roomId);

    void TryCompleteRoom(Action? callback);
    void ExitBuildRoomMode();
    BaseRoomStepViewModel? GetMaxRoomClosestStepViewModelIndexByType(RoomStepTypeEnum stepType);

    /// <summary>−1 when no such step is left.</summary>
    int GetClosestStepIndexByType(RoomIdEnum roomId, RoomStepTypeEnum stepType);

    int GetRoomBuildStep(RoomIdEnum roomId);

    /// <summary>In all rooms, including those that are still to come.</summary>
    int BuildStepsLeft { get; }
}
