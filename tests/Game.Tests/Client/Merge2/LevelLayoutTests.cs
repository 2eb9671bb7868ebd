using Client.Gameplay.Merge2;
using Client.Gameplay.Merge2.Merge2Field;

namespace Game.Tests.Client.Merge2;

public sealed class LevelLayoutTests
{
    /// <summary>Blocked cells count as the layout marks them; those without an item open at once, and are no boxes for the player.</summary>
    [Theory]
    [InlineData(1, 12, 3, 34, 13, 0, 0, 4, 12), InlineData(2, 18, 3, 28, 20, 0, 0, 7, 18), InlineData(3, 18, 3, 28, 7, 13, 0, 7, 18)]
    [InlineData(4, 18, 3, 28, 9, 11, 0, 8, 18), InlineData(5, 19, 3, 27, 0, 10, 11, 5, 19), InlineData(6, 23, 8, 18, 3, 8, 12, 7, 21)]
    [InlineData(7, 29, 3, 17, 13, 6, 12, 9, 29), InlineData(8, 27, 4, 18, 9, 15, 5, 5, 27), InlineData(9, 31, 3, 15, 12, 17, 3, 6, 30)]
    [InlineData(10, 33, 6, 10, 13, 11, 12, 7, 33), InlineData(11, 28, 9, 12, 10, 10, 10, 8, 28), InlineData(12, 38, 7, 4, 13, 11, 12, 9, 36)]
    [InlineData(13, 32, 9, 8, 13, 9, 13, 10, 32), InlineData(14, 31, 7, 11, 9, 7, 10, 10, 23), InlineData(15, 39, 10, 0, 15, 14, 14, 11, 39)]
    public void EachLevelHasItsCellsAndItems(
        int number, int blocked, int open, int walls, int cherries, int candies, int cookies, int highestItem, int boxes)
    {
        var level = (M2LevelConfig)M2Consts.DEFAULT_CONFIGS[M2Utils.GetM2LevelConfigName(number)]!;
        int[] groups = [.. level.Cells.Where(static (_, i) => i % 2 == 0)];
        M2ContentEnum[] items = [.. level.Cells.Where(static (_, i) => i % 2 == 1).Select(static item => (M2ContentEnum)item)];
        Assert.All(items, static item => Assert.True(Enum.IsDefined(item)));
        Assert.Equal((blocked, open, walls),
            (groups.Count(static group => group == 1), groups.Count(static group => group == 0), groups.Count(static group => group == 2)));
        Assert.Equal([cherries, candies, cookies], Enumerable.Range(1, 3).Select(chain => items.Count(item => M2Utils.GetContentGroup(item) == chain)));
        Assert.Equal((highestItem, boxes), (items.Max(M2Utils.GetContentLevel), level.BlocksCount));
        Assert.All(groups.Zip(items), static cell => Assert.False(cell is { First: 2, Second: not M2ContentEnum.None }));
    }
}
