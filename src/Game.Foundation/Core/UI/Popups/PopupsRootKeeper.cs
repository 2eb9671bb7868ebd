using Core.Devices;
using Core.UI.Screens;

namespace Core.UI.Popups;

public interface IPopupsRootKeeper
{
    /// <summary>Under which popups are placed; made on first use.</summary>
    /// <param name="isAboveAll">For those that even the loading picture must not cover.</param>
    Transform GetPopupsRoot(bool isAboveAll = false);
}

/// <summary>Makes the canvas of the popups, in front of the screens of the game modes, and another one in front of everything.</summary>
public sealed class PopupsRootKeeper(PopupsRootKeeper.Settings settings) : IPopupsRootKeeper
{
    const int SortingOrder = 256, AboveAll = 1200;

    UIRootComponent? _popupsRoot, _rootAboveAll;

    /// <summary>Each template holds a <see cref="UIRootComponent"/>.</summary>
    public sealed record Settings(Template PopupsRootPhone, Template PopupsRootTablet);

    public Transform GetPopupsRoot(bool isAboveAll = false) =>
        isAboveAll ? GetOrMake(ref _rootAboveAll, AboveAll) : GetOrMake(ref _popupsRoot, SortingOrder);

    Transform GetOrMake(ref UIRootComponent? root, int sortingOrder)
    {
        if (!root.Exists())
        {
            var template = DeviceUtils.IsTablet ? settings.PopupsRootTablet : settings.PopupsRootPhone;
            root = template.Make().Get<UIRootComponent>()
                ?? throw new InvalidOperationException($"The template \"{template.Name}\" is no root of an interface.");
            root.SetSortingOrder(sortingOrder);
        }
        return root.ContainerTransform;
    }
}
