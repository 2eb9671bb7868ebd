using System.Diagnostics.CodeAnalysis;

namespace Core.UI.Containers;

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
