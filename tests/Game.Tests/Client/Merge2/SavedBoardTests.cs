using Client.Gameplay.Merge2.Orders;
using Client.Gameplay.Merge2.Profiles;
using Game.Tests.Services;
using Gameplay.Rewards;
using Services.JsonSerialization;
using Services.Storage.Runtime;
using static Client.Gameplay.Merge2.M2ContentDiscoverStateEnum;
using static Client.Gameplay.Merge2.M2ContentEnum;

namespace Game.Tests.Client.Merge2;

public sealed class SavedBoardTests
{
    readonly JsonParserService _json = new(new RecordedLogs());

    [Fact]
    public void EverythingComesBackFromASave()
    {
        var board = Saved(level: 3, item: 5);
        board.SetItemDiscoverState(Cherry3, Idle);
        string text = _json.Serialize(board);
        Assert.Contains("""
            "2":{"sequenceIndex":2,"icon":"boy_free","todo":{"todos":["Candy2"]},"customerType":"girl_tray","rewardGroup":"Rare1","taken":false}
            """, text);
        Assert.Equal(text, Again(text));
        // Numbers in place of names, as some saves have them.
        Assert.Equal(text, Again(text.Replace("\"Candy2\"", "502").Replace("\"boy_free\"", "6")));

        string Again(string saved) => _json.Serialize(_json.TryDeserialize<Merge2ProfileComponent>(saved, out var read) ? read : "unreadable");
    }

    [Fact]
    public void TwoCopiesKeepFieldAndLevelOfThisDeviceAndAllDiscoveries()
    {
        Merge2ProfileComponent local = Saved(level: 2, item: 400), cloud = Saved(level: 4, item: 501);
        cloud.IncrementRevision();
        local.SetItemDiscoverState(Cherry3, ReadyToGetRewards);
        cloud.SetItemDiscoverState(Cherry3, Idle);
        cloud.SetItemDiscoverState(Candy2, ReadyToGetRewards);
        var merged = (Merge2ProfileComponent)local.Merge(new(local, cloud, DataSourceEnum.Local, DataSourceEnum.Remote));
        Assert.Equal((2, 400), (merged.CurrentLevelIndex, merged.Cells!.Contents[0]));
        Assert.Same(cloud.Orders, merged.Orders);
        Assert.Equal((Idle, ReadyToGetRewards), (merged.GetItemDiscoverState(Cherry3), merged.GetItemDiscoverState(Candy2)));
        // Any item of the chain counts.
        Assert.Equal((false, true, false), (merged.HasContentItemDiscoverRewardToClaim(Cherry1), merged.HasContentItemDiscoverRewardToClaim(Candy12),
            merged.HasContentItemDiscoverRewardToClaim(None)));
        Assert.Equal(Candy2, merged.GetRandomContentIdReadyToGetReward());
    }

    [Fact]
    public void AnotherCopyBringsLevelAndFieldTogetherIntoTheSameRecords()
    {
        Merge2ProfileComponent board = Saved(level: 2, item: 400), other = Saved(level: 4, item: 501), untouched = new();
        var (cells, orders, changes) = (board.Cells, board.Orders, 0);
        cells!.ContentChanged += _ => changes++;
        board.Replace(other);
        Assert.Equal((4, 501, 2), (board.CurrentLevelIndex, board.Cells!.Contents[0], changes));
        Assert.True(cells == board.Cells && orders == board.Orders);
        board.Replace(untouched);
        Assert.Equal((4, 501), (board.CurrentLevelIndex, board.Cells!.Contents[0]));
        Assert.Empty(board.Orders.ActiveOrders);
    }

    static Merge2ProfileComponent Saved(int level, int item) => new()
    {
        CurrentLevelIndex = level, Cells = new([item, 0], [1, 0]),
        Orders = new(
            new() { [2] = new(2, CustomerIconTypeEnum.boy_free, new(CustomerIconTypeEnum.girl_tray, new() { Todos = [Candy2] }, RewardGroupEnum.Rare1)) }, 5),
    };
}
