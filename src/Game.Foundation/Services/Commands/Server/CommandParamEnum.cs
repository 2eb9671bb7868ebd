namespace Services.Commands.Server;

/// <summary>The keys of a request's parameters. The end of a name tells the kind of its value.</summary>
public enum CommandParamEnum
{
    MultiplierInt = 1,
    PointString = 2,
    DialogIdString = 6,
    TutorialIdString = 8,
    TutorialTypeString = 9,
    TutorialShowPointString = 10,
    CutsceneIdString = 20,
    CommandIdString = 100,
    ControllerNameString = 110,
    ControllerIsOnBool = 111,
    CameraFocusTargetId = 112,
    CameraFocusDurationFloat = 113,
    PopupTypeString = 200,
    PopupOpenParamsObject = 202,
    PopupUidString = 204,
    RoomSwitchParamsObject = 300,
    HardPurchaseProductId = 400,
    HardPurchaseRequestPoint = 401,
}
