using Core.Patterns.Mediators;
using Core.UI;
using Core.UI.Elements;
using Core.UI.Visibility;
using Features.GameTasks;
using Services.Attention;

namespace Client.Gameplay.Ringroll.Screens.Navbar;

/// <summary>The bar at the lower end of the board's screen.</summary>
public sealed class RingrollNavbarView : SceneBehaviourEx, IMediatorComponent
{
    /// <summary>Blocked while a roll runs.</summary>
    public required IReadOnlyList<BlockableComponent> BlockableComponents { get; init; }

    public required VisibilityComponent VisibilityComponent { get; init; }
    public required RollDiceButtonView RollButton { get; init; }
    public required ButtonMediatorComponent MultiplierButton { get; init; }
    public required TextMediatorComponent MultiplierText { get; init; }

    /// <summary>The time until the next dice comes by itself.</summary>
    public required TextMediatorComponent RechargeText { get; init; }

    /// <summary>The hints on how to start and how to stop automatic rolling. Only one of them is visible.</summary>
    public required VisibilityComponent HoldTextView { get; init; }

    /// <inheritdoc cref="HoldTextView"/>
    public required VisibilityComponent UnHoldTextView { get; init; }

    public required SceneObject GoToBuildButton { get; init; }
    public required SceneObject GoToMerge2Button { get; init; }
    public required SceneObject SettingsButton { get; init; }
    public required AttentionMarkViewComponent GoToBuildButtonAttention { get; init; }
    public required AttentionMarkViewComponent GoToMerge2ButtonAttention { get; init; }
    public required IGameTasksButtonView TasksButton { get; init; }
    public required AttentionMarkViewComponent TasksButtonAttention { get; init; }

    /// <summary>Output for the template: the progress of holding the roll button. At 1 automatic rolling begins.</summary>
    public EngineEventFloat WaitForLockProgressChanged { get; } = new();

    public MediatorComponentId? ComponentId { get; private set; }

    public IMediator? Mediator { get; private set; }

    public void Init(IMediator mediator, MediatorComponentId? componentId) => (Mediator, ComponentId) = (mediator, componentId);
    public void NotifyComponent(MediatorCommand command) { }

    public void SetVisible(VisibilityParams visibility) => VisibilityComponent.SetVisible(new(visibility));

    public void SetBlocked(bool isBlocked)
    {
        foreach (var component in BlockableComponents) component.SetBlocked(isBlocked);
    }

    public void SetWaitForLockNormalizedProgress(float progress) => WaitForLockProgressChanged.Invoke(progress);
}
