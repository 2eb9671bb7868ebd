using Core.UI;
using Core.UI.Visibility;
using Gameplay.Currencies.PurchaseButtons;

namespace Client.Gameplay.Ringroll.Catapult.Screens;

public sealed class CatapultScreenView : SceneBehaviourEx
{
    public required PurchaseByStrategyButtonView SkipButton { get; init; }
    public required VisibilityComponent VisibilityComponent { get; init; }

    /// <summary>Output for the template: the time until the landing.</summary>
    public EngineEventString TimeElapsedChanged { get; } = new();

    public void Init(CatapultScreenViewModel model)
    {
        model.TimeElapsedChanged += TimeElapsedChanged.Invoke;
        model.VisibilityChanged += visibility => VisibilityComponent.SetVisible(new(visibility));
    }
}
