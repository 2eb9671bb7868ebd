using System.Text.RegularExpressions;
using Client.Gameplay.Ringroll.Profile;
using Engine;
using Services.Profile;

namespace Game.Tests.Soak;

public class RestartTests
{
    [Fact]
    public void A_restart_finds_everything_as_it_was_left()
    {
        var folder = new MemoryFolder();
        string left;
        using (var game = new RunningGame(folder))
        {
            RandomSource.Seed(3);
            game.Host.Run(3);
            new RandomPlayer(game).Play(60);
            var board = game.Get<IProfileService>().GetProfileComponent<RingrollProfileComponent>();
            board.AddCharge(2);
            board.ReplaceInSlotItem(1, "Key", 1);
            game.Get<IProfileService>().Save(nameof(SaveProfileLocationEnum.ForceSave), "test");
            game.Host.Run(1);
            // The copy in the cloud still knows of them.
            board.ResetCharges();
            board.ClearInnerItem(1);
            game.Host.Engine.Quit();
            left = Content(game);
        }
        using var next = new RunningGame(folder);
        Assert.Equal(left, Content(next));
    }

    /// <summary>The profile without what each start moves on.</summary>
    static string Content(RunningGame game) =>
        Regex.Replace(game.Get<IProfileService>().GetProfileJson(), """
            "(rev|sessionNumber|roomState)":[^,}]+
            """, "");
}
