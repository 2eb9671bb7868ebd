using System.Diagnostics.CodeAnalysis;

namespace Gameplay.Rewards.Lootboxes;

public interface ILootboxesService
{
    /// <summary>Opens a box; false when none of that type is configured.</summary>
    bool TryGetRewards(LootboxTypeEnum type, [NotNullWhen(true)] out List<RewardEntity>? rewards);
}
