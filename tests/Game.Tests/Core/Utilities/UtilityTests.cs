using System.Numerics;
using Core;
using Core.CoreMath;
using Core.Devices;
using Core.Logging;
using Core.Probabilities;
using Core.Utilities;
using Engine;
using Services.Algorithms.HashTables;
using Services.JsonSerialization;

namespace Game.Tests.Core.Utilities;

public sealed class UtilityTests
{
    [Theory]
    [InlineData(0, 0, "0")]
    [InlineData(999, 0, "999")]
    [InlineData(1050, 0, "1K")]
    [InlineData(1100, 0, "1.1K")]
    [InlineData(1950, 0, "2.0K")]
    [InlineData(2100, 0, "2K")]
    [InlineData(12345, 0, "12.3K")]
    [InlineData(999999, 0, "1000.0K")]
    [InlineData(999999, 2, "999999")]
    [InlineData(1500000, 2, "1.5M")]
    [InlineData(3000000000, 1, "3B")]
    [InlineData(-1500, 0, "-1500")]
    public void ALargeNumberIsShownShort(long value, int minIndex, string expected) => Assert.Equal(expected, value.ToBeautyShortNumeric(1, minIndex));

    [Theory]
    [InlineData(0, "00s")]
    [InlineData(60, "01m 00s")]
    [InlineData(3599, "59m 59s")]
    [InlineData(25 * 3600 + 61, "25h 01m")]
    [InlineData(100 * 3600, "100h 00m")]
    [InlineData(-65, "-05s")]
    public void ADurationShowsItsTwoLargestUnits(int seconds, string expected) => Assert.Equal(expected, TimeUtils.SecondsToBeautyTimeString(seconds));

    [Fact]
    public void DaysStartAtMidnightAndTimesGoBeyond2038()
    {
        Assert.Equal(86400, TimeUtils.GetDayStartTimestamp(25 * 3600));
        Assert.Equal(-86400, TimeUtils.GetDayStartTimestamp(-1));
        Assert.Equal(new DateTime(2040, 1, 1), TimeUtils.ConvertTimestampToDateTime(2208988800));
    }

    [Fact]
    public void TextsOfNumbersAreRead()
    {
        Assert.Equal(["+7", "+", "-7"], new[] { 7, 0, -7 }.Select(Extensions.ToSignedString));
        Assert.Equal((1.5f, 0f), ("1.5".ToFloat(), "abc".ToFloat()));
        Assert.Equal(new Vector3(1.5f, 2, -3), "(1.5, 2, -3)".ToVector3());
    }

    [Fact]
    public void TextsAreTakenApartAndPutTogether()
    {
        Assert.Equal("Hello World", "  hELLO   wORLD ".ToTitleCase());
        Assert.Equal(@"\""\t\u00E9\\", "\"\té\\".EscapeForJson());
        Assert.Equal(("abc...", "abc", ""), ("abcdef".Truncate(3), "abc".Truncate(3), ((string?)null).Truncate(3)));
        Assert.Equal(("c", "a."), (StringUtils.LastDotSeparatedPart("a.b.c"), StringUtils.LastDotSeparatedPart("a.")));
        Assert.Equal("Assets/Art/a.png", StringUtils.GetRightPartOfPath(Path.Combine("home", "Assets", "Art", "a.png")));
        Assert.Equal(("a/b", "", "c"), (FileUtils.GetFolderPath("a/b/c.txt"), FileUtils.GetFolderPath("c.txt"), FileUtils.GetFileName("a/b/c.tar.gz")));
    }

    [Theory]
    [InlineData("../other")]
    [InlineData("/etc/passwd")]
    [InlineData("../reports-of-others")]
    public void APathNeverLeavesItsFolder(string name)
    {
        string folder = Path.Combine(Path.GetTempPath(), "reports");
        Assert.Throws<ArgumentException>(() => FileUtils.CombinePath(folder, name));
        Assert.Equal(Path.Combine(folder, "today", "a.csv"), FileUtils.CombinePath(folder, "today", "a.csv"));
    }

    [Fact]
    public void ASequenceIsWrittenWithADividerBehindEachElement()
    {
        Assert.Null(((int[]?)null).AsString());
        Assert.Equal("True  |  False  |  ", new[] { true, false }.AsString());
        Assert.Equal("0a;1;", new[] { "a", null }.AsStringWithIndex((index, item) => index + item, ";"));
    }

