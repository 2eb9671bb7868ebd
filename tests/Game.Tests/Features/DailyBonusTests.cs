using Engine;
using Features.DailyBonus;
using Game.Tests.Services.Profile;
using Gameplay.Currencies;
using Services.Profile;
using Services.PushNotifications;

namespace Game.Tests.Features;

public sealed class DailyBonusTests
{
    /// <summary>Opens by itself, is taken with a double tap, and the game is closed while the gold flies.</summary>
    [Fact]
    public void ADaysPresentIsGivenOnce()
    {
        var folder = WithCalendar();
        using (var game = new RunningGame(folder))
        {
            game.Host.Run(3);
            Assert.True(game.Shows("Daily present"));
            Assert.Empty(SeenScreen.Complaints(game.Host.Scene));
            Assert.Equal("Opened Closed Closed Closed Closed Closed Closed Closed Closed", States(game));
            game.Host.Clock.UtcNow = game.Host.Clock.UtcNow.Date.AddHours(23);
            game.Host.Tap("take");
            game.Host.Tap("day");
            Assert.Equal(("Claimed Closed Closed Closed Closed Closed Closed Closed Closed", 300), (States(game), Gold(game)));
            var push = game.Get<IPushNotificationsService>().AllPlannedNotifications[13000];
            Assert.Equal(("Your present is here", 60), (push.Title, push.IntervalMinutes));
            game.Get<IProfileService>().Save("AppPaused", "");
            game.Host.Run(3);
            Assert.False(game.Shows("Daily present"));
            Assert.Empty(game.Errors);
        }

        using (var game = new RunningGame(folder))
        {
            game.Host.Run(3);
            Assert.False(game.Shows("Daily present"));
            Assert.Equal(300, Gold(game));
            Assert.Empty(game.Errors);
        }
    }

    /// <summary>Days after the first start, and which day of the calendar can be claimed then. The player claims it at once.</summary>
    [Theory]
    [InlineData("0:1 1:2 2:3 3:4 4:5 5:6 6:7 7:- 8:9 9:- 10:- 11:12 11:- 12:1 13:2")]
    [InlineData("0:1 0:- 1:2 3:1 4:2")]
    [InlineData("0:1 1:2 -5:1 -4:2")]
    [InlineData("0:1 400:1")]
    // On 19 January 2038 the seconds outgrow an int.
    [InlineData("0:1 2930:1 2938:1 2939:2 2940:3 2941:4")]
    public void WhoComesEachReturnDayGetsToTheEndAndWhoMissesOneBeginsAgain(string visits)
    {
        using var game = new RunningGame(WithCalendar());
        var bonus = game.Get<IDailyBonusService>();
        var start = game.Host.Clock.UtcNow.Date.AddHours(10);
        List<string> seen = [];
        foreach (int day in visits.Split(' ').Select(static visit => int.Parse(visit.Split(':')[0])))
        {
            game.Host.Clock.UtcNow = start.AddDays(day);
            bonus.CheckDailyBonus();
            int claimed = bonus.HasRewardToday ? bonus.GetReturnDayToClaimReward() : 0;
            seen.Add($"{day}:{(claimed > 0 ? claimed : "-")}");
            bonus.ClaimReward(claimed, static () => default, new());
        }
        Assert.Equal(visits, string.Join(' ', seen));
    }

    /// <summary>In America the calendar's day ends in the afternoon, and the player may do at once what the message says.</summary>
    [Fact]
    public void WhoeverIsToldOfThePresentFindsIt()
    {
        var folder = WithCalendar();
        folder.WriteConfig("PushesCommonConfig", """{"dayHourStart":0,"dayHourEnd":23}""");
        DateTime told;
        using (var game = new RunningGame(folder))
        {
            var host = game.Host;
            host.Run(3);
            host.Clock.UtcNow = host.Clock.UtcNow.Date.AddHours(23).AddSeconds(1);
            host.Tap("take");
            host.Platform.Window.IsFocused = false;
            host.Run(3);
            host.Clock.UtcNow = host.Clock.UtcNow.Date.AddHours(23).AddMinutes(58);
            host.Until(
                () => host.Platform.Messages.Shown.Any(static message => message.Title == "Your present is here"), "nobody tells of the present", atMost: 240);
            host.Engine.Quit();
            told = host.Clock.UtcNow;
        }

        using var next = new RunningGame(folder, time: told);
        Assert.True(next.Get<IDailyBonusService>().HasRewardToday);
    }

    [Fact]
    public void ADayThatEndsWhileTheCalendarIsOpenIsNotGivenAndTheCalendarCanBeClosed()
    {
        using var game = new RunningGame(WithCalendar());
        game.Host.Run(3);
        var bonus = game.Get<IDailyBonusService>();
        Assert.Equal("Today Tomorrow 03.01", string.Join(' ', new[] { 1, 2, 3 }.Select(bonus.GetDayTitle)));
        // A tap beside the window doesn't close it: it would not come again today.
        game.Host.TapAt(new(5, 5));
        game.Host.Run(1);
        Assert.True(game.Shows("Daily present"));

        game.Host.Clock.UtcNow = game.Host.Clock.UtcNow.Date.AddDays(1).AddSeconds(1);
        int refused = 0;
        bonus.ClaimReward(1, static () => default, new(null, _ => refused++));
        game.Host.Tap("take");
        Assert.Equal((1, 200, "Closed"), (refused, Gold(game), States(game).Split(' ')[0]));
        game.Host.Tap("close");
        game.Host.Run(1);
        Assert.False(game.Shows("Daily present"));
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void WithoutReturnDaysThereIsNoPresent()
    {
        using var game = new RunningGame();
        game.Host.Run(2);
        var bonus = game.Get<IDailyBonusService>();
        bonus.CheckDailyBonus();
        game.Host.Run(1);
        Assert.Equal((true, false, false), (bonus.IsReady, bonus.HasRewardToday, game.Shows("Daily present")));
        Assert.Empty(game.Errors);
    }

    /// <summary>The save of a player who has rolled before, and a calendar, which the tests' usual game doesn't have.</summary>
    static MemoryFolder WithCalendar()
    {
        var folder = new MemoryFolder();
        folder.Write(SavedGame.FileName, """{"components":{"Registry":{"type":"Registry","ints":{"RRRollsDoneInt":1}}}}"""u8.ToArray());
        folder.WriteConfig("DailyBonus", """{"returnDays":[1,2,3,4,5,6,7,9,12]}""");
        return folder;
    }

    static int Gold(RunningGame game) => game.Balance(GameCurrencyConsts.GOLD);

    static string States(RunningGame game)
    {
        var bonus = game.Get<IDailyBonusService>();
        return string.Join(' ', bonus.AllDays.Select(bonus.GetState));
    }
}
