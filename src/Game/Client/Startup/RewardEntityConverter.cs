using Gameplay.Rewards.Kinds;
using Newtonsoft.Json;
using Services.JsonSerialization;

namespace Gameplay.Rewards;

/// <summary>Reads a reward into the class of its kind.</summary>
public sealed class RewardEntityConverter : JsonCreationConverter<RewardEntity>
{
    protected override RewardEntity Create(Type objectType, JsonRecord record)
    {
        if (!Enum.TryParse(record.Text("type"), ignoreCase: true, out RewardTypeEnum type))
            throw new JsonSerializationException($"Unable to determine the reward type from JSON: {record}");

        return type switch
        {
            RewardTypeEnum.balance => new BalanceRewardData(),
            RewardTypeEnum.lootbox => new LootboxRewardData(),
            RewardTypeEnum.customAction => new CustomActionRewardData(),
            RewardTypeEnum.inventory => new InventoryRewardData(),
            RewardTypeEnum.callback => new CallbackRewardData(),
            RewardTypeEnum.registryint => new RegistryIntRewardData(),
            _ => new InSlotItemRewardData(),
        };
    }
}