    [Fact]
    public void TheFirstOfEachKeyStaysAndPlacesOutsideAreRefused()
    {
        string[] items = ["a1", "b1", "a2"];
        Assert.Equal(["a1", "b1"], items.Distinct(static item => item[0]));
        Assert.Equal("a2", items.Where(static _ => true).ElementAtFast(2));
        foreach (int outside in (int[])[3, -1])
            Assert.Equal("Index out of bounds", Assert.Throws<InvalidOperationException>(() => items.Where(static _ => true).ElementAtFast(outside)).Message);
    }

    [Fact]
    public void EveryOrderComesUpAboutAsOften()
    {
        RandomSource.Seed(3);
        int[] source = [1, 2, 3];
        var orders = Enumerable.Range(0, 6000).CountBy(_ => string.Concat(source.Randomize())).ToArray();
        Assert.Equal(6, orders.Length);
        Assert.All(orders, order => Assert.InRange(order.Value, 880, 1120));
        Assert.Equal([1, 2, 3], source);
        Assert.Equal(0, Array.Empty<int>().Random());
    }

    [Fact]
    public void EnumerationsAreWalkedByValueAndReadSafely()
    {
        Assert.Equal([Gap.None, Gap.Low, Gap.High], EnumUtils.GetTypes<Gap>());
        Assert.Equal((Gap.High, Gap.None, Gap.None), (EnumUtils.GetNext(Gap.Low), EnumUtils.GetNext(Gap.High), EnumUtils.GetNext((Gap)15)));
        Assert.Equal((Gap.High, Gap.Low), (EnumUtils.SafeCast(20, Gap.Low), EnumUtils.SafeCast(15, Gap.Low)));
        Assert.Equal((Gap)3, EnumUtils.ToggleFlag((Gap)1, (Gap)3));
        Assert.Equal((Gap)2, EnumUtils.ToggleFlag((Gap)3, (Gap)1));
    }

    [Fact]
    public void TheHashKnowsNoOrder()
    {
        Assert.Equal(0x62F7F17F, HashUtils.GetIntsHashCode([1]));
        Assert.True(HashUtils.IntsHashesAreEqual([3, 5, 7], [7, 3, 5]));
        Assert.Equal(unchecked(0x62F7F17F * 2), HashUtils.GetIntsHashCode([1, 1]));
    }

    [Fact]
    public void RangesKeepTheirBorders()
    {
        var range = new IntRange(1, 3);
        Assert.Equal((true, false, true), (range.IsInside(1), range.IsInside(3), range.IsInsideIncludingAllBorders(3)));
        Assert.Equal(new(-3, -1), -range);

        var box = new BoundsEx(-5, 5, 0, 0, -5, 5);
        Assert.Equal(new Vector3(5, 0, -2), box.GetBounded(new(7, 3, -2)));
        Assert.False(box.IsInside(new(0, 0.1f, 0)));

        var table = new ValueInFloatRangeCollection<int> { Ranges = [new(new(0, 10), 1), new(new(5, 20), 2)] };
        Assert.Equal((1, 2, 0), (table.GetValue(7), table.GetValue(15), table.GetValue(25)));
    }

    [Fact]
    public void RangesAndTablesAreReadFromConfigurations()
    {
        var json = new JsonParserService(new LogsService(new ClientLogger("", LogslevelEnum.Error)));
        Assert.True(json.TryDeserialize<AllProbabilities<IntRange>>("""{"probabilities":[{"probability":0.5,"value":{"min":1,"max":3}}]}""", out var table));
        Assert.Equal([(new IntRange(1, 3), 0.5f)], table.GetValues());
        Assert.Equal("""{"offset":1,"step":2}""", json.Serialize(new IntStepWithOffset(1, 2)));
        Assert.True(json.TryDeserialize<AllProbabilities<int>>("{}", out var empty));
        Assert.Empty(empty.GetValues());
    }

    [Theory]
    [InlineData(1080, 2400, 400, false)]
    [InlineData(1600, 2560, 320, true)]
    [InlineData(1080, 1920, 300, true)]
    [InlineData(2048, 1536, 500, false)]
    public void ATabletIsLargeAndNotNarrow(float width, float height, float dpi, bool isTablet) =>
        Assert.Equal(isTablet, DeviceUtils.IsTabletScreen(width / dpi, height / dpi));

    [Fact]
    public void TheGameIsAlwaysPlayedOnAPhone()
    {
        using var host = new TestHost();
        Assert.Equal("Tower_Phone", DeviceUtils.GetWithDeviceTypeSuffix("Tower"));
    }

    enum Gap { High = 20, Low = 10, None = 0 }
}
