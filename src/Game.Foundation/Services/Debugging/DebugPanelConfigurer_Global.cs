using System.Globalization;
using Services.Profile;
using Services.UserInfo;

namespace Services.Debugging.RuntimeDebugs;

/// <summary>What belongs to no feature, such as the speed of the game.</summary>
public sealed class DebugPanelConfigurer_Global(IUserInfoService userInfoService, IEventBus eventBus) : DebugPanelConfigurer
{
    protected override string ROOT => "Debug/";

    protected override void AddPanelToConsole(IDebugConsole console)
    {
        Add("RESET TIME SCALE", static () => $"RESET TIME SCALE: {TimeScale}", static () => EngineTime.Scale = 1);
        Add("CHANGE TIME SCALE", static () => $"TIME SCALE +1: {TimeScale}", static () => EngineTime.Scale++);
        Add("CHANGE TIME SCALE -1", static () => $"TIME SCALE -1: {TimeScale}", static () => EngineTime.Scale--);
        console.AddInfo(ROOT, "PROFILE_INFO", () => $"Device: {userInfoService.DeviceUid}");
        Add("PATH_CLEAR_DATA", static () => "Clear Data", static () =>
        {
            Preferences.DeleteAll();
            Preferences.Save();
        });
        Add("Sync", static () => "Sync", () => eventBus.Fire(new ProfileGameEvents.SaveProfileEvent(SaveProfileLocationEnum.SettingsSaveButton)));

        void Add(string name, Func<string> label, Action action) => console.AddAction(ROOT, name, label, action);
    }

    static string TimeScale => EngineTime.Scale.ToString(CultureInfo.InvariantCulture);
}
