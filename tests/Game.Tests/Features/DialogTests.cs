using Core.UI.Localization;
using Core.UI.Popups;
using Engine;
using Features.Dialogs;
using Services.Commands.Server;

namespace Game.Tests.Features;

public sealed class DialogTests : IDisposable
{
    readonly RunningGame _game = new();
    readonly List<string> _heard = [];

    public void Dispose() => _game.Dispose();

    [Fact]
    public void TheyTalkInFrontOfTheBoardUntilTheLastSentenceWasRead()
    {
        Ask("Dialog_Japan_Enter");
        _game.Host.Until(() => _game.Host.Element("dialog") is not null, "nobody speaks");
        _game.Host.Frames(2);
        Assert.Null(_game.Host.Element("roll_dice"));
        Assert.Equal(("Tulvo", "Tulvo, repairs. What happened here?", 1), Shown());
        // A finger that still taps on the board skips nothing.
        _game.Host.Tap("next");
        _game.Host.Run(1);
        Assert.StartsWith("Tulvo, repairs.", Shown().Words);

        _game.Host.Tap("next");
        _game.Host.Run(0.1f);
        Assert.Equal(("Quessa", 0), (Shown().Name, Shown().Side));
        Assert.Single(Figures(), "dialog_actor_quessa");
        _game.Host.Tap("next");
        _game.Host.Run(0.1f);
        Assert.Single(Figures(), "dialog_actor_hero");
        Assert.Empty(_heard);

        // A window that can wait doesn't come up under a finger that still taps.
        _game.Get<IPopupsService>().OpenPopupByServerRequest(
            new InfoPopupId(), new InfoPopupOpenParams("Later", ""), new(IsUnasked: true, CanComeNow: static () => true));
        _game.Host.Tap("next");
        _game.Host.Run(0.1f);
        Assert.Equal(["Dialog_Japan_Enter Success"], _heard);
        Assert.NotNull(_game.Host.Element("roll_dice"));
        _game.Host.Run(1);
        Assert.Null(_game.Host.Element("dialog"));
        Assert.False(_game.Shows("Later"));
        _game.Host.Run(1);
        Assert.True(_game.Shows("Later"));
    }

    [Fact]
    public void ASkippedDialogGoesOnWhereItWasLeftAndAFinishedOneBeginsAnew()
    {
        Ask("Dialog_Japan_Done");
        _game.Host.Run(1);
        _game.Host.Tap("next");
        _game.Host.Run(0.1f);
        _game.Host.Tap("skip");
        _game.Host.Tap("next");
        _game.Host.Run(1);
        Assert.Equal(["Dialog_Japan_Done Success"], _heard);
        Assert.NotNull(_game.Host.Element("roll_dice"));

        Ask("Dialog_Japan_Done");
        _game.Host.Run(1);
        Assert.Equal("Quessa", Shown().Name);
        _game.Host.Tap("next");
        _game.Host.Run(0.1f);
        _game.Host.Tap("next");
        _game.Host.Run(1);

        Ask("Dialog_Japan_Done");
        _game.Host.Run(1);
        Assert.Equal("There. Even the cat waves again.", Shown().Words);
    }

    /// <summary>"Skip" lies where a room is left, and what was skipped is never told again.</summary>
    [Fact]
    public void AFingerThatStillTapsOnWhatWasThereBeforeSkipsNothing()
    {
        Ask("Dialog_Japan_Enter");
        _game.Host.Until(() => _game.Host.Element("skip") is not null, "nobody speaks");
        var place = _game.Host.Element("skip")!.RectTransform!.ScreenRect.Center;
        for (int i = 0; i < 4; i++, _game.Host.Run(0.25f)) _game.Host.TapAt(place);
        Assert.Empty(_heard);
        _game.Host.TapAt(place);
        Assert.Equal(["Dialog_Japan_Enter Success"], _heard);
    }

    /// <summary>He taps again because nothing happens.</summary>
    [Fact]
    public void WhoTapsTwiceWhileTheMachineStallsMissesNoSentence()
    {
        Ask("Dialog_Japan_Enter");
        _game.Host.Until(() => _game.Host.Element("dialog") is not null, "nobody speaks");
        _game.Host.Run(2);
        var devices = _game.Host.Platform.Devices;
        devices.Next.Pointer = Screen.Size / 2;
        for (int tap = 0; tap < 2; tap++)
        {
            devices.Press();
            devices.Release();
        }
        _game.Host.Frame(1);
        _game.Host.Run(1);
        Assert.Equal("Quessa", Shown().Name);
    }

    /// <summary>The board comes back, and the next request has its turn.</summary>
    [Theory]
    [InlineData(null, false)]
    [InlineData("dialog_japan_enter", false)]
    [InlineData("Dialog_Japan_Enter", true)]
    public void ADialogThatCannotBeShownCostsOnlyItself(string? id, bool isTemplateMissing)
    {
        if (isTemplateMissing) ((List<ContentEntry>)_game.Host.Engine.Catalogue.Entries).RemoveAll(static entry => entry.Key == "popups/dialog.object");
        Ask(id);
        _game.Get<IServerService>().TryRequest(new DefaultServerCommandRequest(
            nameof(GameCommandEnum.HidePreloader), new(), new(result => _heard.Add($"next {result}"))));
        _game.Host.Run(1);
        Assert.Equal([$"{id} Fail", "next Success"], _heard);
        Assert.NotNull(_game.Host.Element("roll_dice"));
        Assert.NotEmpty(_game.Errors);
    }

    /// <summary>With a figure and words for each sentence.</summary>
    [Fact]
    public void EveryDialogOfTheGameCanBeShown()
    {
        var dialogs = ((DialogsConfig)DialogConsts.DEFAULT_CONFIGS["Dialogs"]!).Dialogs;
        Assert.Equal(Enum.GetNames<DialogIdEnum>(), dialogs.Select(static dialog => dialog.Id).OrderBy(static id => Enum.Parse<DialogIdEnum>(id)));
        var words = _game.Get<ILocalizationService>();
        var figures = _game.Host.Engine.Catalogue.WithLabel("dialog_actor_view").Select(static entry => entry.Key).ToHashSet();
        foreach (var sentence in dialogs.SelectMany(static dialog => dialog.Steps))
        {
            Assert.NotEqual(sentence.Title, words.Get(sentence.Title));
            Assert.NotEqual(sentence.Message, words.Get(sentence.Message));
            Assert.Contains($"dialogs/{sentence.ActorsConfig!.ActorId}.object", figures);
            Assert.Equal(sentence.Title, "DIALOG_TITLE_" + sentence.ActorsConfig.ActorId!["dialog_actor_".Length..].ToUpperInvariant());
        }
    }

    void Ask(string? id) => _game.Get<IServerService>().TryRequest(new DefaultServerCommandRequest(
        nameof(GameCommandEnum.ShowDialog), new(), new(result => _heard.Add($"{id} {result}")),
        id is null ? null : new Dictionary<string, object?> { [nameof(CommandParamEnum.DialogIdString)] = id }));

    (string? Name, string? Words, int Side) Shown() =>
        (_game.Text("title"), _game.Text("message"), _game.Host.Element("figure container")!.Transform.SiblingIndex);

    IEnumerable<string> Figures() => _game.Host.Scene.Objects.Where(
        static thing => thing is { IsDestroyed: false, ActiveInTree: true } && thing.Get<DialogActorView>() is not null).Select(static thing => thing.Name);
}
