using System.Numerics;
using Content.Ui.Kit;
using Core.Animations.State;
using Core.UI.Buttons;

namespace Content.Story.Dialogs;

/// <summary>Somebody speaks in front of the game. A tap anywhere goes on; "Skip" leaves the dialog.</summary>
public sealed class DialogPopup
{
    internal const float FigureSize = 660;

    const float BoxHeight = 396, BoxFoot = 116;

    readonly Label _name = Texts.White(58, Palette.Merge.Edge), _words = Texts.Ink(60);
    readonly SceneObject _tag, _box;

    public DialogPopup()
    {
        _words.Wraps = true;
        FigureParent = SceneObject.Ui("figure parent").Filling();
        FigureContainer = SceneObject.Ui("figure container").Sized(FigureSize, FigureSize).Holding(FigureParent);
        // The row consists of the figure and the free space beside it. Their order decides on which side the figure stands.
        var row = SceneObject.Ui("row").With(new HorizontalLayout()).Holding(
            FigureContainer, SceneObject.Ui("free").With(new LayoutElement { Flexible = 1 }).Sized(0, FigureSize));
        Put(row, BoxFoot + BoxHeight - 36 + FigureSize / 2, FigureSize, 40);

        var next = StoryButtons.Next(236, StoryButtons.Caption("STORY_NEXT"));
        next.Get<ButtonLook>()!.ClickSound = "";
        Main.Clicked += Sound.Of("dialog_next");
        next.Button().Clicked += () =>
        {
            if (Main.IsInteractive) Main.ExternalClick();
        };
        _tag = SceneObject.Ui("name").With(new Panel { Style = Plates.Tag(Palette.Merge, 46) })
            .Holding(Texts.Open("title", _name).Filling(24, 0, 24)).At(0, 1, 0, 0, 380, 104);
        _box = SceneObject.Ui("box").With(new Panel { Style = Plates.Paper with { Radius = 76, RimWidth = 9 } })
            .Holding(Texts.Open("message", _words).Filling(64, 66, 64, 60), _tag, next.Put(1, 0, -156, 4));
        Put(_box, BoxFoot + BoxHeight / 2, BoxHeight, 44);

        Skip = StoryButtons.Skip();
        // While it is off, the pointer goes through it. So it counts as new when it comes on, and ignores a finger that is still tapping there.
        Skip.Button().CanvasGroup = Skip.Add(new CanvasGroup());
        CanvasGroup shade = new(), all = new();
        var darkness = PopupWindow.Shade(Main, 0.45f).With(shade);
        Element = SceneObject.Ui("popup").Filling().With(new FacesTheMiddle { Container = FigureContainer.RectTransform!, Tag = _tag.RectTransform! })
            .Holding(darkness, SceneObject.Ui("all").With(all).Filling().Holding(row, _box, Skip)).With(new Animator()
                .State(new AnimationClip(nameof(AnimationNameEnum.Appear), 0.5f).Fade(shade, 0, 1, end: 0.4f).Fade(all, 0, 1, end: 0.2f)
                    .Scale(_box.Transform, 0.8f, 1, Ease.OutBack, end: 0.7f).Pop(FigureParent.Transform, 0.15f, 0.85f).Pop(_tag.Transform, 0.4f, 1))
                .State(new AnimationClip(nameof(AnimationNameEnum.Hide), 0.2f).Fade(shade, 1, 0).Fade(all, 1, 0).Scale(_box.Transform, 1, 0.85f, Ease.InQuad)));
        FigureParent.RectTransform!.Pivot = new(0.5f, 0);
    }

    public SceneObject Element { get; }

    /// <summary>A tap anywhere goes on with the dialog.</summary>
    public ButtonEx Main { get; } = new();

    public SceneObject Skip { get; }

    /// <summary>First among its siblings it stands on the left, second on the right.</summary>
    public SceneObject FigureContainer { get; }

    public SceneObject FigureParent { get; }

    /// <summary>A sentence without a speaker has no name.</summary>
    public void ShowName(string? name)
    {
        // The first speaker comes with the window.
        if (Main.IsInteractive && _name.Text != (name ?? "")) FigureParent.Transform.ScaleTo(1, 0.25f).From(new(0.6f)).SetEase(Ease.OutBack);
        _tag.SetActive(name is not null);
        _name.Text = name ?? "";
    }

    public void ShowWords(string words)
    {
        _words.Text = words;
        _box.Hop(1.02f);
    }

    static void Put(SceneObject part, float y, float height, float margin)
    {
        var place = part.RectTransform!;
        (place.AnchorMin, place.AnchorMax) = (new(0, 0), new(1, 0));
        (place.AnchoredPosition, place.SizeDelta) = (new(0, y), new(-2 * margin, height));
    }

    /// <summary>The figure looks to the middle from either side, and its name stands below it.</summary>
    sealed class FacesTheMiddle : Component
    {
        public required RectTransform Container { get; init; }
        public required RectTransform Tag { get; init; }

        protected override void OnLateUpdate(float delta)
        {
            bool isLeft = Container.SiblingIndex == 0;
            Container.LocalScale = new Vector3(isLeft ? -1 : 1, 1, 1);
            Tag.AnchorMin = Tag.AnchorMax = new(isLeft ? 0 : 1, 1);
            Tag.AnchoredPosition = new(isLeft ? 268 : -268, -6);
        }
    }
}
