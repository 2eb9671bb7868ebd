using Core.UI;
using Core.UI.Buttons;
using Services.Commands;

namespace Features.Shop.Popup;

/// <summary>Opens the shop.</summary>
public sealed class ShopButtonView : SceneBehaviourEx
{
    /// <summary>The one of the same object unless the template names another one.</summary>
    public BaseButtonEx Button { get => field ??= SceneObject.Get<BaseButtonEx>()!; init; } = null!;

    /// <summary>Where the button stands, for reports.</summary>
    public required string ShowPoint { get; init; }

    protected override void OnEnabled() => Button.Clicked += OnClicked;
    protected override void OnDisabled() => Button.Clicked -= OnClicked;

    void OnClicked() => GlobalRegs.Regs.Resolve<IShopService>()?.TryOpenShop(ShowPoint, new(AddRule: CommandAddRuleEnum.SkipIfExists));
}
