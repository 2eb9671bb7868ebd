using Client.Gameplay.Ringroll.PlayerMode;
using Gameplay.Currencies;
using Services.Debugging.RuntimeDebugs;
using Services.Profile;
using Services.Profile.Inventory;
using Services.Storage.Runtime;

namespace Services.GameEconomy;

/// <summary>READY once the economy's services have been put together.</summary>
public interface IGameEconomyService : IService;

public sealed class GameEconomyService(ServiceInitParams serviceInitArgs, ILogsService logsService) : Service(serviceInitArgs, logsService), IGameEconomyService
{
    protected override Task InitAsyncInternal()
    {
        Ready();
        return Task.CompletedTask;
    }
}

public sealed class GameEconomyServiceInitializer(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitArgs) : InitHandler(logsService)
{
    protected override void DoInstallStep0()
    {
        regs.Bind<IGameEconomyService>(new GameEconomyService(serviceInitArgs, LogsService));
        regs.Resolve<IDebugService>()?.AddDebugPanel(new DebugPanelConfigurer_EconomyRecorder(CreateRecorder));
    }

    EconomyRecorder CreateRecorder() => new(
        regs.Need<IGameCurrencyService>(), regs.Need<IProfileService>(), regs.Need<IInventoryService>(),
        regs.ResolveLazy<IPlayerInfoService>(), regs.Need<IEngineLifecycle>(), regs.Need<IFileIOService>());
}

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
