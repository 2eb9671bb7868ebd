using System.Numerics;
using Client.Gameplay.RoomBuild;
using Client.Gameplay.RoomBuild.Room.Profile;
using Engine;
using Features.Offers;
using Features.PiggyBank;
using Gameplay.Currencies;
using Services.Profile;

namespace Game.Tests.Features;

/// <summary>A player who rolls without dice meets three windows that sell something. In each, the mouse moves only if it has to.</summary>
public sealed class OutOfDiceTests : IDisposable
{
    const string Pack = nameof(OfferIdEnum.StarterPack);

    readonly RunningGame _game;

    public OutOfDiceTests()
    {
        var folder = new MemoryFolder();
        folder.WriteConfig("OffersCommonConfig", """{"offers":["StarterPack"],"tickIntervalSec":0.25}""");
        _game = new(folder);
        Host.Until(() => _game.Get<IOffersService>() is { IsReady: true }, "there are no offers");
        var profile = _game.Get<IProfileService>();
        profile.GetProfileComponent<RoomProfileComponent>().Rooms[RoomIdEnum.medieval] = new(RoomIdEnum.medieval, 3);
        _game.Get<IOffersService>().StartNewOffer(Pack);
        Host.Run(7);
        Host.Tap("close");
        profile.GetProfileComponent<PiggyBankProfileComponent>().SetCollectedValue(GameCurrencyConsts.DICE, 20);
        profile.GetProfileComponent<RegistryProfileComponent>().SetBool("IsWelcomeModeEnd", true);
        _game.Get<IGameCurrencyService>().ResetValue(new(GameCurrencyConsts.DICE, 0, BalanceChangeTypeEnum.SetZero, "test"));
        Host.Run(1);
    }

    TestHost Host => _game.Host;
    bool HasPaid => Host.Platform.Data.Exists("store_purchases.json");

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData(60, 1080, 1920)]
    [InlineData(10, 400, 1200)]
    [InlineData(8, 1920, 1080)]
    public void AFingerThatMeansRollBuysNothing(int framesPerSecond, int width, int height)
    {
        Host.Platform.Window.Size = new(width, height);
        Host.Run(0.5f);
        Host.Pace = 1f / framesPerSecond;
        var roll = Place("roll_dice");
        foreach (float pause in (float[])[0.3f, 0.5f, 0.7f, 1.1f, 2])
            for (int i = 0; i < 16; i++) Press(roll, pause);
        Assert.False(HasPaid);
    }

    [Theory]
    [InlineData(60)]
    [InlineData(10)]
    [InlineData(8)]
    public void WhoGoesToAPriceGetsItSoonAndWhoTapsOnThereGetsNothingMore(int framesPerSecond)
    {
        Host.Pace = 1f / framesPerSecond;
        Press(Place("roll_dice"), 0);
        Host.Until(() => Host.Element("buy") is not null, "there is no window");
        Host.Run(0.3f);
        var price = Place("buy");
        Press(price, 0.4f);
        Assert.False(HasPaid);
        for (int i = 0; i < 2; i++) Press(price, 0.4f);
        Assert.True(HasPaid);

        // The next window comes up under the same finger.
        int gold = _game.Balance(GameCurrencyConsts.GOLD);
        for (int i = 0; i < 80; i++) Press(price, 0.25f);
        // One long frame is no pause.
        Host.Frame(2);
        Press(price, 0);
        Assert.Equal((gold, true), (_game.Balance(GameCurrencyConsts.GOLD), _game.Shows("A bit of everything")));
        Host.Until(IsReady, "it never looks ready");
        Press(price, 8);
        Assert.Equal(gold + 35000, _game.Balance(GameCurrencyConsts.GOLD));
        Assert.Empty(_game.Errors);
    }

    bool IsReady() => Host.Element("buy")?.Get<CanvasGroup>()!.Alpha > 0.55f;

    Vector2 Place(string name) => Host.Element(name)!.RectTransform!.ScreenRect.Center;

    /// <summary>The mouse comes and presses within one frame.</summary>
    void Press(Vector2 pixel, float pause)
    {
        Host.Platform.Devices.Next.Pointer = pixel + Screen.InWindow.Min;
        Host.Platform.Devices.Press();
        Host.Frame();
        Host.Release();
        Host.Run(pause - 2 * Host.Pace);
    }
}
