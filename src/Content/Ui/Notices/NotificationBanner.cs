using Content.Ui.Kit;
using Core.UI.Buttons;

namespace Content.Ui.Notices;

/// <summary>A message of the game that comes in from above, stays for a while and goes again. A tap follows it.</summary>
public sealed class NotificationBanner
{
    const float Height = 190, Place = -126, Away = 260, Stay = 5;

    static readonly PlateStyle Sky = new() { Radius = 40, Top = Color.Of(0x7F8DE8), Bottom = Color.Of(0xFFC2B4), RimWidth = 6, Shadow = 0.2f };

    readonly Label _title = Texts.Ink(48), _body = Texts.Ink(38, Palette.InkSoft);
    readonly SceneObject _note;

    public NotificationBanner()
    {
        _title.Align = _body.Align = TextAlign.Left;
        _body.Wraps = true;
        _note = SceneObject.Ui("note").With(new Panel { Style = Plates.Paper with { Radius = 60 }, IsPointerTarget = true }, Button)
            .At(0.5f, 1, 0, Away, 911, Height).Holding(
                SceneObject.Ui("icon").With(new Panel { Style = Sky }).At(0, 0.5f, 100, 0, 142, 142).Holding(Pictures.Of("icon_large").At(0, 10, 150, 150)),
                Texts.Open("title", _title).Filling(196, 104, 40, 22), Texts.Open("body", _body).Filling(196, 24, 40, 84));
        Element = SceneObject.Ui("notification").Filling().Holding(_note);
    }

    public SceneObject Element { get; }
    public ButtonEx Button { get; } = new();

    public void Show(string title, string body)
    {
        (_title.Text, _body.Text) = (title, body);
        Sound.Play("ui_window_open");
        var place = _note.RectTransform!;
        new Sequence(_note)
            .Append(place.SlideTo(new(0, Place), 0.45f).From(new(0, Away)).SetEase(Ease.OutBack))
            .AppendInterval(Stay)
            .Append(place.SlideTo(new(0, Away), 0.3f).SetEase(Ease.InQuad));
    }
}
