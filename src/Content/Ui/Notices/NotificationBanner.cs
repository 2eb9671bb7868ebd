using Content.Ui.Kit;
using Core.UI.Buttons;
using Services.PushNotifications;

namespace Content.Ui.Notices;

/// <summary>A message of the game that comes in from above, stays for a while and goes again, at once when it is pressed.</summary>
public static class NotificationBanner
{
    /// <summary>In front of popups and tooltips.</summary>
    const int SortingOrder = 320;

    const float Height = 190, Place = -126, Beside = 32, Away = 260, Stay = 5;

    static readonly PlateStyle Sky = new() { Radius = 40, Top = Color.Of(0x7F8DE8), Bottom = Color.Of(0xFFC2B4), RimWidth = 6, Shadow = 0.2f };

    public static SceneObject Build()
    {
        Label title = Texts.Ink(48), body = Texts.Ink(38, Palette.InkSoft);
        title.Align = body.Align = TextAlign.Left;
        body.Wraps = true;
        var button = new ButtonEx();
        var note = SceneObject.Ui("notification").With(new Panel { Style = Plates.Paper with { Radius = 60 }, IsPointerTarget = true }, button)
            .At(0.5f, 1, 0, Away, 0, Height).Holding(
                SceneObject.Ui("icon").With(new Panel { Style = Sky }).At(0, 0.5f, 100, 0, 142, 142).Holding(Pictures.Of("icon_large").At(0, 10, 150, 150)),
                Texts.Open("title", title).Filling(196, 104, 40, 22), Texts.Open("body", body).Filling(196, 24, 40, 84));

        // As wide as the screen, so that it does not cut what lies below it in half.
        var place = note.RectTransform!;
        (place.AnchorMin, place.AnchorMax, place.SizeDelta) = (new(0, 1), new(1, 1), new(-2 * Beside, Height));

        Tween? moving = null;
        var view = new NotificationBannerView();
        view.Shown.AddListener((newTitle, newBody) =>
        {
            (title.Text, body.Text) = (newTitle, newBody);
            Sound.Play("notification");
            Move(new Sequence(note)
                .Append(place.SlideTo(new(0, Place), 0.45f).From(new(0, Away)).SetEase(Ease.OutBack)).AppendInterval(Stay).Append(Leave()));
        });
        button.Clicked += () => Move(Leave());
        return Canvas.Make("notices", SortingOrder).With(view).Holding(note);

        Tween Leave() => place.SlideTo(new(0, Away), 0.3f).SetEase(Ease.InQuad);

        void Move(Tween next)
        {
            moving?.Kill();
            moving = next;
        }
    }
}
