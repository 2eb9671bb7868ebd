using Content.Ui.Kit;
using Content.Ui.Rewards;
using Core.UI.Buttons;
using Core.UI.Popups;
using Core.UI.Texts;
using Gameplay.Rewards.Popup;

namespace Content.Ui.Offers;

/// <summary>A pig that saves dice while the player rolls: the more there are in it, the rounder it is.</summary>
public sealed class PiggyBankWindow
{
    /// <summary>Pictures of the pig, from hungry to ready to burst.</summary>
    const int Sizes = 5;

    const float Width = 770;

    readonly PopupWindow _window;
    readonly SceneObject _description, _price = Texts.Price("price", Texts.White(86, Palette.Yes.Edge)), _buy, _pig = Pictures.Of("pig_0");
    readonly SceneObject _body = SceneObject.Ui("body"), _cell = SceneObject.Repeatable(() => RewardCell.Make("reward"));

    readonly CanvasGroup _words = new();

    /// <summary>A card for each currency that it has saved.</summary>
    readonly SceneObject _goods;

    public PiggyBankWindow()
    {
        var text = Texts.Ink(50);
        text.Wraps = true;
        _description = Texts.Open("description", text).With(_words, new LayoutElement { FitsText = true }).Sized(Width, 0);
        _goods = SceneObject.Ui("goods").Sized(Width, 0).Holding(_cell).With(new GridLayout
        {
            Cell = new(RewardCell.Width, RewardCell.Height), Spacing = new(18), Padding = new(0, 34, 0, 0), Columns = 3, FitsHeight = true,
        });
        _buy = Buttons.Make("buy", ButtonShape.Main, Palette.Yes, _price.Filling(30, 0, 30)).With(new Breathing(), PurchaseButton.WithCare());
        _window = new PopupWindow("PIGGYBANK_TITLE", Palette.No, 860).With(_buy).Noting("OFFERS_PRETENDED").Sparing(OfferTemplates.RollButton);
    }

    public ButtonEx CloseButton => _window.CloseButton;
    public ButtonEx BuyButton => _buy.Button();
    public TextProxy Price => _price.Text();
    public TextProxy Description => _description.Text();
    public RewardItemView Reward => _cell.Get<RewardItemView>()!;

    /// <summary>0 for an empty pig, 1 for one that holds no more. An empty one has nothing to sell.</summary>
    public void ShowFilling(float share)
    {
        int size = share <= 0 ? 0 : Math.Min(Sizes - 1, 1 + (int)(share * (Sizes - 1)));
        ShowPig(size);
        _words.Alpha = 1;
        _goods.SetActive(size > 0);
        _window.Note!.SetActive(size > 0);
    }

    /// <summary>After the purchase the pig takes a deep breath and is thin again. The words about what it had saved fade.</summary>
    public void Slim()
    {
        _words.FadeTo(0, 0.2f);
        var body = _body.Transform;
        new Sequence(body).Append(body.ScaleTo(1.14f, 0.16f).SetEase(Ease.OutQuad)).AppendCallback(() =>
        {
            ShowPig(0);
            // As large as the fat one was.
            body.LocalScale = new(1.5f);
        }).Append(body.ScaleTo(1, 0.5f).SetEase(Ease.OutBack));
    }

    void ShowPig(int size) => _pig.Get<Image>()!.Sprite = EngineHost.Current.Sprites.Find($"pig_{size}");

    public SceneObject Make(PopupView view)
    {
        var meadow = new PlateStyle { Radius = 56, Top = Color.Of(0xFFE3EA), Bottom = Color.Of(0xFFC3D2), Rim = Color.Of(0xF5A9BE), RimWidth = 5 };
        return _window.Make(
            view,
            SceneObject.Ui("sty").With(new Panel { Style = meadow }).Sized(Width, 560).Holding(
                SceneObject.Ui("shine").With(new Sunburst { Colour = 0xFFF6E0 }).At(0, 0, 550, 550),
                _body.Holding(_pig.With(Snuffling()).Filling()).At(0, 10, 620, 620)),
            _description, _goods);
    }

    /// <summary>It breathes, and now and then it gives a little jump.</summary>
    Animator Snuffling()
    {
        var place = _pig.Transform;
        return new Animator().State(
            new AnimationClip("snuffle", 3.2f).Looping()
                .Values(swell => place.LocalScale = new(1 + swell, 1 - swell, 1), Ease.InOutSine, 0, 0.018f, 0, 0.018f, 0, 0.05f, -0.04f, 0.02f, 0)
                .Values(angle => place.LocalEuler = new(0, 0, angle), Ease.InOutSine, 0, 0, 0, 0, 0, 0, 3, -2, 0),
            isDefault: true);
    }
}
