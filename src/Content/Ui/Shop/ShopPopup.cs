using Content.Ui.Kit;
using Content.Ui.Offers;
using Features.Shop.Popup;
using Features.Shop.Products;
using Services.Store.Products;

namespace Content.Ui.Shop;

static class ShopPopup
{
    const float Width = 900, Height = 1600, LowerEnd = 46, UpperEnd = 70, FadeHeight = 80, UpperFadeHeight = 36;

    /// <summary>Height of the small print, which may lie over the roll button because it sells nothing.</summary>
    const float Print = 64;

    /// <summary>The list melts into the paper where it goes on.</summary>
    static readonly PlateStyle Fade = new() { Radius = 0, Top = Plates.Paper.Bottom.WithAlpha(0), Bottom = Plates.Paper.Bottom };

    static readonly PlateStyle UpperFade = new() { Radius = 0, Top = Plates.Paper.Top, Bottom = Plates.Paper.Top.WithAlpha(0) };

    public static SceneObject Build()
    {
        ShopContentGroupInfo[] sections =
        [
            Section(ShopProductGroupEnum.Dice, "SHOP_GROUP_DICE"), Section(ShopProductGroupEnum.Gold, "SHOP_GROUP_GOLD"),
            Section(ShopProductGroupEnum.Offer, "SHOP_GROUP_OFFER"),
        ];
        var content = SceneObject.Ui("sections").With(
            PurchaseButton.WithCare(), new VerticalLayout { Spacing = new(0, 30), Padding = new(0, 80, 0, 20), FitsHeight = true });
        foreach (var section in sections) content.Holding(section.LayoutGroup.SceneObject);
        content.RectTransform!.Pivot = new(0.5f, 1);

        var window = new PopupWindow("SHOP_TITLE", Palette.Gold, Width, Height).Scrolling().Noting("OFFERS_PRETENDED")
            .Sparing(OfferTemplates.RollButton - Print);
        // The price is at the foot of a card. So nearly all of a card must be visible before it sells anything.
        var scroll = new ScrollArea { Content = content.RectTransform, Soft = (UpperFadeHeight, FadeHeight), Seen = (0.5f, 0.9f) };
        var view = new ShopPopupView
        {
            CloseButton = window.CloseButton,
            ScrollArea = scroll,
            ContentGroups = sections,
            ItemViews =
            [
                new(nameof(ShopProductViewTypeEnum.simple), new("shop_tile", static () => ShopTile.Build(Palette.Yes))),
                new(nameof(ShopProductViewTypeEnum.buybyads), new("shop_tile_ads", static () => ShopTile.Build(Palette.Go))),
                new(nameof(ShopProductViewTypeEnum.offer), new("shop_tile_offer", static () => ShopTile.BuildBundle(Palette.Yes))),
            ],
        };
        window.BackgroundButton.Clicked += view.OnClosePopupButtonClicked;
        return window.Make(
            view,
            SceneObject.Ui("list")
                .With(new ClipArea(), new TouchArea(), scroll)
                .Holding(content.At(0.5f, 1, 0, 0, Width - 16, 0)).Filling(8, LowerEnd + 2, 8, UpperEnd),
            SceneObject.Ui("fade").With(new Panel { Style = Fade }).At(0.5f, 0, 0, LowerEnd + FadeHeight / 2, Width - 16, FadeHeight),
            SceneObject.Ui("upper_fade").With(new Panel { Style = UpperFade }).At(0.5f, 1, 0, -UpperEnd - UpperFadeHeight / 2, Width - 16, UpperFadeHeight));
    }

    /// <summary>The heading stands in the padding above the tiles. The section is hidden until it has tiles.</summary>
    static ShopContentGroupInfo Section(ShopProductGroupEnum group, string titleKey)
    {
        var layout = new GridLayout { Cell = new(ShopTile.Width, ShopTile.Height), Columns = 3, FitsHeight = true, Align = new(0.5f, 1) };
        var heading = Texts.Fixed(titleKey, Texts.Ink(60)).Apart().At(0.5f, 1, 0, -62, 600, 76);
        var section = SceneObject.Ui(group.ToString()).With(layout).Holding(heading).Sized(Width - 40, 0);
        section.SetActive(false);
        return new(group, layout);
    }
}
