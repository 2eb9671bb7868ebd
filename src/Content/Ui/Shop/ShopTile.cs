using System.Numerics;
using Content.Ui.Kit;
using Core.UI.Texts;
using Features.Shop.Popup;
using Gameplay.Rewards;
using Gameplay.Rewards.Popup;
using Services.Store.Products;

namespace Content.Ui.Shop;

/// <summary>A card that sells one product: its picture, how much there is of it, and the price. All of it can be tapped.</summary>
static class ShopTile
{
    public const float Width = 244, Height = 305;

    static readonly ButtonShape Card = new(Width, Height, 44, 13, 40);

    static readonly Tone DiceCard = new(0xFFFFFF, 0xC4E8FF, 0x7DB4DE), GoldCard = new(0xFFFFFF, 0xFFE7A0, 0xDDA94A);
    static readonly Tone OfferCard = new(0xFFFFFF, 0xFFD3DC, 0xE08AA0);

    /// <summary>With the picture of the product.</summary>
    /// <param name="priceTone">Of the price's plate.</param>
    public static SceneObject Build(Tone priceTone)
    {
        var picture = new Image();
        var amount = Texts.Amount("amount", Texts.White(50)).At(0, -8, 220, 58);
        var tile = Build(priceTone, null, SceneObject.Ui("picture").With(picture).At(0, 76, 134, 134), amount);
        var view = tile.Get<ShopItemView>()!;
        view.IdChanged.AddListener(id => picture.Sprite = EngineHost.Current.Sprites.ByName.GetValueOrDefault(id) ?? EngineHost.Current.Sprites.Find("gift"));
        view.InfoChanged.AddListener(amount.Text().SetText);
        return tile;
    }

    /// <summary>With everything that the product consists of.</summary>
    /// <inheritdoc cref="Build(Tone)"/>
    public static SceneObject BuildBundle(Tone priceTone)
    {
        var rewards = SceneObject.Ui("rewards").With(new GridLayout { Cell = new(92, 84), Columns = 2, Spacing = new(8) }).At(0, 34, 204, 186);
        return Build(priceTone, rewards, rewards);
    }

    static SceneObject Build(Tone priceTone, SceneObject? rewards, params ReadOnlySpan<SceneObject?> goods)
    {
        var price = Texts.Price("price", Texts.White(40, priceTone.Outline));
        var priceTag = SceneObject.Ui("price tag").With(new Panel { Style = Plates.Lit(priceTone, 30) with { RimWidth = 4 } })
            .Holding(price.Filling(6, 0, 6)).At(0.5f, 0, 0, 42, 212, 60);
        var bonus = Texts.Amount("bonus", Texts.Ink(34, Palette.Gold.Outline)).At(0.5f, 0, 0, 94, 220, 40);
        var percent = Texts.Open("percent", Texts.White(32, Palette.No.Edge));
        var discount = SceneObject.Ui("discount").With(new Panel { Style = Plates.Badge with { Radius = 26 } })
            .Holding(percent.Filling(4, 0, 4)).At(0, 1, 46, -16, 112, 52);
        discount.Transform.LocalEuler = new(0, 0, 8);
        var limit = Texts.Open("limit", Texts.Ink(32)).At(1, 1, -58, -28, 110, 36);

        var content = SceneObject.Ui("goods").Holding(goods).Filling();
        var tile = Buttons.Make("tile", Card, DiceCard, content, bonus, priceTag, discount, limit);
        var view = new ShopItemView { Button = tile.Button(), SubRewardsContainer = rewards?.Transform, SubRewardViews = RewardViews };
        view.PriceChanged.AddListener(price.Text().SetText);
        view.CurrencyChanged.AddListener(id =>
        {
            if (id.Length > 0) price.Text().SetText(price.Text().GetText() + TextSpriteConsts.ToTextSpriteTag(id));
        });
        Switch(bonus, view.FirstPurchaseBonusOn, view.FirstPurchaseBonusOff);
        view.FirstPurchaseBonusOn.AddListener(() => content.RectTransform!.AnchoredPosition = Vector2.Zero);
        view.FirstPurchaseBonusOff.AddListener(() => content.RectTransform!.AnchoredPosition = new(0, -20));
        view.FirstPurchaseBonusInfoChanged.AddListener(text => bonus.Text().SetText($"{TextSpriteConsts.ToTextSpriteTag("gift")} {text}"));
        Switch(discount, view.DiscountOn, view.DiscountOff);
        view.DiscountChanged.AddListener(percent.Text().SetText);
        Switch(limit, view.LimitOn, view.LimitOff);
        view.LimitInfoChanged.AddListener(limit.Text().SetText);
        view.BecameUnavailableToPurchase.AddListener(() => tile.Button().IsInteractive = false);
        view.BecameAvailableToPurchase.AddListener(() =>
        {
            tile.Button().IsInteractive = true;
            tile.Get<ButtonLook>()!.Show(view.ProductGroup switch
            {
                ShopProductGroupEnum.Dice => DiceCard,
                ShopProductGroupEnum.Gold => GoldCard,
                _ => OfferCard,
            });
        });
        return tile.With(view);
    }

    static void Switch(SceneObject tag, EngineEvent on, EngineEvent off)
    {
        on.AddListener(() => tag.SetActive(true));
        off.AddListener(() => tag.SetActive(false));
    }

    /// <summary>All kinds of reward look alike here: a small picture and a number.</summary>
    static SubRewardViewsConfig RewardViews
    {
        get
        {
            var template = new Template("shop_reward", static () =>
            {
                var picture = new Image();
                var count = Texts.Amount("count", Texts.White(32));
                var view = new RewardItemView { CountText = count.Text() };
                view.IdChanged.AddListener(id => picture.Sprite = EngineHost.Current.Sprites.Find(id));
                return SceneObject.Ui("reward").With(view)
                    .Holding(SceneObject.Ui("picture").With(picture).At(0, 8, 70, 70), count.At(0.5f, 0, 0, 14, 92, 36));
            });
            return new(Enum.GetValues<RewardTypeEnum>().ToDictionary(static kind => kind, _ => template));
        }
    }
}
