using Services.JsonSerialization;

namespace Gameplay.Rewards;

/// <summary>The kinds of rewards. Their names are the "type" of a reward in JSON.</summary>
[JsonByName]
public enum RewardTypeEnum
{
    balance = 0,
    lootbox = 1,
    customAction = 2,
    inventory = 4,
    callback = 8,
    inslotitem = 16,
    registryint = 32,
    unknown = 2048,
}
