using Client.Gameplay.Ringroll.DiceRolling;
using Client.Gameplay.RoomBuild.Room;
using Gameplay.Currencies;

namespace Playthrough;

/// <summary>An evening with the game: rolling, building, looking into every window, and coming back the next day.</summary>
sealed class Evening : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("quorin").FullName;
    (int Gold, int Dice, int Step) _left;

    static (int Gold, int Dice, int Step) State => (
        Player.Get<IGameCurrencyService>().GetBalanceValue(GameCurrencyConsts.GOLD), Player.Get<IGameCurrencyService>().GetBalanceValue(GameCurrencyConsts.DICE),
        Player.Get<IRoomService>().SelectedRoomBuildStep);

    public void RollAndBuild()
    {
        using var player = new Player(_folder);
        player.Wait(1.5);
        player.Picture("board");
        for (int roll = 0; roll < 3; roll++)
        {
            player.Press("roll_dice");
            player.Until(() => Player.Get<IDiceRollService>().IsRolling, "No roll begins", 5);
            player.Wait(3);
            player.Picture($"roll {roll + 1}");
            player.Until(() => !Player.Get<IDiceRollService>().IsRolling && player.IsReachable("roll_dice") && player.IsReachable("go_build"), "The roll does not end", 90);
        }

        player.Press("go_build");
        player.Wait(2);
        player.Picture("room");
        int step = State.Step;
        player.Press("build");
        player.Until(() => State.Step == step + 1, "Nothing is built", 10);
        player.Wait(3);
        player.Picture("room built");
        player.Press("close");
        player.Until(() => player.IsReachable("roll_dice"), "There is no way back to the board", 10);
        _left = State;
    }

    public void LookIntoEveryWindow()
    {
        using var player = new Player(_folder);
        Open("open_settings", "settings");
        player.Press("music");
        player.Press("sound");
        player.Press("close");
        player.Until(() => player.IsReachable("roll_dice"), "The settings don't close", 5);
        Open("gold", "shop");
        player.Press("close");
        player.Until(() => player.IsReachable("roll_dice"), "The shop does not close", 5);

        void Open(string button, string window)
        {
            player.Press(button);
            player.Until(() => player.IsReachable("close"), $"\"{button}\" opens nothing", 5);
            player.Wait(1);
            player.Picture(window);
        }
    }

    public void ComeBack()
    {
        using var player = new Player(_folder);
        if (State != _left) throw new InvalidOperationException($"Left with {_left}, found {State}.");
        player.Press("open_settings");
        player.Until(() => player.IsReachable("close"), "The settings don't open", 5);
        if (Player.Get<Core.Audio.IAudioService>().IsMusicOn) throw new InvalidOperationException("The music is on again.");
    }

    public void Dispose() => Directory.Delete(_folder, recursive: true);
}
