using Client.Gameplay.RoomBuild;
using Client.Gameplay.RoomBuild.Room;
using Services.Commands;

namespace Game.Tests.Client.RoomBuild;

public sealed class RoomSwitchTests
{
    [Fact]
    public void ANewPlayerStandsInTheFirstRoom()
    {
        using var game = new RunningGame();
        var rooms = game.Get<IRoomService>();
        game.Host.Run(2);
        Assert.Equal((RoomIdEnum.japan, 1, 1, RoomStateEnum.Start), (rooms.CurrentRoomId, rooms.CurrentRoomIndex, rooms.SelectedRoomBuildStep, rooms.CurrentRoomState));
        Assert.True(rooms.IsIdle);
        Assert.NotNull(rooms.CurrentRoomSlots);
        Assert.Empty(game.Get<IGameCommandsService>().AllCommands);
        Assert.Empty(game.Errors);
    }
}
