using System.Numerics;
using Services.Debugging.RuntimeDebugs;

namespace Core.UI.Fly;

public sealed class DebugPanelConfigurer_FlyService(IFlyService flyService) : DebugPanelConfigurer
{
    protected override string ROOT => "Fly/";

    protected override void AddPanelToConsole(IDebugConsole console) => console.AddAction(
        ROOT, "FLY", static () => $"FLY:{FlyAttractorTypeEnum.gold}",
        () => flyService.Fly(new("", "", nameof(FlyAttractorTypeEnum.gold), "", nameof(FlyAttractorTypeEnum.gold), 24, null, Vector3.Zero)));
}
