using Services.Profile;
using Services.Profile.Inventory;
using Services.Storage.Runtime;

namespace Game.Tests.Services.Profile;

public class ProfileComponentTests
{
    [Theory]
    [InlineData(-1, 500, 500)]
    [InlineData(500, 300, 300)]
    [InlineData(-1, -1, -1)]
    public void TheFirstSessionIsTheEarliestKnown(int first, int second, int expected)
    {
        var merged = (CommonProfileComponent)Merge(
            new CommonProfileComponent { SessionNumber = 4, FirstSessionTimestamp = first },
            new CommonProfileComponent { SessionNumber = 7, FirstSessionTimestamp = second });
        Assert.Equal((7, expected), (merged.SessionNumber, merged.FirstSessionTimestamp));
    }

    [Fact]
    public void RegistriesJoinWithoutTouchingTheirCopies()
    {
        var a = new RegistryProfileComponent(new() { ["a"] = 2, ["b"] = -4 }, [], []);
        var b = new RegistryProfileComponent(new() { ["a"] = 7 }, [], new() { ["f"] = true });
        b.IncrementRevision();
        var merged = (RegistryProfileComponent)Merge(a, b);
        Assert.Equal([("a", 7), ("b", 0)], merged.Ints.Select(entry => (entry.Key, entry.Value)));
        Assert.True(merged.Bools["f"]);
        Assert.Equal((1L, 0, 1), (merged.Revision, a.Bools.Count, b.Ints.Count));
    }

    [Fact]
    public void ARegistryTellsOfEachChange()
    {
        var registry = new RegistryProfileComponent();
        var told = new List<RegistryChangeInfo>();
        registry.RegistryChanged += (_, change) => told.Add(change);
        Assert.Equal((5, 5), (registry.GetInt("X", 5), registry.GetInt("X", 9)));
        registry.ChangeInt("Y", 3);
        registry.ChangeInt("Y", -5);
        registry.RemoveInt("X");
        registry.RemoveInt("Z");
        Assert.Equal((-2, 3L, 3), (registry.GetInt("Y", 0), registry.Revision, told.Count));
        Assert.Equal(new(RegistryDataTypeEnum.Int, "X"), told[0]);
    }

    [Theory]
    [InlineData(5, 5, 0, 2)]
    [InlineData(6, 5, 1, 0)]
    public void TheNewerStockWinsWhole(int revisionA, int revisionB, int x2, int x4)
    {
        var merged = (InventoryProfileComponent)Merge(Stock("x2", 1, revisionA), Stock("x4", 2, revisionB));
        Assert.Equal((x2, x4), (merged.Items["x2"].Count, merged.Items["x4"].Count));
        Assert.Equal(Math.Max(revisionA, revisionB), merged.Revision);

        static InventoryProfileComponent Stock(string id, int count, int revision)
        {
            var stock = new InventoryProfileComponent(new() { [id] = new(id, count) });
            for (int i = 0; i < revision; i++) stock.IncrementRevision();
            return stock;
        }
    }

    static ProfileComponent Merge(ProfileComponent a, ProfileComponent b) => a.Merge(new(a, b, DataSourceEnum.Local, DataSourceEnum.Current));
}
