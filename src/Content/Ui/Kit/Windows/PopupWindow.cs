using Core.Animations.State;
using Core.UI.Buttons;
using Core.UI.Popups;

namespace Content.Ui.Kit;

/// <summary>
/// The frame of most popups: a shade over the game, paper, a ribbon with the title, and how they come and go.
/// <c>var window = new PopupWindow("SHOP_TITLE", Palette.Gold, 900); … return window.Make(new ShopPopupView { … }, content);</c>
/// </summary>
public sealed class PopupWindow
{
    readonly SceneObject _panel, _ribbon, _close, _shade;
    readonly CanvasGroup _shadeGroup = new(), _panelGroup = new();
    readonly FitsScreen _fit;
    SceneObject? _mainButton;

    /// <param name="width">At most 900.</param>
    /// <param name="height">At most 1600. Without one the window is as high as its content, which then stands in a column.</param>
    public PopupWindow(string titleKey, Tone tone, float width, float? height = null)
        : this(Texts.Fixed(titleKey, TitleOn(tone)), tone, width, height) { }

    /// <param name="title">Written by the game, in the look of <see cref="TitleOn"/>.</param>
    /// <inheritdoc cref="PopupWindow(string, Tone, float, float?)"/>
    public PopupWindow(SceneObject title, Tone tone, float width, float? height = null)
    {
        _shade = Shade(BackgroundButton).With(_shadeGroup);
        _ribbon = Ribbon.On(width, title, tone);
        _close = Buttons.Close();
        _panel = SceneObject.Ui("panel").With(new Panel { Style = Plates.Paper, IsPointerTarget = true }, _panelGroup).At(0, -10, width, height ?? 0);
        _fit = new() { Content = _panel.RectTransform!, Above = Ribbon.Height / 2 };
        if (height is null) _panel.Add(new VerticalLayout { Padding = new(0, 60, 0, 140), Spacing = new(0, 40), FitsHeight = true });
    }

    public ButtonEx BackgroundButton { get; } = new();
    public ButtonEx CloseButton => _close.Button();

    /// <summary>For a window whose content changes.</summary>
    public float Height { set => _panel.RectTransform!.SizeDelta = _panel.RectTransform.SizeDelta with { Y = value }; }

    /// <summary>The small print, if it has some.</summary>
    public SceneObject? Note { get; private set; }

    public static Label TitleOn(Tone ribbon) => Texts.White(92, ribbon.Outline);

    /// <summary>What darkens the game behind a window, and can be tapped.</summary>
    public static SceneObject Shade(ButtonEx button, float depth = 0.72f) => SceneObject.Ui("background")
        .With(new Panel { Style = Plain(depth), IsPointerTarget = true, GoesBeyondScreen = true }, button).Filling();

    /// <summary>The main action lies half over the lower rim. It can also come and go while the window is open.</summary>
    public PopupWindow With(SceneObject mainButton)
    {
        var (popping, touch) = (new Popping(), new CanvasGroup());
        // A finger that goes on tapping must not hold on to a button that leaves: it would press that at once when it comes back.
        popping.BeforeHide.AddListener(() => touch.BlocksPointer = false);
        popping.BeforeShow.AddListener(() => touch.BlocksPointer = true);
        _mainButton = SceneObject.Ui("main").With(touch).Holding(mainButton.With(popping).Put(0, 0)).At(0.5f, 0, 0, -14, 0, 0);
        _fit.Below = ButtonShape.Main.Height / 2 + ButtonShape.Main.Edge + 14;
        return this;
    }

    /// <summary>How far things stand out over its rims, where that is more than ribbon and button.</summary>
    public PopupWindow Reaching(float above, float below)
    {
        (_fit.Above, _fit.Below) = (above, below);
        return this;
    }

    /// <summary>The content scrolls: where there is less room the window is lower, and shows less of it.</summary>
    public PopupWindow Scrolling()
    {
        _fit.Tallest = _panel.RectTransform!.SizeDelta.Y;
        return this;
    }

    /// <summary>Small print below all that stands out over the lower rim. To be called after <see cref="With"/> and <see cref="Reaching"/>.</summary>
    public PopupWindow Noting(string textKey)
    {
        Note = Texts.Fixed(textKey, Texts.White(36)).At(0.5f, 0, 0, -_fit.Below - 42, 900, 48);
        _fit.Below += 64;
        return this;
    }

    /// <summary>Leaves the foot of the screen free, where a finger may still be tapping.</summary>
    public PopupWindow Sparing(float foot)
    {
        _fit.Foot = foot;
        return this;
    }

    /// <summary>Something between the shade and the paper, which comes and goes with the shade.</summary>
    public PopupWindow Behind(params ReadOnlySpan<SceneObject?> decoration)
    {
        _shade.Holding(decoration);
        return this;
    }

    public SceneObject Make(PopupView view, params ReadOnlySpan<SceneObject?> content)
    {
        view.BeforeShowEvent.AddListener(Sound.Of("ui_window_open"));
        view.BeforeHideEvent.AddListener(Sound.Of("ui_window_close"));
        _panel.Holding(content);
        foreach (var part in (ReadOnlySpan<SceneObject?>)[_ribbon, _close.Put(1, 1, -36, -36), _mainButton, Note])
            if (part is not null) _panel.Holding(part.Apart());
        return SceneObject.Ui("popup").Filling().Holding(_shade, SceneObject.Ui("fit").With(_fit).Filling().Holding(_panel), Veil(view))
            .With(view, new AnimatorProxy(), new Animator().State(Appear()).State(Hide()));
    }

    /// <summary>Blocks all taps while the popup waits for something.</summary>
    static SceneObject Veil(PopupView view)
    {
        var veil = SceneObject.Ui("veil").With(new Panel { Style = Plain(0.25f), IsPointerTarget = true, GoesBeyondScreen = true }).Filling();
        veil.SetActive(false);
        view.LockedEvent.AddListener(() => veil.SetActive(true));
        view.UnlockedEvent.AddListener(() => veil.SetActive(false));
        return veil;
    }

    static PlateStyle Plain(float depth) => Plates.Wash(Palette.Shade, Palette.Shade, depth, depth);

    AnimationClip Appear()
    {
        const float length = 0.55f, panelEnd = 0.35f / length, ribbonStart = 0.08f / length, ribbonEnd = 0.43f / length;
        var clip = new AnimationClip(nameof(AnimationNameEnum.Appear), length)
            .Fade(_shadeGroup, 0, 1, Ease.InQuad, end: 0.2f / length)
            .Fade(_panelGroup, 0, 1, end: 0.1f / length)
            .Scale(_panel.Transform, 0.7f, 1, Ease.OutBack, end: panelEnd)
            .Scale(_ribbon.Transform, 0.7f, 0.7f, end: ribbonStart).Scale(_ribbon.Transform, 0.7f, 1, Ease.OutBack, ribbonStart, ribbonEnd)
            .Pop(_close.Transform, 0.2f / length, 0.45f / length);
        return _mainButton is null ? clip : clip.Pop(_mainButton.Transform, 0.25f / length, 1);
    }

    AnimationClip Hide() => new AnimationClip(nameof(AnimationNameEnum.Hide), 0.2f)
        .Fade(_shadeGroup, 1, 0, Ease.OutQuad)
        .Fade(_panelGroup, 1, 0, Ease.InQuad)
        .Scale(_panel.Transform, 1, 0.85f, Ease.InQuad);
}
