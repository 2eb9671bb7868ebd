using System.Numerics;
using Services.Database.PooledTemplates;

namespace Core.UI.Popups;

/// <summary>One popup of the popups service, from its preparation to the end of the run: its view and its view model.</summary>
public sealed class PopupContainerViewModel(PopupCreateParams createParams, ITemplatesPool templatesPool, string templateName, IRegs regs)
{
    public IRegs Regs { get; } = regs;
    public string? Uid { get; } = createParams.Uid;

    /// <summary>The popup's id.</summary>
    public string PopupType { get; } = createParams.PopupType;

    /// <summary>Null until <see cref="InitAsync"/> has made it.</summary>
    public IPopupView? View { get; private set; }

    /// <inheritdoc cref="View"/>
    public PopupViewModel? ViewModel { get; set; }

    public PopupStateEnum PopupState => ViewModel?.PopupState ?? PopupStateEnum.None;

    /// <summary>Fails when there is no such template, or when it holds no popup view.</summary>
    public async Task InitAsync()
    {
        var instance = await templatesPool.GetInstanceAsync(templateName)
            ?? throw new InvalidOperationException($"There is no popup template \"{templateName}\".");
        var view = instance.Get<IPopupView>()
            ?? throw new InvalidOperationException($"The popup template \"{templateName}\" has no popup view.");

        instance.RectTransform?.AnchoredPosition = Vector2.Zero;
        view.SetParent(createParams.Parent);
        View = view;
        view.Init(this);
    }

    /// <summary>Draws the popup over all others.</summary>
    public void BringToFrontLayer() => View?.ThisTransform?.SetAsLastSibling();

    public void Uninit() => ViewModel?.Uninit();
}

/// <param name="PopupType">The popup's id.</param>
/// <param name="Parent">Under which its view is placed.</param>
public readonly record struct PopupCreateParams(string? Uid, string PopupType, Transform Parent);

public sealed class PopupContainerFactory(ITemplatesPool templatesPool, IPopupAssetNameProvider assetNameProvider, IRegs regs)
{
    public PopupContainerViewModel Create(PopupCreateParams args) =>
        new(args, templatesPool, assetNameProvider.GetAssetName(args.PopupType), regs);
}

public interface IPopupAssetNameProvider
{
    string GetAssetName(string? popupName);
}

public sealed class PopupAssetNameProvider : IPopupAssetNameProvider
{
    public string GetAssetName(string? popupName) => popupName?.ToLowerInvariant() ?? "";
}
