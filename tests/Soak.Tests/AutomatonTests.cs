using Client.Gameplay;
using Engine;
using Services.Profile;
using Tools.TestingAutomation;

namespace Soak.Tests;

public class AutomatonTests
{
    [Fact]
    public void TheAutomatonPlaysAllThatThereIs()
    {
        // With everything that opens by itself, except the story, which tells the player what to press.
        var folder = new MemoryFolder();
        QuietStart.TellNoStory(folder);
        QuietStart.AnswerConsent(folder);
        using var game = new RunningGame(folder, isQuiet: false);
        RandomSource.Seed(2);
        game.Host.Run(3);
        var player = new AutomatonPlayer(game);
        GameplayStateEnum[] modes = [GameplayStateEnum.RoomBuild, GameplayStateEnum.Merge2, GameplayStateEnum.Tower, GameplayStateEnum.LuckyBox];
        // Which challenge comes is chance.
        for (int i = 0; i < 3 && modes.Except(player.Visits.Keys).Any(); i++) player.Play(600);
        Assert.Empty(modes.Except(player.Visits.Keys));
        foreach (var key in (ReadOnlySpan<RegistryKeyEnum>)[RegistryKeyEnum.RoomsDoneInt, RegistryKeyEnum.ExpLevelInt])
            Assert.True(player.Registry.GetInt(key.ToString(), 0) > 0, $"{key}");
    }

    [Fact]
    public void OneIsOnAtMostAndEachHasItsTurn()
    {
        using var game = new RunningGame();
        game.Host.Run(1);
        var automata = game.Get<IAutomataService>();
        automata.SwitchCurrentTestAutomatonActive();
        Assert.Null(automata.CurrentTestAutomaton);
        List<ITestAutomaton> met = [];
        for (int i = 0; i < 8; i++)
        {
            automata.SwitchAutomaton();
            met.Add(automata.CurrentTestAutomaton!);
            Assert.Equal([automata.CurrentTestAutomaton], met.Distinct().Where(one => one.IsOn));
        }
        Assert.Equal("0 1 2 3 4 5 Max 0", string.Join(' ', met.Select(one => one.Name["DiceMult".Length..].TrimEnd('_'))));
        automata.SwitchCurrentTestAutomatonActive();
        Assert.False(met[^1].IsOn);
    }
}
