using System.Text;
using System.Text.RegularExpressions;
using Client.Gameplay.RoomBuild;
using Client.Gameplay.RoomBuild.Room;
using Client.Gameplay.RoomBuild.Room.Profile;
using Core.UI.Buttons;
using Engine;
using Gameplay.Currencies;
using Services.Profile;
using Services.Storage.Runtime;

namespace Game.Tests.Features;

public sealed class FeedbackTests : IDisposable
{
    readonly MemoryFolder _folder = new();
    readonly RunningGame _game;

    /// <summary>The second room is finished, and entered for the first time.</summary>
    public FeedbackTests()
    {
        QuietStart.Prepare(_folder);
        _folder.Folder("remoteconfig").Delete("Economy_FeedbackConfig.json");
        _game = new(_folder, isQuiet: false);
        _game.Host.Run(2);
        var saved = _game.Get<IProfileService>().GetProfileComponent<RoomProfileComponent>().Rooms;
        saved[RoomIdEnum.japan] = new(RoomIdEnum.japan, 1) { BuildStep = 15, RoomState = RoomStateEnum.Done };
        saved[RoomIdEnum.indian] = new(RoomIdEnum.indian, 2)
        {
            BuildStep = _game.Get<IRoomService>().GetRoomConfig(RoomIdEnum.indian)!.MaxBuildStep, RoomState = RoomStateEnum.Done,
        };
        _game.Get<IRoomService>().TryChangeRoomIndex(1, null);
        _game.Host.Run(4);
        Assert.Null(_game.Host.Element("star5"));
        EnterRoom();
    }

    int Dice => _game.Balance(GameCurrencyConsts.DICE);

    public void Dispose() => _game.Dispose();

    [Fact]
    public void WhoGivesManyStarsIsThankedAndNeverAskedAgain()
    {
        int dice = Dice;
        Assert.Null(_game.Host.Element("rate"));
        _game.Host.Tap("star5");
        _game.Host.Tap("star4");
        _game.Host.Tap("rate");
        _game.Host.Run(2);
        Assert.Equal((dice + 10, true), (Dice, _game.Shows("Thank you!")));
        Assert.Contains("rating_selected {\"value\":\"4\"", Told());
        Leave();
        EnterRoom();
        Assert.Null(_game.Host.Element("star5"));
        Assert.Empty(_game.Errors);
    }

    [Fact]
    public void WhoGivesFewIsAskedForWordsAndWhoSaysNothingIsAskedAgain()
    {
        _game.Host.Element("feedback")!.Find("close")!.Get<ButtonEx>()!.ExternalClick();
        _game.Host.Run(2);
        Leave();
        EnterRoom();
        _game.Host.Tap("star3");
        // The second tap falls on what has come up in its place.
        _game.Host.Tap("rate");
        _game.Host.Tap("send");
        _game.Host.Run(1);
        _game.Host.Tap("words");
        _game.Host.Platform.Devices.Next.Typed.AddRange("More cats");
        _game.Host.Frame();
        _game.Host.Tap("send");
        _game.Host.Tap("send");
        _game.Host.Run(2);
        string told = Told();
        Assert.Single(Regex.Matches(told, "\"review\":\"More cats\""));
        Assert.Contains("\"rating\":\"3\"", told);
        Leave();
        EnterRoom();
        Assert.Null(_game.Host.Element("star5"));
    }

    [Fact]
    public void WhoOnlyLooksInIsNotAskedOnTheBoard()
    {
        _game.Host.Element("feedback")!.Find("close")!.Get<ButtonEx>()!.ExternalClick();
        _game.Host.Run(2);
        Leave();
        _game.Host.Tap("go_build");
        _game.Host.Run(0.7f);
        _game.Host.Tap("close");
        _game.Host.Run(5);
        Assert.Null(_game.Host.Element("star5"));
        EnterRoom();
        Assert.NotNull(_game.Host.Element("star5"));
    }

    void EnterRoom()
    {
        _game.Host.Tap("go_build");
        _game.Host.Run(4);
    }

    void Leave()
    {
        _game.Host.Tap("collect");
        _game.Host.Run(2);
        if (_game.Host.Element("collect") is not null) _game.Host.Tap("collect");
        _game.Host.Run(2);
        _game.Host.Tap("close");
        _game.Host.Run(3);
    }

    string Told()
    {
        Assert.True(_game.Get<IFileIOService>().Flush());
        return Encoding.UTF8.GetString(_folder.Read("analytics.log")!);
    }
}
