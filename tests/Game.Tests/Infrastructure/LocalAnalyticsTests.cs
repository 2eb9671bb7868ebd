using System.Text;
using Engine;
using Infrastructure.EngineBAAS;
using Services.JsonSerialization;
using Services.Storage.Runtime;

namespace Game.Tests.Infrastructure;

public sealed class LocalAnalyticsTests
{
    [Fact]
    public void TheLatestEventsOfAllRunsStandInOneFile()
    {
        var data = new MemoryFolder();
        using (var game = new RunningGame(data))
        {
            Assert.Contains(Read(game, data), static line => line.Contains("auth_success {\"mode\":\"EngineAnonymous\""));
            var analytics = new LocalCloudAnalytics(game.Get<IFileIOService>(), game.Get<IJsonParserService>());
            for (int i = 0; i < 499; i++) analytics.RecordEvent("level_start", new Dictionary<string, object> { ["level"] = i });
            Assert.Equal((500, "2030-01-01 12:00:00Z level_start {\"level\":498}"), (Read(game, data).Length, Read(game, data)[^1]));
        }
        using (var game = new RunningGame(data)) Assert.Equal((500, true), (Read(game, data).Length, Read(game, data)[10].Contains("level_start")));
    }

    static string[] Read(RunningGame game, MemoryFolder data)
    {
        Assert.True(game.Get<IFileIOService>().Flush());
        return Encoding.UTF8.GetString(data.Read("analytics.log")!).Split('\n');
    }
}
