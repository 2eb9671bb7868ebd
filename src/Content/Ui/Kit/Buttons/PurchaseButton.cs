using Gameplay.Currencies.Purchases;

namespace Content.Ui.Kit;

public static class PurchaseButton
{
    /// <summary>A button with a price. What the player can't pay is written in red and can be tapped all the same: that leads to help.</summary>
    /// <param name="onFace">Besides the price.</param>
    public static SceneObject Make(string name, ButtonShape shape, Tone tone, params ReadOnlySpan<SceneObject?> onFace)
    {
        var price = Texts.White(shape.TextSize, tone.Edge);
        var padlock = Pictures.Of("lock").At(1, 1, -14, -6, 72, 72);
        padlock.SetActive(false);
        var made = Buttons.Make(name, shape, tone, [.. onFace, Texts.Open("price", price).Filling(18, 0, 18), padlock]);

        var view = new PurchaseByStrategyButtonView { Button = made.Button() };
        view.PriceInfoChanged.AddListener(text => price.Text = text);
        view.Enough.AddListener(() => price.Color = Color.White);
        view.NotEnough.AddListener(() => price.Color = Color.Of(Palette.TooDear));
        view.BecomeInteractable.AddListener(() => SetOpen(true));
        view.BecomeNonInteractable.AddListener(() => SetOpen(false));
        view.PurchaseSuccess.AddListener(() => made.Hop(1.08f));
        view.PurchaseFailed.AddListener(made.Refuse);
        return made.With(view);

        void SetOpen(bool isOpen)
        {
            made.Button().IsInteractive = isOpen;
            price.Style = Texts.White(shape.TextSize, (isOpen ? tone : Palette.NotAvailable).Edge).Style;
            padlock.SetActive(!isOpen);
        }
    }

    public static PurchaseByStrategyButtonView Purchase(this SceneObject element) => element.Get<PurchaseByStrategyButtonView>()!;
}
