using Client.Gameplay.Ringroll.InSlotItems;
using Services.JsonSerialization;

namespace Client.Gameplay.Ringroll.Profile;

/// <summary>An item lying on a slot.</summary>
public sealed record SlotInnerItemData(string ContentId, int Count)
{
    public SlotInnerItemData() : this("", 0) { }

    /// <summary>None for a text that names no item.</summary>
    [JsonSkip]
    public InSlotItemTypeEnum ContentIdParsed => Enum.TryParse<InSlotItemTypeEnum>(ContentId, ignoreCase: true, out var type) ? type : InSlotItemTypeEnum.None;
}
