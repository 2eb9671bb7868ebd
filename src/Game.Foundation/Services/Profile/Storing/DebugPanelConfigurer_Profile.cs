using Services.Debugging.RuntimeDebugs;

namespace Services.Profile.Storing;

public sealed class DebugPanelConfigurer_Profile(IProfileService profileService) : DebugPanelConfigurer
{
    const string Name = "PATH_ADD_ALL_1";

    protected override string ROOT => "Profile/";

    protected override void AddPanelToConsole(IDebugConsole console)
    {
        console.AddAction(ROOT, Name, () => "Delete LOCAL PROFILE", profileService.DeleteLocalProfile);
        console.AddAction(ROOT, Name, () => "LOG PROFILE", () => EngineConsole.Info($"report = {profileService.GetProfileJson()}"));
    }
}
