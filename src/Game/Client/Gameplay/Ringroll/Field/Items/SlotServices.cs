using Client.Gameplay.Ringroll.InSlotItems;
using Client.Gameplay.Ringroll.Multipliers;
using Core.UI.Localization;
using Services.Database.PooledTemplates;
using Services.Profile;

namespace Client.Gameplay.Ringroll.Field.Items;

/// <summary>What every slot needs.</summary>
/// <param name="SlotViews">The slots' looks, by <see cref="RingrollSlotConfig.TemplateName"/>.</param>
/// <param name="ItemViews">What can lie on a slot.</param>
public sealed record SlotServices(
    ITemplatesPool SlotViews, ITemplatesPool ItemViews, IRollMultiplierService Multipliers, ILocalizationService Localization, IProfileService Profile,
    IInSlotItemsService InSlotItems, ILogsService Logs);
