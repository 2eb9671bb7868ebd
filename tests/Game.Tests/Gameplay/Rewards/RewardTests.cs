using Core.Logging;
using Gameplay.Rewards;
using Gameplay.Rewards.Kinds;

namespace Game.Tests.Gameplay.Rewards;

public sealed class RewardTests : IDisposable
{
    readonly EconomyGame _game = new();

    [Theory]
    [InlineData("""{"type":"Balance","balanceType":"Gold","count":5}""", "balance_gold", 5)]
    [InlineData("""{"type":"balance","balanceType":"dice"}""", "balance_dice", 1)]
    [InlineData("""{"type":"lootbox","lootboxType":"rare"}""", "lootbox_rare", 0)]
    [InlineData("""{"TYPE":"customAction","actionName":"StartTower","count":2,"colour":"red"}""", "customAction_StartTower", 2)]
    [InlineData("""{"type":"inventory","itemType":"shield"}""", "inventory_shield", 1)]
    [InlineData("""{"type":"registryint","registryKey":"Stars","count":-3}""", "registryint_stars", -3)]
    [InlineData("""{"type":"inslotitem","itemType":"key","count":2}""", "inslotitem_key", 2)]
    public void ARewardIsReadAndWrittenAsItsKind(string json, string id, int count)
    {
        Assert.True(_game.Json.TryDeserialize<RewardEntity>(json, out var reward));
        Assert.True(_game.Json.TryDeserialize<RewardEntity>(_game.Json.Serialize(reward), out var again));
        Assert.Equal((id, count, id, count), (reward.RewardId, reward.Count, again.RewardId, again.Count));
    }

    [Theory]
    [InlineData("""{"count":3}""")]
    [InlineData("""{"type":"gems","count":3}""")]
    public void AnUnknownKindCostsOneLine(string json)
    {
        Assert.False(_game.Json.TryDeserialize<RewardEntity>(json, out _));
        Assert.Contains("Unable to determine the reward type", Assert.Single(_game.Logs.At(LogslevelEnum.Exception)));
    }

    [Fact]
    public void TablesMultiplyByLevelAndRoundToEven()
    {
        var table = RewardTable.Of((1, [new BalanceRewardData("gold", 3)]), (2, [new BalanceRewardData("gold", 5), new InventoryRewardData("shield", 1)]));
        table.Multipliers[1] = new();
        table.Multipliers[5] = new() { Multipliers = { ["balance_gold"] = 1.5f } };
        table.Multipliers[10] = new() { Multipliers = { ["balance_gold"] = 2 } };

        Assert.Equal([3], Counts(1, level: 0));
        Assert.Equal([4], Counts(1, level: 7));
        Assert.Equal([8, 1], Counts(2, level: 7));
        Assert.Equal([10, 1], Counts(99, level: 12));

        IEnumerable<int> Counts(int collection, int level) => table.GetRewards(collection, level).Select(reward => reward.Count);
    }

    [Fact]
    public void RewardsOfOneKindAreAddedUpAndTheirOwnersKeepTheirs()
    {
        RewardEntity[] rewards =
        [
            new BalanceRewardData("gold", 5), new BalanceRewardData("dice", 2), new BalanceRewardData("gold", 3) { CombineGroup = 1 },
            new BalanceRewardData("gold", 1),
        ];
        string combined = RewardUtils.AsBeautyStringWithSprites(RewardUtils.CombineRewards(rewards));
        Assert.Equal("+3<sprite name=gold> +6<sprite name=gold> +2<sprite name=dice> ", combined);
        Assert.Equal(5, rewards[0].Count);
    }

    public void Dispose() => _game.Dispose();
}
