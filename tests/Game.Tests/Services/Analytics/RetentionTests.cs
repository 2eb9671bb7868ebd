using System.Text;
using Client.Gameplay.Ringroll.PlayerMode;
using Engine;
using Services.Profile;
using Services.Storage.Runtime;

namespace Game.Tests.Services.Analytics;

public sealed class RetentionTests
{
    [Theory]
    [InlineData(23.9, 0, "Welcome")]
    [InlineData(24, 1, "Welcome")]
    [InlineData(49, 2, "Default")]
    // The clock was set back.
    [InlineData(-30, 1, "Welcome")]
    public void WhoComesBackIsCountedInDaysAndIsNewForTwoOfThem(double hours, int day, string status)
    {
        var data = new MemoryFolder();
        using (var game = new RunningGame(data))
        {
            var sessions = game.Get<IProfileService>().GetProfileComponent<CommonProfileComponent>();
            Assert.Equal(DateTimeOffset.FromUnixTimeSeconds(sessions.FirstSessionTimestamp).UtcDateTime, game.Host.Clock.UtcNow, TimeSpan.FromSeconds(2));
            Assert.Empty(Returns(game, data));
            sessions.FirstSessionTimestamp -= (int)(hours * 60 * 60);
            game.Host.Engine.Quit();
        }
        using (var game = new RunningGame(data))
        {
            Assert.Contains($"{{\"return_day\":{day},\"session_number\":2,", Assert.Single(Returns(game, data)));
            Assert.Equal(status, game.Get<IPlayerInfoService>().PlayerStatus);
        }
    }

    static IEnumerable<string> Returns(RunningGame game, MemoryFolder data)
    {
        Assert.True(game.Get<IFileIOService>().Flush());
        return Encoding.UTF8.GetString(data.Read("analytics.log")!).Split('\n').Where(static line => line.Contains("retention_day"));
    }
}
