using System.Numerics;
using Services.Debugging.RuntimeDebugs;

namespace Core.UI.Tooltips;

public sealed class DebugPanelConfigurer_Tooltips(IRegs regs) : DebugPanelConfigurer
{
    protected override string ROOT => "Tooltips/";

    protected override void AddPanelToConsole(IDebugConsole console) => console.AddAction(
        ROOT, "TOOLTIPS", static () => $"TOOLTIPS:{TooltipTypeEnum.reward}",
        () => regs.Resolve<ITooltipsService>()?.ShowTooltip(
            new TextOnlyTooltipShowParams("1000", TooltipTypeEnum.reward, Vector3.Zero, 1, 1, useOffsetByActiveTooltipsCount: true)));
}
