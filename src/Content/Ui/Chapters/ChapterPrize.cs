using Content.Ui.Kit;
using Core.UI.Buttons;
using Core.UI.Texts;

namespace Content.Ui.Chapters;

/// <summary>What a level of a chapter gives: a card that waits, calls, or is ticked off.</summary>
public sealed class ChapterPrize : Component
{
    public const float Size = 146;

    static readonly Tone Free = new(0xFFFFFF, 0xFFF1D6, 0xE2BE92), Golden = new(0xFFFFFF, 0xFFE79A, 0xC98A1E);
    static readonly PlateStyle Frame = new()
    {
        Radius = 50, Top = Color.Of(Palette.Yes.Light), Bottom = Color.Of(Palette.Yes.Base), RimWidth = 5, Shadow = 0.3f,
    };

    public required ButtonEx Button { get; init; }
    public required Image Icon { get; init; }
    public required TextProxy Count { get; init; }

    /// <summary>While the premium prizes are not unlocked.</summary>
    public required SceneObject Padlock { get; init; }

    public required SceneObject Tick { get; init; }
    public required SceneObject ReadyFrame { get; init; }
    public required CanvasGroup Content { get; init; }

    public void ShowReceived() => Show(isReceived: true, isReady: false);
    public void ShowReady() => Show(isReceived: false, isReady: true);
    public void ShowNotReady() => Show(isReceived: false, isReady: false);

    public static SceneObject Make(bool isPremium)
    {
        var (icon, content) = (new Image(), new CanvasGroup());
        var count = Texts.Open("count", Texts.White(36));
        var button = Buttons.Make(isPremium ? "premium prize" : "basic prize", new(Size, Size - 8, 42, 9, 36), isPremium ? Golden : Free,
            SceneObject.Ui("content").With(content)
                .Holding(SceneObject.Ui("icon").With(icon).At(0, 10, 104, 104), count.At(0.5f, 0, 0, 22, 136, 44)).Filling());
        var frame = SceneObject.Ui("ready frame").With(new Panel { Style = Frame }, new Breathing()).Filling(-10, -17, -10, -10);
        SceneObject tick = Pictures.Of("tick").At(0, 2, 88, 88), padlock = Pictures.Of("lock").At(1, 1, -12, -12, 56, 56);
        return SceneObject.Ui("prize")
            .With(new ChapterPrize
            {
                Button = button.Button(), Icon = icon, Count = count.Text(), Padlock = padlock, Tick = tick, ReadyFrame = frame, Content = content,
            })
            .Holding(frame, button.Put(0, 4), tick, padlock).Sized(Size, Size);
    }

    void Show(bool isReceived, bool isReady)
    {
        ReadyFrame.SetActive(isReady);
        Tick.SetActive(isReceived);
        Content.Alpha = isReceived ? 0.35f : 1;
    }
}
