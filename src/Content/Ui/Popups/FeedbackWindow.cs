using Content.Ui.Kit;
using Core.UI.Buttons;
using Core.UI.Localization;
using Core.UI.Popups;
using Features.Feedback;

namespace Content.Ui.Popups;

/// <summary>Asks how the player likes the game. After a rating with few stars, it also asks for a text.</summary>
public sealed class FeedbackWindow
{
    const int Most = 5;

    readonly PopupWindow _window = new PopupWindow("FEEDBACK_TITLE", Palette.Merge, 900, 720).Reaching(above: 330, below: 96);
    readonly Image _face = new() { Sprite = EngineHost.Current.Sprites.Find("dialog_actor_quessa") };
    readonly SceneObject _reward = Texts.Open("reward", Texts.White(50)), _ratePage = SceneObject.Ui("rate page"), _writePage = SceneObject.Ui("write page");
    readonly SceneObject _rate = Buttons.Main("rate", "FEEDBACK_RATE", Palette.Yes), _send = Buttons.Main("send", "FEEDBACK_SEND", Palette.Yes);
    readonly SceneObject[] _stars = new SceneObject[Most], _lit = new SceneObject[Most];
    readonly SceneObject _elements = SceneObject.Ui("elements");
    readonly InputField _words = new() { IsMultiline = true, MaxLength = 600 };

    public FeedbackWindow()
    {
        for (int i = 0; i < Most; i++)
        {
            _lit[i] = Pictures.Of("star").Filling(-6, -6, -6, -6);
            _lit[i].SetActive(false);
            _stars[i] = SceneObject.Ui($"star{i + 1}").With(new TouchArea(), new ButtonEx()).Sized(142, 142)
                .Holding(Pictures.Of("star_empty").Filling(), _lit[i]);
        }
    }

    public static SceneObject Build()
    {
        var window = new FeedbackWindow();
        var view = new FeedbackScreenView
        {
            CloseButton = window._window.CloseButton, RateButton = window._rate.Button(), SendFeedbackButton = window._send.Button(),
            Buttons = [.. window._stars.Select(static star => star.Button())], InputField = window._words, RewardTextView = window._reward.Text(),
            ElementsRoot = window._elements,
        };
        view.StarsChanged.AddListener(window.ShowStars);
        view.WritingChanged.AddListener(isWriting =>
        {
            window.ShowPage(isWriting);
            if (isWriting) view.SelectInputField();
        });
        return window.Make(view);
    }

    SceneObject Make(PopupView view)
    {
        var writing = Texts.Ink(44);
        (writing.Align, writing.Wraps, writing.IsAtTop) = (TextAlign.Left, true, true);
        var hint = new LocalizationComponent { LocalizationKey = "FEEDBACK_WRITE_HINT" };
        hint.TextChanged.AddListener(text => _words.Placeholder = text);
        _ratePage.Filling().With(hint).Holding(
            Texts.Fixed("FEEDBACK_TEXT", Texts.Ink(60)).At(0, 162, 780, 80),
            SceneObject.Ui("stars").With(new HorizontalLayout { Spacing = new(6, 0), Align = new(0.5f, 0.5f) }).At(0, 6, 800, 160).Holding(_stars),
            SceneObject.Ui("thanks").With(new Panel { Style = Plates.Night with { Radius = 38 } }).Holding(_reward.Filling(20, 0, 20)).At(0, -146, 250, 76));
        _writePage.Filling().Holding(
            Texts.Fixed("FEEDBACK_WRITE_TITLE", Texts.Ink(60)).At(0, 172, 780, 80),
            SceneObject.Ui("words").With(new Panel { Style = Plates.Well, IsPointerTarget = true }, _words).At(0, -22, 780, 290)
                .Holding(SceneObject.Ui("writing").With(writing).Filling(34, 26, 34, 26)),
            Texts.Fixed("FEEDBACK_KEPT", Texts.Ink(36, Palette.InkSoft)).At(0, -202, 780, 48));
        _elements.Filling().Holding(_rate.Put(0.5f, 0, 0, -14));
        ShowPage(isWriting: false);
        _elements.SetActive(false);
        return _window.Make(
            view, SceneObject.Ui("face").With(_face).At(0.5f, 1, 0, 180, 400, 400), _ratePage, _writePage, _elements, _send.Put(0.5f, 0, 0, -14));
    }

    /// <summary>Lights the chosen star and all before it, one after the other. The face smiles at a good rating.</summary>
    void ShowStars(int count)
    {
        for (int i = 0; i < Most; i++)
        {
            bool isNew = i < count && !_lit[i].ActiveSelf;
            _lit[i].SetActive(i < count);
            if (isNew) _lit[i].Transform.Pop().SetDelay(i * 0.05f);
        }
        _face.Sprite = EngineHost.Current.Sprites.Find(count > 3 ? "dialog_actor_quessa_happy" : "dialog_actor_quessa");
    }

    void ShowPage(bool isWriting)
    {
        _ratePage.SetActive(!isWriting);
        _writePage.SetActive(isWriting);
        _send.SetActive(isWriting);
        _elements.SetActive(!isWriting);
    }
}
