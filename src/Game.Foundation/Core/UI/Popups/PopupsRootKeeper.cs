using Core.Devices;
using Core.UI.Screens;

namespace Core.UI.Popups;

public interface IPopupsRootKeeper
{
    /// <summary>Under which every popup is placed; made on first use.</summary>
    Transform GetPopupsRoot();
}

/// <summary>Makes the canvas of all popups, in front of the screens of the game modes.</summary>
public sealed class PopupsRootKeeper(PopupsRootKeeper.Settings settings) : IPopupsRootKeeper
{
    const int SortingOrder = 256;

    UIRootComponent? _popupsRoot;

    /// <summary>Each template holds a <see cref="UIRootComponent"/>.</summary>
    public sealed record Settings(Template PopupsRootPhone, Template PopupsRootTablet);

    public Transform GetPopupsRoot()
    {
        if (!_popupsRoot.Exists())
        {
            var template = DeviceUtils.IsTablet ? settings.PopupsRootTablet : settings.PopupsRootPhone;
            _popupsRoot = template.Make().Get<UIRootComponent>()
                ?? throw new InvalidOperationException($"The template \"{template.Name}\" is no root of an interface.");
            _popupsRoot.SetSortingOrder(SortingOrder);
        }
        return _popupsRoot.ContainerTransform;
    }
}
