using Client.Common.Scenarios;
using Client.Gameplay.Merge2;
using Client.Gameplay.Ringroll.Roll;
using Client.Gameplay.RoomBuild;
using Client.Gameplay.RoomBuild.Room;
using Core.Events;
using Core.UI.Fly;
using Core.UI.Popups;
using Engine;
using Features.GameTasks;
using Features.Tutorials;
using Gameplay.Currencies;
using Gameplay.Rewards;
using Gameplay.Rewards.Applying;
using Gameplay.Rewards.Kinds;
using Newtonsoft.Json.Linq;
using Services.Profile;

namespace Game.Tests.Services.Profile;

public class EarlierSaveTests
{
    /// <summary>Saved in its first session, in the second room, by a game that had no story, no offers and no daily present.</summary>
    static byte[] BeforeStory
    {
        get
        {
            using var file = typeof(EarlierSaveTests).Assembly.GetManifestResourceStream("BeforeStory.dat")!;
            byte[] bytes = new byte[file.Length];
            file.ReadExactly(bytes);
            return bytes;
        }
    }

    [Fact]
    public void AGameFromBeforeTheStoryGoesOnWhereItWasLeft()
    {
        var folder = new MemoryFolder();
        folder.Write(SavedGame.FileName, BeforeStory);
        QuietStart.AnswerConsent(folder);
        using var game = new RunningGame(folder, isQuiet: false);
        var windows = new List<string>();
        int rolls = 0;
        EventBus.Instance.Subscribe<PopupGameEvents.PopupOpenedEvent>(opened => windows.Add(opened.PopupType));
        EventBus.Instance.Subscribe<DiceRollGameEvents.DiceRollStartEvent>(_ => rolls++);
        Assert.Empty(Values(SavedGame.Decrypt(BeforeStory)).Except(Values(game.Get<IProfileService>().GetProfileJson())));

        game.Host.Run(3);
        game.Host.Tap("take");
        game.Host.Run(4);
        game.Host.Tap("roll_dice");
        game.Host.Run(1);
        Assert.Equal(1, rolls);
        Assert.Equal(["DailyBonus"], windows);
        Assert.Empty(game.Errors);
    }

    /// <summary>The player closed the window during the introduction, or began when the story was a different one.</summary>
    [Theory]
    [InlineData(true, nameof(ScenarioStepIdEnum.CutsceneIntro), nameof(ScenarioStepIdEnum.SwitchToBuildStateIntro))]
    [InlineData(true, nameof(ScenarioStepIdEnum.Tutorial_Focus_Ringroll_PlayerLevel))]
    [InlineData(false)]
    public void WhoHasRolledIsLedThroughNoIntroduction(bool isWelcomedInRoom, params string[] told)
    {
        var folder = new MemoryFolder();
        QuietStart.AnswerConsent(folder);
        using (var game = new RunningGame(folder, isQuiet: false))
        {
            var profile = game.Get<IProfileService>();
            profile.GetProfileComponent<RegistryProfileComponent>().SetInt(nameof(RegistryKeyEnum.RRRollsDoneInt), 30);
            profile.GetProfileComponent<RegistryProfileComponent>().SetInt(nameof(RegistryKeyEnum.BuildStepsDoneInt), 3);
            profile.GetProfileComponent<RegistryProfileComponent>().SetInt(nameof(RegistryKeyEnum.ExpLevelInt), 1);
            foreach (string step in told) profile.GetProfileComponent<ScenarioProfileComponent>().SetPassed(step);
            game.Host.Engine.Quit();
        }
        using var next = new RunningGame(folder, isQuiet: false);
        var windows = new List<string>();
        EventBus.Instance.Subscribe<PopupGameEvents.PopupOpenedEvent>(opened => windows.Add(opened.PopupType));
        next.Host.Run(3);
        next.Host.Tap("take");
        next.Host.Run(5);
        next.Get<IRewardsService>()
            .GetApplyRewardParallelChainHandler(
                [new BalanceRewardData(GameCurrencyConsts.EXP, 1)], 1, "test", new DefaultFlyOriginProvider(static _ => default))
            .RunStep(new ApplyRewardsParams());
        next.Host.Run(4);
        next.Host.Tap("go_build");
        next.Host.Run(3);
        Assert.Equal(isWelcomedInRoom ? ["DailyBonus", "Dialog"] : ["DailyBonus"], windows);
        Assert.Null(next.Host.Element("tutorialfocusscreenview"));
    }

    /// <summary>Only the status panel is still explained: no counter tells whether the player knows it.</summary>
    [Fact]
    public void APlayerWhoHasDoneEverythingIsTaughtHardlyAnything()
    {
        using var game = new RunningGame();
        var profile = game.Get<IProfileService>();
        foreach (var deeds in (Type[])[typeof(RegistryKeyEnum), typeof(TasksRegistryKeyEnum), typeof(M2RegistryKeyEnum)])
            foreach (string deed in Enum.GetNames(deeds)) profile.GetProfileComponent<RegistryProfileComponent>().SetInt(deed, 1);
        EarlierPlay.PassKnownSteps(profile);
        var story = profile.GetProfileComponent<ScenarioProfileComponent>();
        Assert.Equal(
            [TutorialIdEnum.Tutorial_Focus_Ringroll_StatusPanel],
            Enum.GetValues<TutorialIdEnum>().Where(lesson => !story.GetIsPassed(lesson.ToString())));
    }

    [Fact]
    public void NobodyIsToldOfTheRoomsHeKnewBeforeThereWasAStory()
    {
        var folder = new MemoryFolder();
        // The player is looking at the first room once more.
        folder.Write(SavedGame.FileName, SavedGame.Encrypt(
            SavedGame.Decrypt(BeforeStory).Replace("\"currentRoomId\":\"indian\"", "\"currentRoomId\":\"japan\"")));
        QuietStart.AnswerConsent(folder);
        using var game = new RunningGame(folder, isQuiet: false);
        var windows = new List<string>();
        EventBus.Instance.Subscribe<PopupGameEvents.PopupOpenedEvent>(opened => windows.Add(opened.PopupType));
        game.Host.Run(3);
        game.Host.Tap("take");
        game.Host.Run(4);
        game.Host.Tap("go_build");
        game.Host.Run(3);
        Assert.Equal(RoomIdEnum.japan, game.Get<IRoomService>().CurrentRoomId);
        game.Host.Tap("next room");
        game.Host.Run(5);
        Assert.Equal(RoomIdEnum.indian, game.Get<IRoomService>().CurrentRoomId);
        Assert.Equal(["DailyBonus"], windows);
    }

    /// <summary>All values in the profile with their paths, except those that change at every start.</summary>
    static IEnumerable<string> Values(string profile) =>
        from value in JObject.Parse(profile).Descendants().OfType<JValue>()
        where !value.Path.EndsWith(".rev", StringComparison.Ordinal) && !value.Path.EndsWith(".sessionNumber", StringComparison.Ordinal)
        select $"{value.Path} = {value}";
}
