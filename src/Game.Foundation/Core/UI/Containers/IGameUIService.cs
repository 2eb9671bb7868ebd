using System.Diagnostics.CodeAnalysis;

namespace Core.UI.Containers;

public interface IGameUIService
{
    event Action<string>? ContainerRegistered;

    /// <summary>Takes the place of an earlier container of that id.</summary>
    void RegisterContainer(IContainerView containerView, string id);

    bool TryGetContainer(string id, [MaybeNullWhen(false)] out IContainerView containerView);
}
