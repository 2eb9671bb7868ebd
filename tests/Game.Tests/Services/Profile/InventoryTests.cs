using Core.Events;
using Engine;
using Services.Profile.Inventory;

namespace Game.Tests.Services.Profile;

public class InventoryTests
{
    [Theory]
    [InlineData(null, 3, InventoryChangeTypeEnum.Created, 3)]
    [InlineData(null, 0, InventoryChangeTypeEnum.Created, 0)]
    [InlineData(3, 2, InventoryChangeTypeEnum.Increased, 5)]
    [InlineData(3, -2, InventoryChangeTypeEnum.Decreased, 1)]
    [InlineData(3, 0, InventoryChangeTypeEnum.Decreased, 3)]
    [InlineData(2, -5, InventoryChangeTypeEnum.Removed, 0)]
    [InlineData(0, 0, InventoryChangeTypeEnum.Removed, 0)]
    [InlineData(0, -1, InventoryChangeTypeEnum.Created, 0)]
    [InlineData(3, int.MaxValue, InventoryChangeTypeEnum.Increased, int.MaxValue)]
    public void AChangeReportsWhatItDid(int? before, int delta, InventoryChangeTypeEnum expected, int count)
    {
        using var game = new SavedGame(new MemoryFolder());
        if (before is 0) game.Inventory.GetCount("Cherry1");
        else if (before is { } old) game.Inventory.TryChangeItemCount("Cherry1", old, out _, "test");
        var told = new List<object>();
        game.Inventory.Changed += (_, change) => told.Add(change);
        game.Events.Subscribe<CommonGameEvents.GameTriggerEvent>(trigger => told.Add(trigger.Id));

        game.Inventory.TryChangeItemCount("Cherry1", delta, out var result, "test");
        Assert.Equal((expected, count, delta), (result.ChangeType, result.ChangedItem!.Count, result.Delta));
        Assert.Equal([result, "InventoryChanged"], told);

        game.Inventory.TryChangeItemCount("", 1, out result, "test");
        Assert.Equal((InventoryChangeTypeEnum.None, 2), (result.ChangeType, told.Count));
    }

    [Fact]
    public void GroupsChangeOnlyWhatIsInStock()
    {
        using var game = new SavedGame(new MemoryFolder());
        game.Inventory.TryChangeItemCount("shield", 2, out _, "test");
        Assert.True(game.Inventory.GetCount("x4") == 0 && game.Inventory.HasStatusItemOfGroup(StatusItemGroupEnum.Multipliers));
        game.Inventory.ChangeByStatusGroup(StatusItemGroupEnum.Multipliers, -1, "test");
        Assert.Equal([("x2", 0), ("shield", 2), ("x4", 0)], game.Inventory.AllItems.Values.Select(item => (item.Id, item.Count)));
        Assert.False(game.Inventory.HasStatusItemOfGroup(StatusItemGroupEnum.Multipliers) || game.Inventory.HasItem(InventoryItemTypeEnum.x2));
    }

    [Theory]
    [InlineData("x4", InventoryItemGroupEnum.Status)]
    [InlineData("none", InventoryItemGroupEnum.Basic)]
    [InlineData("X4", InventoryItemGroupEnum.Merge2)]
    [InlineData("10", InventoryItemGroupEnum.Merge2)]
    [InlineData("Cherry1", InventoryItemGroupEnum.Merge2)]
    [InlineData("", InventoryItemGroupEnum.None)]
    public void AnIdTellsItsGroup(string id, InventoryItemGroupEnum group) => Assert.Equal(group, InventoryUtils.GetGroup(id));
}
