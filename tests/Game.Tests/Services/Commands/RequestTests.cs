using Client.Gameplay;
using Core.Events;
using Core.GameTime;
using Core.Logging;
using Core.Registry;
using Core.ServiceFramework;
using Engine;
using Services.Commands;
using Services.Commands.Server;
using Services.GameControllers;

namespace Game.Tests.Services.Commands;

public sealed class RequestTests : IDisposable
{
    readonly TestHost _host = new();
    readonly RecordedLogs _logs = new();
    readonly RegsContainer _regs = new("test");
    readonly List<CommandResult> _answers = [];

    public RequestTests()
    {
        var lifecycle = new SceneObject("lifecycle").Add<EngineLifecycle>();
        _regs.Bind<IEngineLifecycle>(lifecycle);
        _regs.Bind<IEventBus>(new EventBus());
        var args = new ServiceInitParams("Test", new ServicesController(), new ServiceDeps([]), lifecycle);
        new GameCommandsQueueInitHandler(_regs, _logs, args).PreInstall();
        new ServerInitHandler(_regs, _logs, args).InstallStep0();
        Commands.IsOn = true;
    }

    IGameCommandsService Commands => _regs.Need<IGameCommandsService>();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void ARequestAnswersWhenItsCommandHasEnded()
    {
        Assert.True(Request("GoToNextRoom"));
        Assert.False(Request("GoToNextRoom", CommandAddRuleEnum.SkipIfExists));
        _host.Frames(2);
        Assert.Empty(_answers);
        _host.Frames(2);
        Assert.Equal([CommandResult.Fail], _answers);
        Assert.Equal(["Executor for command GoToNextRoom not found"], _logs.At(LogslevelEnum.Error));
    }

    [Theory]
    [InlineData("SwitchToRingroll", true)]
    [InlineData("2", true)]
    [InlineData("switchToRingroll", false)]
    [InlineData("None", false)]
    [InlineData("99", false)]
    [InlineData(null, false)]
    public void AnUnknownParameterFailsAtOnce(string? command, bool isQueued)
    {
        Request("SwitchGameplayState", parameters: new() { ["CommandIdString"] = command });
        Assert.Equal(isQueued, Commands.ContainsCommand<SwitchGameplayStateGameCommand>());
        Assert.Equal(isQueued ? [] : [CommandResult.Fail], _answers);
    }

    [Theory]
    [InlineData(true, true)]
    [InlineData("TRUE", true)]
    [InlineData("yes", false)]
    [InlineData(null, false)]
    public void ParametersAreReadByTheirText(object? isOn, bool expected)
    {
        SetActivityVisibleCommandExecutionParams? got = null;
        Commands.RegisterExecutor("SetControllerVisible", new Executor(args => got = (SetActivityVisibleCommandExecutionParams)args));
        Request("SetControllerVisible", parameters: new() { ["ControllerIsOnBool"] = isOn });
        _host.Frames(2);
        Assert.Equal(("", expected), (got!.ControllerName, got.IsVisible));
    }

    bool Request(string name, CommandAddRuleEnum rule = CommandAddRuleEnum.AllowDuplicates, Dictionary<string, object?>? parameters = null) =>
        _regs.Need<IServerService>().TryRequest(new DefaultServerCommandRequest(name, new(AddRule: rule), new(_answers.Add), parameters));

    sealed class Executor(Action<CommandExecutionParams> action) : IGameCommandExecutor
    {
        public void ExecuteCommand(CommandExecutionParams args) => action(args);
    }
}
