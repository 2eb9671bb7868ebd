using Content;
using Content.Ui.Kit;
using Core.UI.Buttons;
using Core.UI.Localization;
using Core.UI.Popups;
using Engine;
using Features.Cutscenes;

namespace Game.Tests.Looks;

public class WindowShapesTests
{
    /// <summary>Below this a text that was made smaller to fit looks like a mistake.</summary>
    const float SmallestShare = 0.75f;

    /// <summary>Walks through every template there is: what is added later is looked at too.</summary>
    [Theory]
    [InlineData(411, 960)]
    [InlineData(720, 960)]
    public void EveryTextHasItsWordsAndRoomAndEveryButtonOfAPopupLiesOnTheScreen(int width, int height)
    {
        using var game = new RunningGame();
        game.Host.Platform.Window.Size = new(width, height);
        game.Host.Frame();
        string[] known = [.. Resources.LoadAll<LocalizationTable>("Localization").SelectMany(static table => table.Texts.Keys)];
        var canvas = Canvas.Make("test");
        var faults = new List<string>();
        foreach (var entry in game.Host.Engine.Catalogue.Entries.Where(static entry => entry.Type == typeof(Template)))
        {
            var made = ((Template)game.Host.Engine.Catalogue.Load(entry)).Make();
            if (made.RectTransform is not null) made.Transform.SetParent(canvas.Transform);
            // The slides of a cutscene are laid out when their turn comes.
            var slides = InChildren<CutsceneSlideView>(made);
            foreach (var slide in slides) slide.Container.SceneObject.SetActive(true);
            if (slides.Count > 0) game.Host.Frame();
            foreach (var text in InChildren<LocalizationComponent>(made))
            {
                text.UpdateText();
                if (!known.Contains(text.LocalizationKey)) faults.Add($"{made.Name}: no text for {text.LocalizationKey}");
                if (text.TextControl?.Label is { RectTransform: not null } label && label.Layout.TextSize < SmallestShare * label.Size)
                    faults.Add($"{made.Name}: no room for \"{label.Text}\", {label.Layout.TextSize / label.Size:P0}");
            }
            // A mode's screen keeps its buttons outside until it is shown.
            foreach (var button in made.Get<PopupView>() is null ? [] : InChildren<ButtonEx>(made))
                if (!Fits(button.RectTransform!.ScreenRect)) faults.Add($"{made.Name}: {button.SceneObject.Name} reaches over the screen");
            made.Destroy();
        }
        Assert.True(faults.Count == 0, string.Join("\n", faults));
    }

    [Fact]
    public void ATapBesideTheScreenClosesAWindow()
    {
        using var game = new RunningGame();
        game.Host.Platform.Window.Size = new(1920, 1080);
        game.Host.Run(2);
        game.Host.Tap("open_settings");
        game.Host.Run(1);
        Assert.NotNull(game.Host.Element("background"));
        game.Host.TapAt(new(-300, 500));
        game.Host.Run(1);
        Assert.Null(game.Host.Element("background"));
    }

    [Fact]
    public void AWindowTooHighForTheScreenShrinksUntilItsButtonsAreOnIt()
    {
        using var game = new RunningGame();
        game.Host.Platform.Window.Size = new(720, 960);
        game.Host.Frame();
        SceneObject main = Buttons.Main("main", "OK", Palette.Yes);
        var window = new PopupWindow("SHOP_TITLE", Palette.Gold, 900, 2400).With(main);
        window.Make(new InfoPopupView { CloseButton = main.Button(), BackgroundButton = window.BackgroundButton })
            .Transform.SetParent(Canvas.Make("test").Transform);
        game.Host.Frame();
        Assert.True(Fits(main.RectTransform!.ScreenRect), $"{main.RectTransform.ScreenRect}");
        Assert.True(Fits(window.CloseButton.SceneObject.RectTransform!.ScreenRect));
    }

    static bool Fits(Rect rect) => rect.X >= -1 && rect.Y >= -1 && rect.MaxX <= Screen.Width + 1 && rect.MaxY <= Screen.Height + 1;

    static List<T> InChildren<T>(SceneObject thing) where T : class
    {
        var found = new List<T>();
        thing.GetAllInChildren(found, includeInactive: true);
        return found;
    }
}
