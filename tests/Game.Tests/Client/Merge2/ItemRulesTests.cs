using Client.Gameplay.Merge2;
using static Client.Gameplay.Merge2.M2ContentEnum;

namespace Game.Tests.Client.Merge2;

public class ItemRulesTests
{
    [Theory]
    [InlineData(None, 0, None, 0), InlineData(Cherry1, 1, Cherry1, 1), InlineData(Cherry11, 11, Cherry1, 1), InlineData(Cherry12, 12, None, 1)]
    [InlineData(Candy10, 10, Candy1, 2), InlineData(Cookie12, 12, None, 3)]
    public void EveryItemKnowsItsLevelItsBaseAndItsChain(M2ContentEnum item, int level, M2ContentEnum first, int chain)
    {
        Assert.Equal(level, M2Utils.GetContentLevel(item));
        Assert.Equal(first, M2Utils.GetBaseContentType(item));
        Assert.Equal(chain, M2Utils.GetContentGroup(item));
        Assert.Equal(level == 12, M2Utils.IsContentMaxedOut(item));
    }

    [Fact]
    public void TwoEqualItemsMakeTheNextButNothingGrowsBeyondTheTop()
    {
        Assert.Equal(Cherry12, M2Utils.MergeContent(Cherry11));
        Assert.Throws<ArgumentException>(() => M2Utils.MergeContent(Cherry12));
        Assert.Throws<ArgumentException>(() => M2Utils.MergeContent(None));
        Assert.Equal(Candy2, M2Utils.GetContentByGroupAndIndex(Candy1, 13));
        Assert.Equal((true, false, None), (M2Utils.IsMerge2Item("cherry3"), M2Utils.IsMerge2ContentType("cherry3"), M2Utils.ToMerge2ContentType("x2")));
    }
}
