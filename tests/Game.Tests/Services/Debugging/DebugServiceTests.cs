using Core.Common;
using Core.Logging;
using Engine;
using Services.Configuration;
using Services.Debugging.RuntimeDebugs;
using Services.JsonSerialization;
using Services.Storage.LocalDatabase;

namespace Game.Tests.Services.Debugging;

public sealed class DebugServiceTests : IDisposable
{
    readonly TestHost _host = new();
    readonly RecordedLogs _logs = new();
    readonly Switch _config = new();
    readonly DebugService _service;

    public DebugServiceTests() => _service = new(_config, new PreferencesLocalDatabaseService(new JsonParserService(_logs), null, _logs), null, _logs);

    public void Dispose() => _host.Dispose();

    [Fact]
    public void PanelsReachTheConsoleWhenItIsSwitchedOn()
    {
        var factory = new ConsoleFactory();
        _service.SetConsoleFactory(factory);
        _service.AddDebugPanel(new Broken());
        _service.AddDebugPanel(new First("first"));
        _service.AddDebugPanel(new First("never"));
        Assert.Null(_service.Console);

        _config.Set(true);
        _service.AddDebugPanel(new Second());
        Assert.Equal(["first", "second"], factory.Made.Single().Actions);
        Assert.Single(_logs.At(LogslevelEnum.Exception));

        _config.Set(false);
        Assert.True(factory.Made.Single().IsDisposed);
        _config.Set(true);
        Assert.Equal(["first", "second"], factory.Made[1].Actions);
    }

    [Fact]
    public void FlagsCountOnlyWhileTheStorageIsOn()
    {
        _service.SetBool("MakeAllPurchasesSuccess", true);
        Assert.False(_service.GetBool("MakeAllPurchasesSuccess", false));
        _service.IsDebugStorageOn = true;
        Assert.True(_service.GetBool("MakeAllPurchasesSuccess", false));
        Assert.True(_service.GetBool("NeverStored", true));
        Assert.Equal(1, Preferences.GetInt("debug_makeallpurchasessuccess"));
    }

    sealed class First(string action) : DebugPanelConfigurer
    {
        protected override string ROOT => "Tab/";
        protected override void AddPanelToConsole(IDebugConsole console) => console.AddAction(ROOT, action, null, null);
    }

    sealed class Second : DebugPanelConfigurer
    {
        protected override string ROOT => "Tab/";
        protected override void AddPanelToConsole(IDebugConsole console) => console.AddAction(ROOT, "second", null, null);
    }

    sealed class Broken : DebugPanelConfigurer
    {
        protected override string ROOT => "Tab/";
        protected override void AddPanelToConsole(IDebugConsole console) => throw new InvalidOperationException("broken");
    }

    sealed class Switch : IConfigProxy<DebugConfig>
    {
        public DebugConfig Config { get; private set; } = new();
        public bool IsInited => true;
        public EventWrapper EventWrapper { get; } = new();
        public event Action? Updated;
        public DebugConfig Reload() => Config;

        public void Set(bool isConsoleOn)
        {
            Config = new() { IsConsoleOn = isConsoleOn };
            Updated?.Invoke();
        }
    }

    sealed class ConsoleFactory : IDebugConsoleFactory
    {
        public List<RecordedConsole> Made { get; } = [];

        public IDebugConsole Create(IDebugService debugService)
        {
            Made.Add(new());
            return Made[^1];
        }
    }

    sealed class RecordedConsole : IDebugConsole
    {
        public List<string> Actions { get; } = [];
        public bool IsDisposed { get; private set; }

        public void AddAction(string path, string name, Func<string>? actionNameGetter, Action? action) => Actions.Add(name);
        public void AddInfo(string path, string name, Func<string> textGetter) { }
        public void RemoveAction(string actionName) { }
        public void OpenTab(string tabName) { }
        public void Dispose() => IsDisposed = true;
    }
}
