using Core.Patterns.Mediators;
using Core.UI.Visibility;

namespace Client.Gameplay.RoomBuild.UIs;

/// <summary>Hands what its buttons report on to the screen.</summary>
public sealed class RoomBuildNavbarViewModel : VisiblilitySwitcher, IMediator
{
    IMediator? _parent;

    public void Init(IMediator mediator, MediatorComponentId? componentId) => _parent = mediator;

    public void Notify(IMediatorComponent component, MediatorCommand data, MediatorComponentId? componentId) => _parent?.Notify(component, data, componentId);

    protected override void DoOnVisibilityChanged(VisibilityParams visibility) { }
}
