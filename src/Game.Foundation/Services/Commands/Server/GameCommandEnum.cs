namespace Services.Commands.Server;

/// <summary>The names of requests and of the commands that they become.</summary>
public enum GameCommandEnum
{
    None = 0,
    Generic = 1,
    SwitchGameplayState = 2,
    TryBuildRoomStep = 3,
    CompleteChargerSlot = 4,
    GoToJail = 5,
    TryAutoroll = 6,
    StartTower = 7,
    SetControllerVisible = 8,
    CompleteRoom = 9,
    GoToNextRoom = 10,
    GoToPreviousRoom = 11,
    CheckRewardsByPushTap = 12,
    GetHiddenPrize = 13,
    ShowPopup = 14,
    HidePreloader = 15,
    ShowDialog = 16,
    FocusCameraOnCoords = 17,
    ShowTutorial = 18,
    PurchaseRollDice = 19,
    ShowCutscene = 20,
    StartCheckOfRoomSwitching = 21,
    ExitRoomOfRoomSwitching = 22,
    EnterRoomOfRoomSwitching = 23,
    PostEnterCheckOfRoomSwitching = 24,
    HardPurchase = 25,
    StartLuckyBox = 26,
}
