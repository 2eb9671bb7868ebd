using Content.Ui.Kit;
using Core.UI.Texts;

namespace Content.Ui.Chapters;

/// <summary>A level of a chapter: its number on the way, the prize for everybody above it, the premium one below.</summary>
public sealed class ChapterTile : Component
{
    public const float Width = 182, Height = 396;

    const float Medal = 82;

    public required TextProxy Number { get; init; }
    public required ChapterPrize Basic { get; init; }
    public required ChapterPrize Premium { get; init; }

    /// <summary>The way from the level before.</summary>
    public required Bar Way { get; init; }

    public required Panel Plate { get; init; }

    public void ShowUnfinished() => Show(Palette.NotAvailable, 0);
    public void ShowCurrent() => Show(Palette.Merge, 1);
    public void ShowCompleted() => Show(Palette.Gold, 1);

    public static SceneObject Make()
    {
        var plate = new Panel();
        SceneObject way = Bar.Make("way", Width - Medal + 12, 30, Palette.Gold), number = Texts.Open("number", Texts.White(42, Palette.Merge.Edge));
        SceneObject basic = ChapterPrize.Make(isPremium: false), premium = ChapterPrize.Make(isPremium: true);
        return SceneObject.Ui("chapter level")
            .With(new FadesAtSide(), new ChapterTile
            {
                Number = number.Text(), Basic = basic.Get<ChapterPrize>()!, Premium = premium.Get<ChapterPrize>()!, Way = way.Get<Bar>()!, Plate = plate,
            })
            .Holding(
                way.Put(-Width / 2, 0), basic.Put(0, 124), premium.Put(0, -124),
                SceneObject.Ui("medal").With(plate).Holding(number.Filling(10, 10, 10, 10)).At(0, 0, Medal, Medal))
            .Sized(Width, Height);
    }

    void Show(Tone tone, float way)
    {
        Plate.Style = Plates.Lit(tone, Medal / 2) with { RimWidth = 6, Shadow = 0.25f };
        Way.Share = way;
    }
}
