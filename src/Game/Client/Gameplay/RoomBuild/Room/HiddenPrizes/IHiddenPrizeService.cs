using Services.Commands;

namespace Client.Gameplay.RoomBuild.Room.HiddenPrizes;

/// <summary>The prizes that finished rooms hide, each found anew after a wait.</summary>
public interface IHiddenPrizeService : IService
{
    event Action? PrizeReadyStateChanged;

    int TotalCooldownDurationSec { get; }
    bool IsThereAnyHiddenPrizeToGet { get; }
    bool IsHiddenPrizeInCurrentRoomReadyToGet { get; }
    HashSet<int> RoomIndexesReadyToGetHiddenPrize { get; }

    void RestartHiddenPrizeTimer(RoomIdEnum roomId);

    /// <summary>The seconds still to wait.</summary>
    int GetHiddenRewardTimeElapsedSec(RoomIdEnum roomId);

    HiddenPrizeStateEnum CurrentRoomHiddenPrizeState { get; }

    void StartHiddenPrizeTimer(RoomIdEnum roomId);

    /// <summary>Asks the player to look for the prize. In the first rooms the camera also moves to it.</summary>
    void TryToSearchReward();

    void SkipPrizeCooldown(RoomIdEnum roomId);

    /// <summary>Moves the prize to another of the room's places.</summary>
    void ChangeCurrentRoomSlotIndex(RoomIdEnum roomId, int delta);

    void SetHiddenPrizeReadyToGet(RoomIdEnum roomId);

    /// <summary>Opens the prize, pays it out and begins the next wait.</summary>
    void ReceiveCurrentRewards(SingleCallback<CommandResult> callback);
}
