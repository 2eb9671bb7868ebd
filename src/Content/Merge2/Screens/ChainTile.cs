using Content.Ui.Kit;
using Core.UI.Buttons;
using Core.UI.Texts;

namespace Content.Merge2.Screens;

/// <summary>One item of its kind: unknown, with a present for its discovery, or with what it sells for.</summary>
public sealed class ChainTile : Component
{
    public const float Width = 236, Height = 268;

    const float ArrowSize = 50;

    public required Image Picture { get; init; }

    /// <summary>The same picture in one dark colour, behind the question mark.</summary>
    public required Image Outline { get; init; }

    /// <summary>Around the item that the player asked about.</summary>
    public required CanvasGroup Marker { get; init; }

    public required CanvasGroup Item { get; init; }
    public required CanvasGroup Question { get; init; }
    public required CanvasGroup Sells { get; init; }
    public required CanvasGroup Takes { get; init; }

    /// <summary>To the next item.</summary>
    public required CanvasGroup Arrow { get; init; }

    public required TextProxy SellReward { get; init; }
    public required TextProxy DiscoveryReward { get; init; }
    public required ButtonEx TakeButton { get; init; }

    public static SceneObject Make()
    {
        Image picture = new(), outline = new() { Color = Color.Of(0x2A0A55, 0.4f) };
        var mark = Texts.White(96, 0x7C50BC);
        mark.Text = "?";
        var (marker, item, question, sells, takes, arrow) = (Hidden(), Hidden(), Hidden(), Hidden(), Hidden(), Hidden());
        var worth = Texts.Ink(40);
        SceneObject price = Texts.Amount("price", worth), gift = Texts.Amount("gift", Texts.White(44, Palette.Yes.Edge));
        // The game writes the price like a reward, with a plus sign.
        price.Text().Changed += written => worth.Text = written.TrimStart('+');
        var take = Buttons.Make("take_discovery", new(212, 76, 36, 11, 44), Palette.Yes, gift.Filling(10, 0, 10)).With(takes, new Breathing());
        return SceneObject.Ui("chain tile")
            .With(new ChainTile
            {
                Picture = picture, Outline = outline, Marker = marker, Item = item, Question = question, Sells = sells, Takes = takes, Arrow = arrow,
                SellReward = price.Text(), DiscoveryReward = gift.Text(), TakeButton = take.Button(),
            })
            .Holding(
                Plate(),
                // The marker is hardly larger than the tile, or it would cover the arrow that leads here.
                SceneObject.Ui("marker").With(marker, new Panel { Style = Plates.Lit(Palette.Gold, 50) with { RimWidth = 5, Shadow = 0.3f } })
                    .Filling(-4, -4, -4, -4).Holding(Plate().Filling(14, 14, 14, 14)),
                // It leaves the marker's edge free.
                SceneObject.Ui("unknown").With(question, new Panel { Style = Plates.Lit(new(0xC9A2F2, 0xA57ADF, 0x7C50BC), 34) }).Filling(10, 10, 10, 10)
                    .Holding(SceneObject.Ui("outline").With(outline).At(0, 2, 200, 200), SceneObject.Ui("mark").With(mark).Filling()),
                SceneObject.Ui("item").With(item).Filling().Holding(SceneObject.Ui("picture").With(picture).At(0, 40, 170, 170)),
                SceneObject.Ui("sells").With(sells).Filling().Holding(
                    Texts.Fixed("M2_SELLS_FOR", Texts.Ink(30, Palette.InkSoft)).At(0.5f, 0, 0, 74, Width - 30, 36),
                    price.At(0.5f, 0, 0, 36, Width - 30, 50)),
                take.Put(0.5f, 0, 0, 30),
                SceneObject.Ui("way").With(arrow).Filling().Holding(SceneObject.Ui("arrow")
                    .With(new Image { Sprite = EngineHost.Current.Sprites.Find("arrow"), Color = Color.Of(0x8E5BD8) })))
            .Sized(Width, Height);
    }

    /// <param name="x">1 for the right, -1 for the left, 0 for down.</param>
    internal void PointTo(int x, float gap)
    {
        var sign = SceneObject.Find("arrow")!;
        sign.At(0.5f + x * 0.5f, x == 0 ? 0 : 0.5f, x * gap / 2, x == 0 ? -gap / 2 : 0, ArrowSize, ArrowSize);
        sign.Transform.LocalEuler = new(0, 0, x switch { 1 => 0, 0 => -90, _ => 180 });
    }

    static SceneObject Plate() => SceneObject.Ui("plate").With(new Panel { Style = Plates.Cell(0xFBE3C6) }).Filling();
    static CanvasGroup Hidden() => new() { Alpha = 0 };
}
