using Services.Debugging.RuntimeDebugs;

namespace Core.Events;

/// <summary>An empty page.</summary>
public sealed class DebugPanelConfigurer_Events : DebugPanelConfigurer
{
    public DebugPanelConfigurer_Events(IEventBus eventBus) { }

    protected override string ROOT => "Events/";

    protected override void AddPanelToConsole(IDebugConsole console) { }
}
