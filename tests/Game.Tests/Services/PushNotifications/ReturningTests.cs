using System.Text;
using Client.Gameplay.Ringroll.Field.Slots;
using Core.UI.Buttons;
using Engine;
using Features.Settings;
using Game.Tests.Client.Ringroll;
using Gameplay.Currencies;
using Services.PushNotifications;
using Services.Storage.Encryption;

namespace Game.Tests.Services.PushNotifications;

/// <summary>Which notifications reach a player who does something else, and the gift for coming back.</summary>
public sealed class ReturningTests
{
    const string LocalData = "playerLocalData_QV.dat";
    const int Tea = 7;

    readonly MemoryFolder _folder = new();

    [Fact]
    public void WhoeverIsCalledBackGetsTheGiftOnce()
    {
        using (var game = Start(hoursLater: 0))
        {
            SpendDice(game);
            var planned = game.Get<IPushNotificationsService>().AllPlannedNotifications;
            Assert.Equal(("All your dice are back", "And there's a present when you next start the game."), (planned[1000].Title, planned[1000].Body));
            Assert.Equal([80, 80 + 1440, 80 + 2880], planned.Where(push => push.Key % 1000 == 0).Select(push => push.Value.IntervalMinutes));
            // This is the newest notification, but there is no gift for it.
            PlanTea(game, minutes: 90);
            Quit(game);
        }
        byte[] plans = _folder.Read(LocalData)!;

        using (var game = Start(hoursLater: 2))
        {
            Assert.True(game.Shows("You came!"));
            // Closed too early: it is still there the next time.
            Quit(game);
        }
        using (var game = Start(hoursLater: 3))
        {
            int before = Dice(game);
            Assert.True(game.Shows("You came!"));
            game.Host.Run(10);
            Assert.False(game.Shows("You came!"));
            Assert.Equal(before + 5, Dice(game));
            Quit(game);
        }
        // The old file says that there is one more to come.
        _folder.Write(LocalData, plans);
        using (var game = Start(hoursLater: 4)) Assert.False(game.Shows("You came!"));
    }

    [Fact]
    public void WhoeverTapsRollGetsTheRollBeforeTheGift()
    {
        using (var game = Start(hoursLater: 0))
        {
            SpendDice(game);
            Quit(game);
        }
        // No challenge, which would wait for the player.
        RollWeights.Save(_folder, (SlotTypeEnum.Rent, 1));
        using var next = new RunningGame(_folder);
        next.Host.Clock.UtcNow += TimeSpan.FromHours(2);
        // Meanwhile the gift waits.
        next.Open(new SettingsPopupId(), new SettingsPopupOpenParams());
        next.Host.Run(5);
        next.Host.Tap("close");
        next.Host.Run(0.5f);
        next.Host.Tap("roll_dice");
        next.Host.Run(1);
        Assert.False(next.Shows("You came!"));
        next.Host.Until(() => next.Shows("You came!"), "there is no gift");
    }

    [Fact]
    public void TheGiftDoesNotInterruptWhoeverFurnishes()
    {
        using (var game = Start(hoursLater: 0))
        {
            SpendDice(game);
            Quit(game);
        }
        using var next = new RunningGame(_folder);
        next.Host.Clock.UtcNow += TimeSpan.FromHours(2);
        next.Host.Run(1);
        next.Host.Tap("go_build");
        next.Host.Run(8);
        Assert.False(next.Shows("You came!"));
        next.Host.Tap("close");
        next.Host.Until(() => next.Shows("You came!"), "there is no gift");
    }

    [Fact]
    public void AClockThatWasAYearAheadTakesNoLaterGiftAway()
    {
        const int year = 365 * 24;
        Assert.Equal([false, true, false, true, false], new[] { year, year + 2, 3, 5, 6 }.Select(hoursLater =>
        {
            using var game = Start(hoursLater);
            bool isGiven = game.Shows("You came!");
            game.Host.Run(10);
            // After the last gift nothing more is planned.
            if (hoursLater != 5) SpendDice(game);
            Quit(game);
            return isGiven;
        }));
    }

    [Fact]
    public void AnotherInstallationsPlansBringNothing()
    {
        using (var game = Start(hoursLater: 0))
        {
            SpendDice(game);
            Quit(game);
        }
        _folder.Delete("device.txt");
        using var next = Start(hoursLater: 2);
        Assert.False(next.Shows("You came!"));
        Assert.Empty(next.Errors);
    }

