using Client.Gameplay;
using Client.Gameplay.Merge2;
using Services.Commands.Server;

namespace Game.Tests.Client.Merge2;

public sealed class MergeBoardTests
{
    [Fact]
    public void ItIsEnteredAndLeft()
    {
        using var game = new RunningGame();
        game.Host.Run(3);
        Switch(game, GameplayStateCommandEnum.SwitchToMerge2);
        game.Host.Run(2);
        Assert.Empty(game.Errors);
        Assert.True(M2Activity.Instance.IsActive);
        Switch(game, GameplayStateCommandEnum.SwitchToRingroll);
        game.Host.Run(2);
        Assert.False(M2Activity.Instance.IsActive);
        game.Host.Tap("roll_dice");
        Assert.Empty(game.Errors);
    }

    static void Switch(RunningGame game, GameplayStateCommandEnum to) => game.Get<IServerService>().TryRequest(new DefaultServerCommandRequest(
        nameof(GameCommandEnum.SwitchGameplayState), new(), new(), new Dictionary<string, object?> { [nameof(CommandParamEnum.CommandIdString)] = to.ToString() }));
}
