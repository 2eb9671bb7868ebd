using Services.JsonSerialization;

namespace Services.Profile;

/// <summary>Why a save is asked for.</summary>
[JsonByName]
public enum SaveProfileLocationEnum
{
    AppPaused = 0,
    AppQuit = 10,
    ProfileChanged = 104,
    SoftCurChanged = 106,
    ForceSave = 108,
    SettingsSaveButton = 110,
    AutosaveByInterval = 120,
    IAPPurchaseSuccess = 130,
    Offers = 140,
    DiceRoll = 141,
}
