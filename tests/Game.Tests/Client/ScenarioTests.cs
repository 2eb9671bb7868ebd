using Client.Common.Scenarios;
using Core.Logging;
using Core.Registry;
using Engine;
using Features.Tutorials;
using Services.Commands;
using Services.Commands.Server;
using Services.Profile;

namespace Game.Tests.Client;

public sealed class ScenarioTests
{
    /// <summary>Each block waits for the one before it, so the last one tells that none has stopped the game.</summary>
    [Fact]
    public void ABadBlockCostsNothingButItself()
    {
        var data = new MemoryFolder();
        data.WriteConfig("ScenariosConfig", """
            {"dialog":[
                {"type":"Dance","id":"unknown kind"},
                {"id":"no kind"},
                {"type":"Dialog","id":"misread","conditionConfig":{"conditionType":"Combined","combineType":"AND","conditions":[{"conditionType":"Weather"}]}},
                {"type":"diaLOG","id":"1 unknown dialog"},
                {"type":"Dialog","id":"1 right after it",
                    "conditionConfig":{"conditionType":"ProfileScenarioStepPassed","key":"1 unknown dialog","mustBePassed":true}}],
            "tutorial":[
                {"type":"Tutorial","tutorialType":"Whisper","id":"2 unknown presentation",
                    "conditionConfig":{"conditionType":"ProfileScenarioStepPassed","key":"1 right after it","mustBePassed":true}},
                {"type":"Tutorial","tutorialType":"OverlayFocus","id":"3 unknown tutorial",
                    "conditionConfig":{"conditionType":"ProfileScenarioStepPassed","key":"2 unknown presentation","mustBePassed":true}},
                {"type":"Tutorial","tutorialType":"OverlayFocus","id":"Tutorial_Focus_Merge2_Mission",
                    "conditionConfig":{"conditionType":"ProfileScenarioStepPassed","key":"3 unknown tutorial","mustBePassed":true}},
                {"type":"GameplayCommand","id":"5 unknown mode",
                    "conditionConfig":{"conditionType":"ProfileScenarioStepPassed","key":"Tutorial_Focus_Merge2_Mission","mustBePassed":true}}]}
            """);
        using var game = new RunningGame(data);
        game.Host.Run(9);
        Assert.Equal(
            ["1 unknown dialog", "1 right after it", "2 unknown presentation", "3 unknown tutorial", "Tutorial_Focus_Merge2_Mission", "5 unknown mode"],
            Story(game).PassedStepIds);
        Assert.Contains(game.Errors, static error => error.Contains("without unknown kind"));
        Assert.Contains(game.Errors, static error => error.Contains("Dialog misread"));
        Assert.Empty(game.Get<IGameCommandsService>().AllCommands);
        game.Host.Tap("roll_dice");
    }

    [Fact]
    public void EachKindSendsItsRequestsAndIsPassedWithTheLast()
    {
        using var game = new RunningGame();
        var sent = new SentRequests();
        var regs = new RegsContainer("test", (typeof(IServerService), new ServerService(sent, game.Get<ILogsService>(), null)));
        regs.SetParentDeps(GlobalRegs.Regs);
        var factory = new ScenarioRuntimeFactory(regs, null, regs.Config<ScenariosSettingsConfig>("ScenariosSettingsConfig"), game.Get<ILogsService>());

        Check(new CutsceneScenarioBlockConfig { Id = "1" },
            "HidePreloader -8030 lane 0 SkipIfExists", "ShowCutscene -8020 lane 0 SkipIfExists CutsceneIdString=1");
        Check(new DialogScenarioBlockConfig { Id = "2", CommandQueueIndex = 3 }, "ShowDialog -2000 lane 0 SkipIfExists DialogIdString=2");
        Check(
            new TutorialScenarioBlockConfig { Id = "3", CommandQueueIndex = 1, TutorialType = TutorialTypeEnum.InfoPopup },
            "ShowTutorial -3001 lane 1 AllowDuplicates TutorialIdString=3 TutorialTypeString=InfoPopup TutorialShowPointString=Scenario_3");
        Check(
            new GameplayCommandScenarioBlockConfig { Id = "4", GameplayLocationString = "SwitchToBuild" },
            "SwitchGameplayState 0 lane 0 AllowDuplicates CommandIdString=SwitchToBuild");
        Check(
            new FocusCameraCommandScenarioBlockConfig { Id = "5", TargetId = "Actor", DurationSec = 2 },
            "FocusCameraOnCoords 0 lane 0 AllowDuplicates CameraFocusTargetId=Actor CameraFocusDurationFloat=2");

        void Check(ScenarioBlockConfig block, params string[] requests)
        {
            sent.Requests.Clear();
            factory.Create(game.Get<IScenarioService>(), block)!.Start();
            Assert.Equal(requests, sent.Requests.Select(static request => string.Join(' ', [
                $"{request.CommandName} {request.RunArgs.ResultOrder} lane {request.RunArgs.QueueIndex} {request.RunArgs.AddRule}",
                .. request.Parameters.Select(static one => $"{one.Key}={one.Value}"),
            ])));
            foreach (var request in sent.Requests)
            {
                Assert.DoesNotContain(block.Id, Story(game).PassedStepIds);
                request.Callback!.Done(CommandResult.Fail);
            }
            Assert.Equal(block.Id, Story(game).PassedStepIds[^1]);
        }
    }

    static ScenarioProfileComponent Story(RunningGame game) => game.Get<IProfileService>().GetProfileComponent<ScenarioProfileComponent>();

    sealed class SentRequests : IServerCommandHandler
    {
        public List<ServerCommandRequest> Requests { get; } = [];

        public bool TryRequest(ServerCommandRequest request)
        {
            Requests.Add(request);
            return true;
        }
    }
}