    /// <summary>With one wrong key in 256 the decryption itself succeeds.</summary>
    [Fact]
    public void PlansThatAWrongKeyHasTurnedIntoNonsenseAreNoError()
    {
        string device = Guid.Empty.ToString("N"), plans = Convert.ToBase64String(new AesEncryptionService().Encrypt("\u0003?", device));
        _folder.Write("device.txt", Encoding.UTF8.GetBytes(device));
        _folder.Write(LocalData, Encoding.UTF8.GetBytes($$$"""{"values":{"gdpr":1,"PUSH_NOTIFICATIONS_PLANS":"{{{plans}}}"}}"""));
        using var game = Start(hoursLater: 0);
        SpendDice(game);
        Assert.Empty(game.Errors);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AMessageReachesThePlayerWhereverHeLooks(bool hasSystemMessages)
    {
        using var game = Start(hoursLater: 0);
        var platform = game.Host.Platform;
        platform.Messages.IsAvailable = hasSystemMessages;
        // A new player is not asked yet, but may ask for it.
        PressSwitch(game, isOnThen: true);
        PlanTea(game);
        platform.Window.IsFocused = false;
        game.Host.Run(122);
        Assert.Equal(hasSystemMessages ? [("Tea", "It is ready")] : [], platform.Messages.Shown);

        platform.Window.IsFocused = true;
        game.Host.Run(1);
        Assert.Equal(!hasSystemMessages, IsBannerThere(game));
        if (!hasSystemMessages) game.Host.Tap("notification");
        game.Host.Run(1);
        Assert.False(IsBannerThere(game));
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void WhoeverLooksAwayIsToldEachTimeAndGetsTheGiftAtTheNextStart()
    {
        using (var game = Start(hoursLater: 0))
        {
            var messages = game.Host.Platform.Messages;
            messages.IsAvailable = true;
            for (int times = 1; times <= 3; times++)
            {
                SpendDice(game);
                LookAway(game, 81);
                game.Host.Run(10);
                Assert.Equal((times, 40), (messages.Shown.Count, Dice(game)));
            }
            Quit(game);
        }
        using var next = Start(hoursLater: 5);
        next.Host.Until(() => next.Shows("You came!"), "there is no gift");
    }

    [Fact]
    public void NeitherWhoeverPlaysNorWhoeverSleepsIsDisturbed()
    {
        using var game = Start(hoursLater: 0);
        SpendDice(game);
        PlanTea(game);
        game.Host.Run(122);
        Assert.DoesNotContain(Tea, game.Get<IPushNotificationsService>().AllPlannedNotifications.Keys);
        Assert.False(IsBannerThere(game));

        PlanTea(game);
        game.Host.Platform.Window.IsFocused = false;
        game.Host.Run(1);
        // The machine sleeps, and somebody wakes it in the night.
        game.Host.Clock.UtcNow += TimeSpan.FromHours(14);
        game.Host.Run(2);
        Assert.Empty(game.Host.Platform.Messages.Shown);
        game.Host.Platform.Window.IsFocused = true;
        game.Host.Run(1);
        Assert.True(IsBannerThere(game));
    }

    [Fact]
    public void SwitchedOffMeansSilence()
    {
        using (var game = Start(hoursLater: 0))
        {
            SpendDice(game);
            PlanTea(game);
            PressSwitch(game, isOnThen: false);
            game.Host.Platform.Window.IsFocused = false;
            game.Host.Run(122);
            Assert.Empty(game.Host.Platform.Messages.Shown);
            Quit(game);
        }
        using (var game = Start(hoursLater: 2))
        {
            Assert.False(game.Shows("You came!"));
            // What is planned while notifications are off counts as soon as they are on again.
            SpendDice(game);
            PressSwitch(game, isOnThen: true);
            Quit(game);
        }
        using var next = Start(hoursLater: 4);
        Assert.True(next.Shows("You came!"));
        Assert.Empty(next.Errors);
    }

    static void PlanTea(RunningGame game, int minutes = 1) =>
        game.Get<IPushNotificationsService>().Schedule(new(Tea, "Tea", "It is ready", minutes, RemoveIfAlreadyExists: true));

    [Fact]
    public void NewPlayersAreRemindedMoreOften()
    {
        int[] counts = [.. Enumerable.Range(0, 4).Select(day =>
        {
            using var game = Start(day * 24);
            if (day == 0) SpendDice(game);
            int count = game.Get<IPushNotificationsService>().AllPlannedNotifications.Keys.Count(static id => id <= (int)PushNotificationIdEnum.PERIODIC_720H);
            Quit(game);
            return count;
        })];
        Assert.Equal([18, 18, 6, 6], counts);
    }

    RunningGame Start(int hoursLater)
    {
        var game = new RunningGame(_folder);
        game.Host.Clock.UtcNow += TimeSpan.FromHours(hoursLater);
        game.Host.Run(5);
        return game;
    }

    /// <summary>The dice are full again in eighty minutes.</summary>
    static void SpendDice(RunningGame game)
    {
        game.Get<IGameCurrencyService>().ChangeBalance(new(GameCurrencyConsts.DICE, Dice(game) - 30, BalanceChangeTypeEnum.Withdraw, "test"));
        game.Host.Run(5);
    }

    static void PressSwitch(RunningGame game, bool isOnThen)
    {
        game.Open(new SettingsPopupId(), new SettingsPopupOpenParams());
        game.Host.Tap("notifications");
        game.Host.Run(5);
        Assert.Equal(isOnThen, game.Host.Element("notifications")!.Get<ToggleEx>()!.IsOn);
    }

    static void LookAway(RunningGame game, int minutes)
    {
        game.Host.Platform.Window.IsFocused = false;
        game.Host.Run(1);
        game.Host.Clock.UtcNow += TimeSpan.FromMinutes(minutes);
        game.Host.Run(2);
        game.Host.Platform.Window.IsFocused = true;
    }

    static int Dice(RunningGame game) => game.Balance(GameCurrencyConsts.DICE);

    static bool IsBannerThere(RunningGame game) =>
        game.Host.Element("notification") is { } banner && Screen.SafeArea.Contains(banner.RectTransform!.ScreenRect.Center);

    static void Quit(RunningGame game)
    {
        Assert.Empty(game.Errors);
        game.Host.Engine.Quit();
    }
}
