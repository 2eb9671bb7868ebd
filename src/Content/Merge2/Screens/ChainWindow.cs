using Content.Ui.Kit;
using Core.UI.Buttons;
using Core.UI.Visibility;

namespace Content.Merge2.Screens;

/// <summary>All items of one kind, from the first to the grandest. It lies over the merge screen, hidden until the player asks for it.</summary>
public sealed class ChainWindow
{
    const float Width = 900;

    /// <param name="tiles">In their order, made by <see cref="ChainTile.Make"/>.</param>
    public ChainWindow(params ReadOnlySpan<SceneObject> tiles)
    {
        Tiles = SceneObject.Ui("items").With(new RoadLayout { Spacing = new(46, 46), FitsWidth = true, FitsHeight = true }).Sized(0, 0).Holding(tiles);
        var close = Buttons.Close("close_info");
        CloseButton = close.Button();
        var field = SceneObject.Ui("field").With(
            new Panel { Style = new() { Radius = 60, Top = Color.Of(0xC9B2F2), Bottom = Color.Of(0xE2C2F0), Rim = Color.Of(0xA98BE0), RimWidth = 5 } },
            new VerticalLayout { Padding = new(30, 34, 30, 34), FitsWidth = true, FitsHeight = true }).Sized(0, 0).Holding(Tiles);
        var paper = SceneObject.Ui("paper")
            .With(new Panel { Style = Plates.Paper, IsPointerTarget = true },
                new VerticalLayout { Padding = new(0, 34, 0, 92), Spacing = new(0, 18), FitsHeight = true })
            .Holding(
                Texts.Fixed("M2_CHAIN_HINT", Texts.Ink(42)).Sized(Width - 80, 56), field,
                Ribbon.On(Width, Texts.Fixed("M2_CHAIN_TITLE", PopupWindow.TitleOn(Palette.Merge)), Palette.Merge).Apart(),
                close.Put(1, 1, -36, -36).Apart())
            .At(0, 0, Width, 0);
        var group = new CanvasGroup();
        Visibility = new Opens { Group = group, Paper = paper.Transform };
        Visibility.BeforeShow.AddListener(Sound.Of("ui_window_open"));
        Visibility.BeforeHide.AddListener(() =>
        {
            // The screen also hides it at its start, when it has not been open: no sound then.
            if (group.SceneObject.ActiveInTree) Sound.Play("ui_window_close");
        });
        Element = SceneObject.Ui("chain").With(group, Visibility).Filling().Holding(
            PopupWindow.Shade(BackgroundButton),
            SceneObject.Ui("fit").With(new FitsScreen { Content = paper.RectTransform!, Above = Ribbon.Height / 2 }).Filling().Holding(paper));
        Element.SetActive(false);
    }

    public SceneObject Element { get; }

    /// <summary>Holds the tiles; their order is that of the siblings.</summary>
    public SceneObject Tiles { get; }

    public ButtonEx CloseButton { get; }
    public ButtonEx BackgroundButton { get; } = new();

    /// <summary>Shows and hides it.</summary>
    public VisibilityComponent Visibility { get; }

    sealed class Opens : VisibilityComponent
    {
        public required CanvasGroup Group { get; init; }
        public required Transform Paper { get; init; }

        Tween? _fading;

        protected override void DoSetVisible(VisibilityApplyParams visibility)
        {
            const float fade = 0.15f;
            _fading?.Kill();
            if (visibility.VisibilityParams.IsVisible)
            {
                SceneObject.SetActive(true);
                Paper.ScaleTo(1, 0.35f).From(new(0.7f)).SetEase(Ease.OutBack);
                _fading = Group.FadeTo(1, fade).From(0);
            }
            else
            {
                _fading = Group.FadeTo(0, fade).OnComplete(() => SceneObject.SetActive(false));
            }
        }
    }
}
