using Client.Gameplay.RoomBuild;
using Client.Gameplay.RoomBuild.Room.Profile;
using Engine;
using Features.Offers;
using Features.PiggyBank;
using Gameplay.Currencies;
using Services.JsonSerialization;
using Services.Profile;
using Services.PushNotifications;
using Services.Storage.Runtime;

namespace Game.Tests.Features;

public sealed class OffersTests
{
    const string Pack = nameof(OfferIdEnum.StarterPack);

    readonly MemoryFolder _folder = new();

    [Fact]
    public void TheStarterPackComesInTheThirdRoomAndStaysForAWeek()
    {
        using (var game = Start())
        {
            game.Host.Run(65);
            Assert.Null(game.Host.Element("starter pack"));
            GoToThirdRoom(game);
            game.Host.Run(3);
            Assert.True(game.Shows("A bit of everything"));
            Assert.True(game.Shows("167h 59m"));
            game.Host.Tap("close");
            game.Host.Run(1);
            Assert.False(game.Shows("A bit of everything"));
            Assert.Empty(game.Errors);
            game.Host.Engine.Quit();
        }

        using (var game = Start())
        {
            game.Host.Run(3);
            Assert.NotNull(game.Host.Element("starter pack"));
            Assert.False(game.Shows("A bit of everything"));
            // It opens by itself once in each run, and one press on "close" is enough.
            game.Host.Run(5);
            game.Host.Tap("close");
            game.Host.Run(10);
            Assert.False(game.Shows("A bit of everything"));

            game.Host.Clock.UtcNow = game.Host.Clock.UtcNow.AddDays(8);
            game.Host.Run(2);
            Assert.Null(game.Host.Element("starter pack"));
            Assert.Equal("StarterPack Missed", string.Join(", ", Saved(game).History.Records.Select(static record => $"{record.OfferId} {record.Result}")));
            game.Host.Engine.Quit();
        }

        using (var game = Start())
        {
            game.Host.Run(65);
            Assert.Null(game.Host.Element("starter pack"));
            Assert.Empty(game.Errors);
        }
    }

    [Fact]
    public void WhoRunsShortOfDiceSeesOneBargainAfterTheOther()
    {
        using var game = Start();
        GoToThirdRoom(game);
        game.Get<IOffersService>().StartNewOffer(Pack);
        game.Host.Run(7);
        game.Host.Tap("close");
        game.Get<IProfileService>().GetProfileComponent<PiggyBankProfileComponent>().SetCollectedValue(GameCurrencyConsts.DICE, 20);
        game.Get<IProfileService>().GetProfileComponent<RegistryProfileComponent>().SetBool("IsWelcomeModeEnd", true);
        game.Get<IGameCurrencyService>().ResetValue(new(GameCurrencyConsts.DICE, 0, BalanceChangeTypeEnum.SetZero, "test"));
        game.Host.Run(1);

        game.Host.Tap("roll_dice");
        foreach (string words in (string[])["the pig saved 20", "A bit of everything", "Shop"])
        {
            game.Host.Run(1.5f);
            Assert.True(game.Shows(words), words);
            Assert.True(game.Shows("Not real money"));
            if (words != "Shop") AssertNothingIsSoldWhereDiceAreRolled(game);
            game.Host.Tap("close");
        }
        game.Host.Run(1.5f);
        Assert.Null(game.Host.Element("close"));
        Assert.Empty(game.Errors);
    }

    /// <summary>Minutes before the end, and the minutes after which the player is told; null for never.</summary>
    [Theory]
    [InlineData(-180, 10080 - 180)]
    [InlineData(-10800, null)]
    public void ANotificationComesInTimeBeforeTheEnd(int interval, int? due)
    {
        _folder.WriteConfig(
            "OffersPushSchedulersConfig",
            $$$"""{"pushConfigs":{"16000":{"schedulerType":"Offers","pushConfigs":[{"id":17000,"intervalMinutes":{{{interval}}}}]} } }""");
        using var game = Start();
        game.Get<IOffersService>().StartNewOffer(Pack);
        var push = game.Get<IPushNotificationsService>().AllPlannedNotifications.GetValueOrDefault(17001);
        Assert.Equal((due, due is null ? null : "The starter pack leaves in three hours"), (push?.IntervalMinutes, push?.Title));
    }

