using Services.Database.PooledTemplates;

namespace Core.UI.Popups;

public sealed class PopupContainerFactory(ITemplatesPool templatesPool, IPopupAssetNameProvider assetNameProvider, IRegs regs)
{
    public PopupContainerViewModel Create(PopupCreateParams args) =>
        new(args, templatesPool, assetNameProvider.GetAssetName(args.PopupType), regs);
}
