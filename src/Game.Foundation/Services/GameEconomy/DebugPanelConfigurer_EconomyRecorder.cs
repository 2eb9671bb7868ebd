using Services.Debugging.RuntimeDebugs;

namespace Services.GameEconomy;

/// <summary>Nothing is recorded until a tester asks for it here.</summary>
public sealed class DebugPanelConfigurer_EconomyRecorder(Func<IEconomyRecorder> createRecorder) : DebugPanelConfigurer
{
    const string Create = "CREATE RECORDER", Switch = "SWITCH RECORDING", Save = "SAVE RECORD TO FILE";

    IEconomyRecorder? _recorder;

    protected override string ROOT => "Economy/";

    protected override void AddPanelToConsole(IDebugConsole console)
    {
        console.AddAction(ROOT, Create, static () => Create, CreateRecorder);
        console.AddAction(ROOT, Switch, () => $"{Switch}: {_recorder?.IsRecording}", () => _recorder?.IsRecording = !_recorder.IsRecording);
        console.AddAction(ROOT, Save, static () => Save, () => _recorder?.SaveRecord());
    }

    protected override void AfterDispose() => _recorder?.Dispose();

    void CreateRecorder()
    {
        _recorder?.Dispose();
        _recorder = createRecorder();
        _recorder.IsRecording = true;
    }
}
