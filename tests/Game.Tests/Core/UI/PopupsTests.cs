using Core.Animations.State;
using Core.Common;
using Core.Logging;
using Core.UI.Buttons;
using Core.UI.Popups;
using Engine;

namespace Game.Tests.Core.UI;

public sealed class PopupsTests : IDisposable
{
    readonly UiGame _game = new(static catalogue =>
    {
        catalogue.AddTemplate("popups", "info", BuildInfo, "popups");
        catalogue.AddTemplate("popups", "cutscene", static () => SceneObject.Ui("no popup"), "popups");
    });
    readonly List<string> _heard = [];

    public void Dispose() => _game.Dispose();

    [Fact]
    public void QueuedPopupsComeOneAfterTheOtherAndAreGoneAfterwards()
    {
        Queue("one");
        Queue("two");
        _game.Host.Run(1);
        Assert.Equal("one", Shown());
        Assert.NotNull(_game.Popups.VisiblePopupOrNull);

        // A second tap while it goes must not close the next one, nor end anything twice.
        _game.Host.Tap("close");
        _game.Host.Tap("close");
        Assert.Null(_game.Popups.VisiblePopupOrNull);
        _game.Host.Run(1);
        Assert.Equal(["one closed", "one Success"], _heard);
        Assert.Equal("two", Shown());

        _game.Host.Tap("background");
        _game.Host.Run(1);
        Assert.Equal(["one closed", "one Success", "two closed", "two Success"], _heard);
        Assert.Null(_game.Host.Element("info"));
        Assert.Null(UiPointer.At(Screen.Size / 2));
    }

    [Fact]
    public void OpeningWhileOpenOrClosingKeepsEveryCallersEnd()
    {
        Show("one");
        Show("two");
        _game.Host.Run(1);
        Assert.Equal("two", Shown());
        _game.Host.Tap("close");
        Assert.Equal(["one closed", "two closed"], _heard);

        Show("three");
        _game.Host.Run(1);
        Assert.Equal("three", Shown());
        Show("four");
        _game.Host.Frames(2);
        _game.Host.Tap("close");
        _game.Host.Run(1);
        Assert.Equal(["one closed", "two closed", "three closed", "four closed"], _heard);
        Assert.Null(_game.Host.Element("info"));
        Assert.Single(_game.Host.Scene.Objects, static thing => thing.Name == "info");
    }

    /// <summary>If it stayed, seen or unseen, it would take every tap.</summary>
    [Fact]
    public void APopupGoesEvenIfSomethingFailsOnItsWay()
    {
        _game.Popups.ShowPopup(new InfoPopupId(), new InfoPopupOpenParams("one", "", new(beforeHide: static (_, _) => throw new InvalidOperationException())));
        _game.Host.Run(1);
        _game.Host.Tap("close");
        Assert.Null(UiPointer.At(Screen.Size / 2));

        Show("two");
        _game.Host.Run(1);
        _game.Host.Element("info")!.Get<InfoPopupView>()!.HideAnimationCompleted += static () => throw new InvalidOperationException();
        _game.Host.Tap("close");
        _game.Host.Run(1);
        Assert.Null(UiPointer.At(Screen.Size / 2));
    }

    [Theory]
    [InlineData("Unknown")]    // never allowed
    [InlineData("Dialog")]     // no template
    [InlineData("Cutscene")]   // a template without a popup
    public void APopupThatCannotOpenAnswersItsCallers(string popupType)
    {
        FailArgs? failed = null;
        _game.Popups.GetOrPrepare(new PopupIdWrapper(popupType), new(null, args => failed = args));
        _game.Popups.ShowPopup(new PopupIdWrapper(popupType), new(callbacks: new(() => _heard.Add("closed"))));
        Queue("queued", popupType);
        Queue("next");
        _game.Host.Run(1);
        Assert.Equal(popupType == "Unknown" ? FailReasonEnum.NotRegistered : FailReasonEnum.LoadFailed, failed?.ReasonType);
        Assert.Equal(["closed", "queued closed", "queued Fail"], _heard);
        Assert.Equal("next", Shown());
        Assert.NotEmpty(_game.Logs.At(LogslevelEnum.Error).Concat(_game.Logs.At(LogslevelEnum.Exception)));
    }

    void Show(string text) => _game.Popups.ShowPopup(new InfoPopupId(), new InfoPopupOpenParams(text, "", new(() => _heard.Add($"{text} closed"))));

    void Queue(string text, string popupType = "Info") => _game.Popups.OpenPopupByServerRequest(
        new PopupIdWrapper(popupType), new InfoPopupOpenParams(text, "", new(() => _heard.Add($"{text} closed"))), new(),
        new(result => _heard.Add($"{text} {result}")));

    string? Shown() => _game.Host.Element("text")?.Get<Label>()!.Text;

    static SceneObject BuildInfo()
    {
        var (close, background, text) = (new ButtonEx(), new ButtonEx(), new Label());
        var view = new InfoPopupView { CloseButton = close, BackgroundButton = background };
        view.InfoChanged.AddListener(shown => text.Text = shown);
        var popup = SceneObject.Ui("popup").With(view, new AnimatorProxy(), new Animator().State(new("Appear", 0.3f)).State(new("Hide", 0.2f)));
        var far = SceneObject.Ui("background").With(new TouchArea(), background);
        far.RectTransform!.Place(0.5f, 0.5f, 0, 0, 800, 800);
        var near = SceneObject.Ui("close").With(new TouchArea(), close);
        near.RectTransform!.Place(0.5f, 0.5f, 300, 300, 90, 90);
        return popup.Holding(far, near, SceneObject.Ui("text").With(text));
    }
}
