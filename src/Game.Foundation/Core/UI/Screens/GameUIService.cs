using System.Diagnostics.CodeAnalysis;

namespace Core.UI.Screens;

public interface IGameUIService
{
    event Action<string>? ContainerRegistered;

    /// <summary>Takes the place of an earlier container of that id.</summary>
    void RegisterContainer(IContainerView containerView, string id);

    bool TryGetContainer(string id, [MaybeNullWhen(false)] out IContainerView containerView);
}

public sealed class GameUIService : IGameUIService
{
    readonly Dictionary<string, IContainerView> _containers = new(StringComparer.OrdinalIgnoreCase);

    public event Action<string>? ContainerRegistered;

    public void RegisterContainer(IContainerView containerView, string id)
    {
        _containers[id] = containerView;
        ContainerRegistered?.Invoke(id);
    }

    public bool TryGetContainer(string id, [MaybeNullWhen(false)] out IContainerView containerView) => _containers.TryGetValue(id, out containerView);
}

/// <summary>A place on the screen into which features put their buttons.</summary>
public interface IContainerView
{
    Transform ContentRoot { get; }

    /// <summary>Arranges at once what was added.</summary>
    void RebuildLayout();
}

public sealed class ContainerView : SceneBehaviourEx, IContainerView
{
    public required ContainerIdEnum Id { get; init; }
    public required Transform ContentRoot { get; init; }

    // Reading a rectangle lays it out first.
    public void RebuildLayout() => _ = (ContentRoot as RectTransform)?.ScreenRect;

    protected override void OnCreated() => GlobalRegs.Regs.Need<IGameUIService>().RegisterContainer(this, Id.ToString());
}

public enum ContainerIdEnum
{
    /// <summary>At the right of the dice board.</summary>
    RingrollRight = 0,
}