    /// <summary>
    /// The pack's state in the older copy, in the newer one, and after the merge. The newer purse is kept: goods that were only in the older one
    /// are lost with it, so the pack is handed over again.
    /// </summary>
    [Theory]
    [InlineData(OfferStateEnum.Completed, OfferResultEnum.Purchased, OfferStateEnum.Running, OfferStateEnum.RewardReadyToReceive)]
    [InlineData(OfferStateEnum.RewardReadyToReceive, default(OfferResultEnum), OfferStateEnum.None, OfferStateEnum.RewardReadyToReceive)]
    [InlineData(OfferStateEnum.RewardReadyToReceive, default(OfferResultEnum), OfferStateEnum.Completed, OfferStateEnum.Completed)]
    [InlineData(OfferStateEnum.Completed, OfferResultEnum.Missed, OfferStateEnum.Running, OfferStateEnum.Running)]
    public void APackBoughtElsewhereIsHandedOverHere(OfferStateEnum older, OfferResultEnum result, OfferStateEnum newer, OfferStateEnum expected)
    {
        OffersProfileComponent there = new(), here = new();
        there.ActiveOffers[Pack] = new() { OfferId = Pack, State = older, Result = result, PurchaseRecords = [new(default, "a", default, new(2026, 1, 1))] };
        if (newer != OfferStateEnum.None) here.ActiveOffers[Pack] = new() { OfferId = Pack, State = newer };
        here.IncrementRevision();
        var merged = (OffersProfileComponent)there.Merge(new(there, here, DataSourceEnum.Remote, DataSourceEnum.Current));
        foreach (var live in (OffersProfileComponent[])[there, here, new()])
        {
            live.Replace(merged);
            Assert.Equal(expected, live.GetOfferState(Pack));
        }
    }

    [Fact]
    public void ItIsHandedOverAsSoonAsThisDeviceHearsOfIt()
    {
        using var game = Start();
        game.Host.Run(6);
        var elsewhere = new OffersProfileComponent { ActiveOffers = { [Pack] = new() { OfferId = Pack, State = OfferStateEnum.RewardReadyToReceive } } };
        for (int i = 0; i < 2; i++)
        {
            Saved(game).Replace(elsewhere);
            game.Host.Run(1);
            Assert.Equal(35200, game.Balance(GameCurrencyConsts.GOLD));
            elsewhere = new() { ActiveOffers = { [Pack] = new() { OfferId = Pack, State = OfferStateEnum.Completed } } };
        }
        game.Host.Run(8);
        Assert.False(game.Shows("A bit of everything"));
        Assert.Empty(game.Errors);
    }

    [Theory]
    [InlineData("""{"type":"iap","productId":"a"}""", true)]
    [InlineData("""{"type":0,"productId":"a"}""", true)]
    [InlineData("""{"type":"GameCurrency"}""", false)]
    [InlineData("""{"productId":"a"}""", false)]
    public void PricesAreReadByTheirType(string text, bool isRead)
    {
        using var game = new RunningGame();
        Assert.Equal(isRead, game.Get<IJsonParserService>().TryDeserialize<OfferPrice>(text, out var price));
        if (isRead) Assert.Equal("a", Assert.IsType<IAPOfferPrice>(price).ProductId);
    }

    RunningGame Start()
    {
        _folder.WriteConfig("OffersCommonConfig", """{"offers":["StarterPack"],"tickIntervalSec":0.25,"profileMaxHistoryCount":16}""");
        var game = new RunningGame(_folder);
        game.Host.Until(() => game.Get<IOffersService>() is { IsReady: true }, "there are no offers");
        return game;
    }

    static void AssertNothingIsSoldWhereDiceAreRolled(RunningGame game)
    {
        foreach (var (width, height) in (ReadOnlySpan<(int, int)>)[(400, 1000), (1280, 800), (540, 960)])
        {
            game.Host.Platform.Window.Size = new(width, height);
            game.Host.Run(0.5f);
            Rect buy = game.Host.Element("buy")!.RectTransform!.ScreenRect, roll = game.Host.Element("roll_dice")!.RectTransform!.ScreenRect;
            Assert.True(buy.Min.Y > roll.MaxY, $"{width} x {height}: {buy} {roll}");
        }
    }

    static OffersProfileComponent Saved(RunningGame game) => game.Get<IProfileService>().GetProfileComponent<OffersProfileComponent>();

    static void GoToThirdRoom(RunningGame game) =>
        game.Get<IProfileService>().GetProfileComponent<RoomProfileComponent>().Rooms[RoomIdEnum.medieval] = new(RoomIdEnum.medieval, 3);
}
