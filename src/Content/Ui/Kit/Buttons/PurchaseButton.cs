using Core.UI.Popups;
using Gameplay.Currencies.Purchases;

namespace Content.Ui.Kit;

public static class PurchaseButton
{
    /// <summary>For one button with a price, or for a group of them. A button that sells nothing yet shakes its head when it is tapped.</summary>
    /// <param name="pause">In seconds; half of it is enough where no money is paid.</param>
    /// <param name="patience">In seconds, for buttons that are pressed again and again: after this time they sell in any case.</param>
    public static SoldWithCare WithCare(float pause = 0.9f, float patience = float.PositiveInfinity)
    {
        var goods = new SoldWithCare(pause, patience);
        // Only the face shakes: a layout may control the place of the button itself.
        goods.Refused.AddListener(static button => button.Get<ButtonLook>()!.Face.SceneObject.Refuse());
        return goods;
    }

    /// <summary>A button with a price. What the player can't pay is written in red and can be tapped all the same: that leads to help.</summary>
    /// <param name="onFace">Besides the price.</param>
    public static SceneObject Make(string name, ButtonShape shape, Tone tone, params ReadOnlySpan<SceneObject?> onFace)
    {
        var price = Texts.White(shape.TextSize, tone.Outline);
        var amount = Texts.Amount("price", price);
        var padlock = Pictures.Of("lock").At(1, 1, -14, -6, 72, 72);
        padlock.SetActive(false);
        var tooDear = TooDearPlate().At(0, 0, shape.Width * 0.56f, shape.TextSize * 1.3f);
        var made = Buttons.Make(name, shape, tone, [.. onFace, tooDear, amount.Filling(18, 0, 18), padlock]);

        var view = new PurchaseByStrategyButtonView { Button = made.Button() };
        view.PriceInfoChanged.AddListener(amount.Text().SetText);
        view.ShowWhetherEnough(price, tooDear);
        view.BecomeInteractable.AddListener(() => SetOpen(true));
        view.BecomeNonInteractable.AddListener(() => SetOpen(false));
        view.PurchaseSuccess.AddListener(() => made.Hop(1.08f));
        view.PurchaseFailed.AddListener(made.Refuse);
        return made.With(view, WithCare(0.45f));

        void SetOpen(bool isOpen)
        {
            made.Button().IsInteractive = isOpen;
            price.Style = Texts.White(shape.TextSize, (isOpen ? tone : Palette.NotAvailable).Outline).Style;
            padlock.SetActive(!isOpen);
        }
    }

    /// <summary>Lies behind a price that can't be paid: red is hard to read on a coloured button.</summary>
    public static SceneObject TooDearPlate()
    {
        var night = Color.Of(Palette.Night, 0.92f);
        var plate = SceneObject.Ui("too dear").With(new Panel { Style = new() { Radius = 34, Top = night, Bottom = night } });
        plate.SetActive(false);
        return plate;
    }

    public static void ShowWhetherEnough(this PurchaseByStrategyButtonView view, Label price, SceneObject tooDear)
    {
        view.Enough.AddListener(() => Show(Color.White, isTooDear: false));
        view.NotEnough.AddListener(() => Show(Color.Of(Palette.TooDear), isTooDear: true));

        void Show(Color color, bool isTooDear)
        {
            price.Color = color;
            // The outline has the button's colour and would stand out on the dark plate.
            price.Style = price.Style with { OutlineColor = price.Style.OutlineColor.WithAlpha(isTooDear ? 0 : 1) };
            tooDear.SetActive(isTooDear);
        }
    }

    public static PurchaseByStrategyButtonView Purchase(this SceneObject element) => element.Get<PurchaseByStrategyButtonView>()!;
}
