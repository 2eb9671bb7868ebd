using Content.Ui.Kit;
using Core.UI.Buttons;
using Core.UI.Popups;
using Core.UI.Texts;

namespace Content.Ui.Chapters;

/// <summary>A chapter as a picture book: its picture, how far it is read, and a way of levels with prizes on both sides.</summary>
public sealed class ChapterWindow
{
    const float Width = 820, Height = 1226, Way = -176, WayHeight = ChapterTile.Height + 2 * WayMargin, WayMargin = 35;

    static readonly PlateStyle Pass = new()
    {
        Radius = 50, Top = Color.Of(0xFFD765), Bottom = Color.Of(0xF7A62B), Rim = Color.Of(0xFFF0B8), RimWidth = 6, Shadow = 0.2f,
    };

    readonly PopupWindow _window;
    readonly SceneObject _title = Texts.Open("title", PopupWindow.TitleOn(Palette.Merge));
    readonly SceneObject _picture = SceneObject.Ui("title picture"), _number = Texts.Open("chapter number", Texts.White(40, Palette.Merge.Edge));
    readonly SceneObject _bar = Bar.Make("chapter progress", 640, 56, Palette.Merge), _prize, _unlock;
    readonly SceneObject _unlockPrice = Texts.Price("price", Texts.White(46, 0x23803F));
    readonly SceneObject _take = Buttons.Main("take all", "CHAPTER_COLLECT_ALL", Palette.Yes);
    readonly SceneObject _complete = Buttons.Main("complete", "CHAPTER_NEXT", Palette.Play);
    readonly SceneObject _level;

    /// <param name="level">Made by <see cref="ChapterTile.Make"/>.</param>
    public ChapterWindow(SceneObject level)
    {
        _level = level;
        _window = new(_title, Palette.Merge, 900, Height);
        _prize = Buttons.Make("chapter prize", new(156, 148, 48, 12, 40), Palette.Paper, Pictures.Of("treasure").With(new Beckoning()).At(0, 6, 150, 150));
        _unlock = Buttons.Make("unlock premium", new(330, 92, 40, 12, 46), Palette.Yes, _unlockPrice.Filling(16, 0, 16)).With(PurchaseButton.WithCare());
    }

    public ButtonEx CloseButton => _window.CloseButton;
    public ButtonEx BackgroundButton => _window.BackgroundButton;
    public ButtonEx TakeAllButton => _take.Button();

    /// <summary>Takes the place of <see cref="TakeAllButton"/> when the chapter is done.</summary>
    public ButtonEx CompleteButton => _complete.Button();

    public ButtonEx PrizeButton => _prize.Button();
    public ButtonEx UnlockButton => _unlock.Button();
    public TextProxy UnlockPrice => _unlockPrice.Text();
    public TextProxy Title => _title.Text();
    public TextProxy Number => _number.Text();
    public Image Picture { get; } = new();
    public Bar Progress => _bar.Get<Bar>()!;

    /// <summary>0 shows the first levels, 1 the last ones.</summary>
    public ScrollArea Scroll { get; } = new() { Horizontal = true, Vertical = false };

    /// <param name="isDone">The next chapter can begin.</param>
    public void ShowDone(bool isDone)
    {
        _take.SetActive(!isDone);
        _complete.SetActive(isDone);
    }

    public SceneObject Make(PopupView view)
    {
        var row = SceneObject.Ui("levels").With(new HorizontalLayout { FitsWidth = true, Padding = new(6, WayMargin, 6, WayMargin) }).Holding(_level);
        row.RectTransform!.Pivot = new(0, 0.5f);
        Scroll.Content = row.RectTransform;
        var sky = new PlateStyle { Radius = 50, Top = Color.Of(0x8E9BEA), Bottom = Color.Of(0xFFC9B8), RimWidth = 8, Shadow = 0.2f };
        ShowDone(false);
        var actions = SceneObject.Ui("actions").Holding(_take.Put(0, 0), _complete.Put(0, 0)).Sized(ButtonShape.Main.Width, ButtonShape.Main.Height);
        return _window.With(actions).Noting("OFFERS_PRETENDED").Make(
            view,
            SceneObject.Ui("page").With(new Panel { Style = sky }).At(0, 328, Width, 380).Holding(
                _picture.With(Picture).At(0, 8, 530, 530),
                SceneObject.Ui("number").With(new Panel { Style = Plates.Lit(Palette.Merge, 34) with { RimWidth = 6, Shadow = 0.25f } })
                    .Holding(_number.Filling(14, 0, 14)).At(0, 1, 138, -62, 220, 68)),
            _bar.Put(-50, 128), _prize.Put(312, 134),
            SceneObject.Ui("pass").With(new Panel { Style = Pass }).At(0, Way - 176, Width, 352).Holding(
                Pictures.Of("prize1").At(0, 0, 86, 70, 96, 96),
                Texts.Fixed("CHAPTER_PREMIUM", Texts.White(48, Palette.Gold.Outline)).At(0, 0, 286, 62, 320, 60),
                _unlock.Put(1, 0, -196, 66)),
            SceneObject.Ui("way").With(new ClipArea(), new TouchArea(), Scroll).At(0, Way, Width - 16, WayHeight)
                .Holding(row.At(0, 0.5f, 0, 0, 0, WayHeight)));
    }
}
