using System.Diagnostics.CodeAnalysis;
using Core.Probabilities;
using Services.Configuration;

namespace Gameplay.Rewards.Lootboxes;

public sealed class LootboxesService(IConfigProxy<LootboxesConfig?> config, IProbabilityService probabilityService) : ILootboxesService
{
    public bool TryGetRewards(LootboxTypeEnum type, [NotNullWhen(true)] out List<RewardEntity>? rewards)
    {
        rewards = config.Config?.LootboxConfigs.GetValueOrDefault(type.ToString()) is { } box ? Draw(box) : null;
        return rewards is not null;
    }

    /// <summary>One for each slot of the box; a slot may also give nothing.</summary>
    List<RewardEntity> Draw(LootboxConfig box) =>
        [.. (box.Rewards ?? []).Select(slot => probabilityService.GetRandomWithProbability(slot.GetValues())).OfType<RewardEntity>()];
}
