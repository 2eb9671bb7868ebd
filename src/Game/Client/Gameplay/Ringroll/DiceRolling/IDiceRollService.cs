using Services.Commands;

namespace Client.Gameplay.Ringroll.DiceRolling;

public interface IDiceRollService
{
    /// <summary>True during a roll and while an automatic one is about to follow.</summary>
    bool IsRolling { get; set; }

    bool IsAutorollLocked { get; }

    /// <summary>Whether the dice balance covers one roll at the current base multiplier.</summary>
    bool IsRollLockAvailable { get; }

    event Action? RollLockStateChanged;
    event Action? RollingStateChanged;
    event Action? ActorArrivedAtDestination;

    /// <summary>Raised once the dice are known and before anything moves.</summary>
    event Action<DiceRollInfo>? DiceRdollStarted;

    void SetRollLocked(bool isLocked, Callback? callback);

    /// <summary>Buys and runs one roll; succeeds when the roll has ended.</summary>
    void PurchaseRollDice(string requestPoint, Callback callback);

    /// <summary>Gives back the dice of a roll that the end of the last run broke off before its slot had paid.</summary>
    void GiveBackBrokenOffRoll();

    /// <summary>Queues a roll. One asked for while another is queued or running is dropped, and its callback with it.</summary>
    void RequestRollDice(string point, SingleCallback<CommandResult> callback);

    /// <summary>Asks for the next roll while the lock is on, else ends the rolling state.</summary>
    void TryAutoroll(CallbackAction callback);
}
