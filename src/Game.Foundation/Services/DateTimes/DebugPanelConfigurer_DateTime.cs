using Services.Debugging.RuntimeDebugs;

namespace Services.DateTimes;

public sealed class DebugPanelConfigurer_DateTime(IDateTimeService dateTimeService) : DebugPanelConfigurer
{
    const int HalfDay = 43200;

    protected override string ROOT => "DateTime/";

    protected override void AddPanelToConsole(IDebugConsole console)
    {
        console.AddAction(ROOT, "SetOffset +1 day", static () => "SetOffset +12 hours", () => dateTimeService.AddOffset(HalfDay));
        console.AddAction(ROOT, "SetOffset -1 day", static () => "SetOffset -12 hours", () => dateTimeService.AddOffset(-HalfDay));
    }
}
