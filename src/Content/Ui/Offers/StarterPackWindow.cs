using Content.Ui.Kit;
using Content.Ui.Rewards;
using Core.UI.Buttons;
using Core.UI.Popups;
using Core.UI.Texts;
using Gameplay.Rewards.Popup;

namespace Content.Ui.Offers;

/// <summary>A box that can't hold what is in it, and the six presents out of it.</summary>
public sealed class StarterPackWindow
{
    const int Cells = 6, Columns = 3;

    readonly PopupWindow _window = new("OFFERS_STARTERPACK_TITLE", Palette.No, 900);
    readonly SceneObject _price = Texts.Price("price", Texts.White(86, Palette.Yes.Edge)), _buy;
    readonly SceneObject _profit = Texts.Open("profit", Texts.White(62, Palette.No.Edge));
    readonly SceneObject[] _cells = [.. Enumerable.Range(0, Cells).Select(static _ => SceneObject.Repeatable(() => RewardCell.Make("reward")))];

    public StarterPackWindow() =>
        _buy = Buttons.Make("buy", ButtonShape.Main, Palette.Yes, _price.Filling(30, 0, 30)).With(new Breathing(), PurchaseButton.WithCare());

    public ButtonEx CloseButton => _window.CloseButton;
    public ButtonEx BuyButton => _buy.Button();
    public TextProxy Price => _price.Text();

    /// <summary>"230%", on a seal.</summary>
    public TextProxy Profit => _profit.Text();
    public CanvasGroup ProfitGroup { get; } = new();
    public IReadOnlyList<RewardItemView> Rewards => [.. _cells.Select(static cell => cell.Get<RewardItemView>()!)];

    public SceneObject Make(PopupView view)
    {
        var box = Pictures.Of("starter_pack").Apart().At(0.5f, 1, -20, 238, 500, 500);
        var seal = SceneObject.Ui("seal").With(ProfitGroup).Apart().At(0.5f, 1, 276, 250, 210, 210).Holding(
            SceneObject.Ui("wax").With(new Seal { Tone = Palette.No }).Filling(), _profit.At(0, 18, 166, 70),
            Texts.Fixed("OFFERS_PROFIT", Texts.White(36, Palette.No.Edge)).At(0, -34, 150, 46));
        seal.Transform.LocalEuler = new(0, 0, -9);
        var grid = SceneObject.Ui("rewards").Sized(830, 0).Holding(_cells).With(new Panel { Style = Plates.Well }, new GridLayout
        {
            Cell = new(RewardCell.Width, RewardCell.Height), Spacing = new(22), Padding = new(26), Columns = Columns, FitsHeight = true,
        });
        return _window.With(_buy).Reaching(above: 490, below: 112).Noting("OFFERS_PRETENDED").Sparing(OfferTemplates.RollButton).Behind(
            SceneObject.Ui("beams").With(new Beams { Source = box.RectTransform! }).Filling()).Make(
            view, box, seal, Texts.Fixed("OFFERS_STARTERPACK_TEXT", Texts.Ink(48)).Sized(820, 56), grid, SceneObject.Ui("room for the button").Sized(0, 10));
    }
}
