namespace Client.Gameplay.Ringroll.Jail.Screens;

/// <summary>Where a visit stands. States that end in "ing" wait for something.</summary>
public enum JailScreenViewStateEnum
{
    None = 0,
    Started = 1,
    Starting = 2,
    WaitingForRoll = 3,
    RollStarted = 4,
    Rolling = 5,
    RollResultReceived = 6,
    RollCheckingResult = 7,
    TryRetry = 8,
    Success = 9,
    Successing = 10,
    Exit = 11,
    Exited = 12,
    ReadyToInteract = 13,
    SwitchToFail = 14,
    Failing = 15,
}
