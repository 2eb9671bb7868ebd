using Content.Story;
using Content.Ui.Kit;
using Content.Wording;
using Core.UI.Buttons;
using Features.Consent;

namespace Content.Ui.Popups;

/// <summary>Terms and privacy, at the first start. It lies over the loading picture, before the game's text service is ready.</summary>
public sealed class ConsentWindow
{
    const int SortingOrder = 1100;
    const float Width = 900;

    public ConsentWindow()
    {
        SceneObject terms = Link("terms", "SETTINGS_TERMS", Palette.Gold, "task"), privacy = Link("privacy", "SETTINGS_PRIVACY", Palette.Merge, "lock");
        var caption = Written("CONSENT_CONTINUE", Texts.White(78, Palette.Yes.Edge)).Filling(24, 0, 24);
        var next = Buttons.Make("continue", ButtonShape.Main, Palette.Yes, caption).With(new Breathing());
        (Terms, Privacy, Continue) = (terms.Button(), privacy.Button(), next.Button());
        var words = Texts.Ink(50);
        (words.Wraps, words.Align) = (true, TextAlign.Left);
        var paper = SceneObject.Ui("paper").With(new Panel { Style = Plates.Paper, IsPointerTarget = true }).At(0, -150, Width, 760).Holding(
            SceneObject.Ui("king").With(new Image { Sprite = StoryPictures.Of("king", 300) }).At(-290, 92, 280, 280),
            Written("CONSENT_TEXT", words).At(130, 92, 560, 260), terms.Put(-200, -146), privacy.Put(200, -146), next.Put(0.5f, 0, 0, -14),
            Ribbon.On(Width, Written("CONSENT_TITLE", PopupWindow.TitleOn(Palette.Go)), Palette.Go));
        StoryPictures.Take();
        var fit = new FitsScreen { Content = paper.RectTransform!, Above = Ribbon.Height / 2, Below = 110 };
        Element = Canvas.Make("consent", SortingOrder).With(new ClearsLoadingPicture(LoadingPicture.Hero, LoadingPicture.Progress))
            .Holding(PopupWindow.Shade(new(), 0.45f), SceneObject.Ui("fit").With(fit).Filling().Holding(paper));
        // The first frame may stay on the screen for a while. The window opens at nearly its full size, so that the button does not move away from
        // the finger.
        paper.Transform.ScaleTo(1, 0.35f).From(new(0.9f)).SetEase(Ease.OutBack);
    }

    public SceneObject Element { get; }
    public ButtonEx Terms { get; }
    public ButtonEx Privacy { get; }
    public ButtonEx Continue { get; }

    /// <summary>Adds the view through which the game asks for consent.</summary>
    public static SceneObject Build()
    {
        var window = new ConsentWindow();
        return window.Element.With(new TermsAndPolicyGDPRWindowView
        {
            TermsButton = window.Terms, PrivacyButton = window.Privacy, ContinueButton = window.Continue,
        });
    }

    static SceneObject Link(string name, string textKey, Tone tone, string picture) => Buttons.Make(
        name, ButtonShape.Normal, tone, Written(textKey, Texts.White(48, tone.Outline)).Filling(98, 0, 18), Pictures.Of(picture).At(0, 0.5f, 56, 6, 92, 92));

    static SceneObject Written(string key, Label look)
    {
        look.Text = TextTables.Find(key);
        return SceneObject.Ui(key.ToLowerInvariant()).With(look);
    }
}
