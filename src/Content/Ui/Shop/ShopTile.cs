using Content.Ui.Kit;
using Core.UI.Texts;
using Features.Shop.Popup;
using Services.Store.Products;

namespace Content.Ui.Shop;

/// <summary>A card that sells one product: its picture, how much there is of it, and the price. All of it can be tapped.</summary>
static class ShopTile
{
    public const float Width = 244, Height = 305;

    static readonly ButtonShape Card = new(Width, Height, 44, 13, 40);

    static readonly Tone DiceCard = new(0xFFFFFF, 0xC4E8FF, 0x7DB4DE), GoldCard = new(0xFFFFFF, 0xFFE7A0, 0xDDA94A), OfferCard = new(0xFFFFFF, 0xFFD3DC, 0xE08AA0);

    /// <param name="priceTone">Of the price's plate.</param>
    public static SceneObject Build(Tone priceTone)
    {
        var picture = new Image();
        SceneObject amount = Texts.Open("amount", Texts.White(50)), price = Texts.Open("price", Texts.White(40, priceTone.Edge));
        var priceTag = SceneObject.Ui("price tag").With(new Panel { Style = Plates.Lit(priceTone, 30) with { RimWidth = 4 } }).At(0.5f, 0, 0, 42, 212, 60);
        priceTag.Holding(price.Filling(6, 0, 6));

        var bonus = Texts.Open("bonus", Texts.Ink(34, 0xB4610A)).At(0.5f, 0, 0, 94, 220, 40);
        var discountText = Texts.Open("discount", Texts.White(32, Palette.No.Edge));
        var discount = SceneObject.Ui("discount tag").With(new Panel { Style = Plates.Badge with { Radius = 26 } }).Holding(discountText.Filling(4, 0, 4)).At(0, 1, 46, -16, 112, 52);
        discount.Transform.LocalEuler = new(0, 0, 8);
        var limit = Texts.Open("limit", Texts.Ink(30)).At(1, 1, -52, -28, 100, 36);

        var tile = Buttons.Make("tile", Card, DiceCard, SceneObject.Ui("picture").With(picture).At(0, 76, 134, 134), amount.At(0, -8, 220, 58), bonus, priceTag, discount, limit);
        var look = tile.Get<ButtonLook>()!;
        var view = new ShopItemView { Button = tile.Button() };
        view.IdChanged.AddListener(id => picture.Sprite = EngineHost.Current.Sprites.Find(id));
        view.InfoChanged.AddListener(amount.Text().SetText);
        view.PriceChanged.AddListener(price.Text().SetText);
        view.CurrencyChanged.AddListener(id =>
        {
            if (id.Length > 0) price.Text().SetText(price.Text().GetText() + TextSpriteConsts.ToTextSpriteTag(id));
        });
        Switch(bonus, view.FirstPurchaseBonusOn, view.FirstPurchaseBonusOff);
        view.FirstPurchaseBonusInfoChanged.AddListener(text => bonus.Text().SetText($"{TextSpriteConsts.ToTextSpriteTag("gift")} {text}"));
        Switch(discount, view.DiscountOn, view.DiscountOff);
        view.DiscountChanged.AddListener(discountText.Text().SetText);
        Switch(limit, view.LimitOn, view.LimitOff);
        view.LimitInfoChanged.AddListener(limit.Text().SetText);
        view.BecameAvailableToPurchase.AddListener(() =>
        {
            tile.Button().IsInteractive = true;
            look.Show(view.ProductGroup switch { ShopProductGroupEnum.Dice => DiceCard, ShopProductGroupEnum.Gold => GoldCard, _ => OfferCard });
        });
        view.BecameUnavailableToPurchase.AddListener(() => tile.Button().IsInteractive = false);
        return tile.With(view);
    }

    static void Switch(SceneObject tag, EngineEvent on, EngineEvent off)
    {
        on.AddListener(() => tag.SetActive(true));
        off.AddListener(() => tag.SetActive(false));
    }
}
