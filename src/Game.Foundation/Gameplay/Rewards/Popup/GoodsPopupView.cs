using Core.UI.Buttons;
using Core.UI.Popups;
using Core.UI.Texts;
using Core.UI.Visibility;

namespace Gameplay.Rewards.Popup;

public interface IGoodsPopupView : IPopupView
{
    GoodsCells Goods { get; }

    event Action? BuyButtonClicked;

    void SetBuyButtonActive(bool isActive);
    void SetBuyButtonText(string text);
}

/// <summary>A window that sells what it shows.</summary>
public abstract class GoodsPopupView : PopupView, IGoodsPopupView
{
    /// <summary>Its object has a <see cref="VisibilityComponent"/>, which lets it come and go.</summary>
    public required BaseButtonEx BuyButton { get; init; }

    public required BaseButtonEx CloseButton { get; init; }
    public required TextProxy BuyButtonText { get; init; }
    public required IReadOnlyList<RewardItemView> RewardItemViews { get; init; }

    public GoodsCells Goods => field ??= new(RewardItemViews);

    public event Action? BuyButtonClicked { add => BuyButton.Clicked += value; remove => BuyButton.Clicked -= value; }

    protected override IEnumerable<BaseButtonEx?> CloseButtons => [CloseButton];

    public void SetBuyButtonActive(bool isActive) => BuyButton.SceneObject.Get<VisibilityComponent>()!.SetVisible(new(new(isActive)));
    public void SetBuyButtonText(string text) => BuyButtonText.SetText(text);
}
