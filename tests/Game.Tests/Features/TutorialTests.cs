using Client.Gameplay;
using Core.Common;
using Engine;
using Features.Tutorials;

namespace Game.Tests.Features;

public sealed class TutorialTests : IDisposable
{
    readonly RunningGame _game = new();
    readonly List<string> _heard = [];

    public TutorialTests() => _game.Host.Run(1);

    public void Dispose() => _game.Dispose();

    [Fact]
    public void AFocusStaysOnItsButtonInEveryWindowAndOneTapDoesWhatThatDoes()
    {
        Show(TutorialIdEnum.Tutorial_Focus_Ringroll_ButtonGoToBuild);
        _game.Host.Run(0.2f);
        // Too early: it is only just appearing.
        Tap();
        Assert.Equal(GameplayStateEnum.Ringroll, Mode);
        foreach (var (width, height) in (ReadOnlySpan<(int, int)>)[(540, 960), (1200, 800), (1920, 1080), (400, 1200)])
        {
            _game.Host.Platform.Window.Size = new(width, height);
            _game.Host.Run(1);
            Rect hole = _game.Host.Element("focus area")!.RectTransform!.ScreenRect, button = _game.Host.Element("go_build")!.RectTransform!.ScreenRect;
            Assert.True((hole.Min - button.Min).Length() < 2 && (hole.Max - button.Max).Length() < 2, $"{hole} {button}");
        }
        Tap();
        Tap();
        _game.Host.Run(1);
        Assert.Equal(GameplayStateEnum.RoomBuild, Mode);
        Assert.Equal(["Tutorial_Focus_Ringroll_ButtonGoToBuild done"], _heard);
        Assert.Null(_game.Host.Element("focus area"));
        Assert.Empty(_game.Errors);
    }

    [Fact]
    public void WhatCannotBeShownIsAnsweredOnce()
    {
        Show(TutorialIdEnum.Tutorial_Focus_Ringroll_ButtonRollDice);
        _game.Host.Run(0.1f);
        Show(TutorialIdEnum.Tutorial_Focus_Merge2_Mission);
        Assert.Equal(["Tutorial_Focus_Ringroll_ButtonRollDice failed"], _heard);
        _game.Host.Run(6);
        Assert.Equal("Tutorial_Focus_Merge2_Mission failed", _heard[^1]);

        Show(TutorialIdEnum.Tutorial_Info_Tower, TutorialTypeEnum.InfoPopup);
        _game.Host.Run(1);
        Assert.True(_game.Shows("Neat towers pay more"));
        _game.Host.Tap("ok");
        _game.Host.Run(1);
        Assert.Equal("Tutorial_Info_Tower done", _heard[^1]);
        Assert.Equal(3, _heard.Count);
        _game.Host.Tap("roll_dice");
    }

    static GameplayStateEnum Mode => GameplayActivity.Instance.GameplayStateMachine!.CurrentState;

    void Show(TutorialIdEnum id, TutorialTypeEnum type = TutorialTypeEnum.OverlayFocus) => _game.Get<ITutorialService>().ShowTutorial(
        new(id, type, new Callback(() => _heard.Add($"{id} done"), _ => _heard.Add($"{id} failed")), "test"));

    void Tap()
    {
        _game.Host.Press(Screen.Size / 2);
        _game.Host.Release();
    }
}
