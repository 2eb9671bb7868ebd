using Content.Ui.Kit;
using Core.UI.Fly;
using Gameplay.Currencies;

namespace Content.Merge2.Screens;

/// <summary>
/// The screen around the merge board: customers above, what can be done below, the field between them. Its parts are there for the game's view to
/// fill and to listen to.
/// </summary>
public sealed class MergeScreen
{
    /// <summary>The least space above and below the field.</summary>
    const float Above = 428, Below = 410;

    const float Top = 84, GoalAside = -127, RowWidth = 1024;

    readonly Label _level = Texts.White(50, Palette.Merge.Edge), _boxes = Texts.White(38);
    readonly SceneObject _progress;

    public MergeScreen()
    {
        Area = SceneObject.Ui("field").Filling(0, Below, 0, Above);
        Orders = SceneObject.Ui("orders").With(new GlidingRow { Spacing = new(16, 0), FitsWidth = true }, new NarrowsToFit { Margin = 24 })
            .At(0.5f, 0, 0, 4, 0, OrderCard.Height);
        Orders.RectTransform!.Pivot = new(0.5f, 0);
        Served = Texts.Fixed("M2_ALL_SERVED", Texts.White(48, Palette.Merge.Edge)).At(0.5f, 0, 0, Above / 2 - 34, 940, 150);
        Served.SetActive(false);
        Wall = ShopFront.Wall(Area.RectTransform!, Above, Served, Orders);
        (LeftWall, RightWall) = (ShopFront.Side(Area.RectTransform!, -1), ShopFront.Side(Area.RectTransform!, 1));

        Exit = Buttons.Small("go_ringroll", "board", Palette.No).Put(0, 1, 84, -Top);
        Help = Buttons.Small("help", "help", Palette.Go).Put(1, 1, -84, -Top);
        Gold = Counters.Balance(GameCurrencyConsts.GOLD, FlyAttractorTypeEnum.gold, 204).Put(1, 1, -268, -Top);

        _progress = Bar.Make("boxes", 840, 50, Palette.Merge, Texts.Open("count", _boxes));
        var next = Texts.Fixed("M2_NEXT_LEVEL", Texts.White(54, Palette.Yes.Edge)).Filling(20, 0, 20);
        NextLevel = Buttons.Make("next_level", new(520, 96, 42, 13, 54), Palette.Yes, next).With(new Breathing()).Put(0.5f, 1, 0, -24);
        NextLevel.SetActive(false);
        Celebration.SetActive(false);
        var level = SceneObject.Ui("name").With(new Panel { Style = Plates.Tag(Palette.Merge, 34) }).At(0, 0.5f, 112, 0, 224, 70).Holding(
            Texts.Fixed("M2_LEVEL", Texts.White(42, Palette.Merge.Edge)).Filling(16, 0, 74), Texts.Open("index", _level).At(1, 0.5f, -44, 0, 66, 60));
        LevelProgress = SceneObject.Ui("level").Holding(_progress.Put(1, 0.5f, -420, 0), level);

        // Placed by shares of the shelf's height, which depends on the window.
        LevelProgress.With(new NarrowsToFit { Margin = 20 }).At(0.5f, 1, 0, -52, RowWidth, 64);
        Item.Element.With(new NarrowsToFit { Margin = 20 }).At(0.5f, 0.66f, 0, -8, RowWidth, 122);
        var stock = Stock.Element.RectTransform!;
        (stock.AnchorMin, stock.AnchorMax, stock.SizeDelta) = (new(0, 0.26f), new(1, 0.26f), new(-56, StockStrip.Height));
        Shelf = ShopFront.Shelf(Area.RectTransform!, LevelProgress, Item.Element, Stock.Element, NextLevel);
        Element = SceneObject.Ui("merge screen").Filling()
            .Holding(Area, LeftWall, RightWall, Celebration, Wall, Shelf, Exit, Goal.Element.Put(0.5f, 1, GoalAside, -Top), Gold, Help,
                Goal.Bubble.At(0.5f, 1, GoalAside, -Top - 170, 480, 196));
    }

    public SceneObject Element { get; }

    /// <summary>The camera fits the field into this area.</summary>
    public SceneObject Area { get; }

    /// <summary>With the customers, above the field.</summary>
    public SceneObject Wall { get; }

    /// <summary>Beside the field, in wide windows.</summary>
    public SceneObject LeftWall { get; }

    /// <inheritdoc cref="LeftWall"/>
    public SceneObject RightWall { get; }

    /// <summary>Below the field.</summary>
    public SceneObject Shelf { get; }

    public SceneObject Orders { get; }

    /// <summary>A text on the wall behind the customers, shown when no more come. The last one may still be leaving.</summary>
    public SceneObject Served { get; }

    public SceneObject Exit { get; }
    public SceneObject Help { get; }
    public SceneObject Gold { get; }
    public SceneObject LevelProgress { get; }
    public SceneObject NextLevel { get; }

    /// <summary>Over the field and beside it, while the level is done.</summary>
    public SceneObject Celebration { get; } = SceneObject.Ui("confetti").With(new Confetti()).Filling(0, Below, 0, Above);

    public GoalPanel Goal { get; } = new();
    public ItemPanel Item { get; } = new();
    public StockStrip Stock { get; } = new();

    public void ShowProgress(float share) => _progress.Get<Bar>()!.RiseTo(share);
}
