using Client.Gameplay;
using Core.Events;
using Engine;
using Features.Cutscenes;
using Features.Settings;
using Services.Commands.Server;

namespace Game.Tests.Features;

public sealed class CutsceneTests : IDisposable
{
    readonly RunningGame _game = new();
    readonly List<string> _heard = [];

    public CutsceneTests()
    {
        EventBus.Instance.Subscribe<CutscenesEvents.CutsceneSlideChangedEvent>(changed => _heard.Add($"slide {changed.SlideIndex}"));
        EventBus.Instance.Subscribe<CutscenesEvents.CutsceneSkippedEvent>(skipped => _heard.Add($"skipped at {skipped.SlideIndex}"));
    }

    public void Dispose() => _game.Dispose();

    /// <summary>The player waits for the hint on each slide. The introduction is played once more after all the others.</summary>
    [Fact]
    public void EveryCutscenePlaysToItsEnd()
    {
        foreach (string id in Enum.GetNames<CutsceneIdEnum>().Append("CutsceneIntro"))
        {
            _heard.Clear();
            Ask(id);
            _game.Host.Until(() => Player() is not null, "no cutscene");
            int slides = Player()!.Slides.Count;
            for (int i = 0; i < slides; i++)
            {
                _game.Host.Until(() => _game.Host.Element("next") is not null, $"{id} stands still at slide {i}");
                Assert.Equal($"slide {i}", _heard[^1]);
                Assert.True(_game.Shows(i < slides - 1 ? "Next" : "Let's go"));
                Assert.Equal(i + 1, Player()!.Slides.Count(static slide => slide.SceneObject.ActiveInTree));
                Tap();
            }
            _game.Host.Run(0.1f);
            Assert.Equal($"{id} Success", _heard[^1]);
            _game.Host.Run(1);
            Assert.Null(_game.Host.Element("cutscene"));
        }
        Assert.Empty(_game.Errors);
    }

    [Fact]
    public void ATapEndsTheMotionAndTheNextOneGoesOn()
    {
        Ask("CutsceneBarEnter");
        _game.Host.Until(() => _heard.Count == 1, "the first slide does not begin");
        _game.Host.Run(0.2f);
        Assert.Null(_game.Host.Element("next"));
        Tap();
        _game.Host.Frame();
        Assert.NotNull(_game.Host.Element("next"));
        Assert.Single(_heard);
        Tap();
        _game.Host.Frame();
        Assert.Equal(["slide 0", "slide 1"], _heard);
        _game.Host.Tap("skip");
        _game.Host.Frames(3);
        Assert.Equal(["slide 0", "slide 1", "skipped at 1", "CutsceneBarEnter Success"], _heard);

        // The next one begins at its beginning, also while the last one is still going.
        Ask("CutsceneBarEnter");
        _game.Host.Until(() => _heard.Count == 5, "it does not begin again");
        Assert.Equal("slide 0", _heard[^1]);
    }

    /// <summary>The page stays for the next scene, but not for one that itself waits until the player has closed a window.</summary>
    [Fact]
    public void ThePageGoesWhereAWindowLiesUnderIt()
    {
        _game.Host.Run(2);
        _game.Open(new SettingsPopupId());
        _game.Get<IServerService>().SwitchMode(GameplayStateCommandEnum.SwitchToBuild, new(IsUnasked: true));
        Ask("CutsceneBarEnter");
        _game.Host.Until(() => _game.Host.Element("skip") is not null, "no cutscene");
        _game.Host.Tap("skip");
        _game.Host.Run(2);
        Assert.Null(_game.Host.Element("cutscene"));
        _game.Host.Tap("close");
        _game.Host.Run(4);
        Assert.NotNull(_game.Host.Element("build"));
    }

    [Theory]
    [InlineData("", false)]
    [InlineData("CutsceneOfSomebodyElse", false)]
    [InlineData("CutsceneIntro", true)]
    public void ACutsceneThatCannotBeShownCostsOnlyItself(string id, bool isPopupMissing)
    {
        if (isPopupMissing) ((List<ContentEntry>)_game.Host.Engine.Catalogue.Entries).RemoveAll(static entry => entry.Key == "popups/cutscene.object");
        Ask(id);
        _game.Host.Run(2);
        Assert.Equal([$"{id} {(isPopupMissing ? "Fail" : "Success")}"], _heard);
        Assert.NotEmpty(_game.Errors);
        Assert.NotNull(_game.Host.Element("roll_dice"));
        _game.Host.Tap("roll_dice");
    }

    void Ask(string id) => _game.Get<IServerService>().TryRequest(new DefaultServerCommandRequest(
        nameof(GameCommandEnum.ShowCutscene), new(), new(result => _heard.Add($"{id} {result}")),
        new Dictionary<string, object?> { [nameof(CommandParamEnum.CutsceneIdString)] = id }));

    void Tap() => _game.Host.TapAt(Screen.Size / 2);

    CutsceneView? Player() => _game.Host.Scene.Objects.FirstOrDefault(
        static thing => thing is { IsDestroyed: false, ActiveInTree: true } && thing.Get<CutsceneView>() is not null)?.Get<CutsceneView>();
}
