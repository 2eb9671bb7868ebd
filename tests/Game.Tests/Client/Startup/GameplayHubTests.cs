using Client.Gameplay;
using Client.Gameplay.States;
using Client.Startup;
using Content;
using Core.Common;
using Core.Modes;
using Core.Patterns.Chains;
using Core.Patterns.StateMachines;
using Core.Registry;
using Core.UI.Screens;
using Engine;
using Services.Commands;
using Services.Commands.Server;

namespace Game.Tests.Client.Startup;

public sealed class GameplayHubTests : IDisposable
{
    readonly TestHost _host = new();
    readonly List<string> _errors = [];

    public GameplayHubTests()
    {
        GameContent.Register();
        QuietStart.Prepare(_host.Platform.Data);
        EngineConsole.Written += (level, text) =>
        {
            if (level == ConsoleLevel.Error) _errors.Add(text);
        };
    }

    [Fact]
    public void RequestsSwitchBetweenTheModesAndAreAlwaysAnswered()
    {
        Start(new()
        {
            Modes =
            [
                new(GameplayStateEnum.Ringroll, static () => Board.Instance, static (switcher, _) => new State(switcher, Board.Instance)),
                new(GameplayStateEnum.Merge2, static () => Merge.Instance, static (switcher, _) => new State(switcher, Merge.Instance)),
                new(GameplayStateEnum.Tower, static () => throw new InvalidOperationException("no tower"), static (_, _) => new UninitedGameplayState()),
            ],
        });
        _host.Until(() => _host.Scene.Find("picture") is null, "the loading picture is still there", atMost: 3);
        Assert.Equal((true, false), (Board.Instance.IsActive, Merge.Instance.IsActive));
        Assert.Equal(GameplayActivity.Instance.Transform, Merge.Instance.Transform.Parent);
        Assert.Contains("The game goes on without Tower", Assert.Single(_errors));

        (GameCommandEnum Request, string Parameter, CommandResult Answer, bool IsMerging)[] requests =
        [
            (GameCommandEnum.SwitchGameplayState, "SwitchToMerge2", CommandResult.Success, true),
            (GameCommandEnum.SwitchGameplayState, "SwitchToTower", CommandResult.Success, true),
            (GameCommandEnum.SwitchGameplayState, "SwitchToRingroll", CommandResult.Success, false),
            (GameCommandEnum.SwitchGameplayState, "SwitchToTower", CommandResult.Success, false),
            (GameCommandEnum.SwitchGameplayState, "ToTheMoon", CommandResult.Fail, false),
            (GameCommandEnum.SetControllerVisible, "Moon", CommandResult.Fail, false),
        ];
        foreach (var (request, parameter, answer, isMerging) in requests)
        {
            var answers = new List<CommandResult>();
            var parameters = new Dictionary<string, object?>
            {
                [nameof(CommandParamEnum.CommandIdString)] = parameter,
                [nameof(CommandParamEnum.ControllerNameString)] = parameter,
            };
            GlobalRegs.Regs.Need<IServerService>().TryRequest(new DefaultServerCommandRequest(request.ToString(), new(), new(answers.Add), parameters));
            _host.Frames(10);
            Assert.Equal([answer], answers);
            Assert.Equal((!isMerging, isMerging), (Board.Instance.IsActive, Merge.Instance.IsActive));
        }
    }

    [Fact]
    public void AStartThatFailsSaysSoOnTheLoadingPicture()
    {
        Start(new()
        {
            StartupSteps = static (_, _, logs) => [new ActionInitChainHandler(static () => throw new InvalidOperationException("no camera"), logs)],
        });
        _host.Run(2);
        Assert.Equal("failed: ActionInitChainHandler", _host.Scene.Find("picture")?.Transform.Parent?.SceneObject.Name);
        Assert.Contains("ActionInitChainHandler failed: no camera", Assert.Single(_errors));
    }

    static void Start(GameplaySetup setup)
    {
        GameplayActivity.Instance.Setup = setup;
        StartScene.OpenAsync(new("picture", static () =>
        {
            var picture = new SceneObject("picture");
            var failure = new StartupFailureView();
            failure.StartupFailed.AddListener(step => picture.Transform.Parent!.SceneObject.Name = $"failed: {step}");
            return picture.With(failure);
        })).Forget();
    }

    public void Dispose() => _host.Dispose();

    sealed class State(IStateCommandSwitcher<GameplayStateCommandEnum> switcher, IActivity mode) : ModeGameplayState(switcher, mode);

    sealed class Board : Mode<Board>;

    sealed class Merge : Mode<Merge>;

    abstract class Mode<T> : ActivitySingleton<T> where T : Mode<T>, new()
    {
        protected override string ScopeName => typeof(T).Name;
        protected override Task TryInitAsync(Callback? initCallback) => Task.CompletedTask;

        protected override Task OnEnterAsync(Action afterEnter, Action afterEnterAnimationCompleted)
        {
            afterEnter();
            afterEnterAnimationCompleted();
            return Task.CompletedTask;
        }

        protected override async Task OnExitAsync(Action afterExit)
        {
            await MainLoop.Frames(2);
            afterExit();
        }
    }
}
