using Core.UI.Fly;
using Core.UI.Popups;
using Core.UI.Screens;
using Engine;
using Gameplay.Currencies;
using Gameplay.Rewards;
using Gameplay.Rewards.Kinds;
using Services.Profile.Inventory;

namespace Game.Tests.Client.Ringroll;

/// <summary>Where the board's screen leads in the whole game.</summary>
public sealed class BoardScreenInGameTests : IDisposable
{
    readonly RunningGame _game = new();

    public BoardScreenInGameTests() => _game.Host.Run(3);

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData("open_settings", "settings_title")]
    [InlineData("gold", "shop_title")]
    public void ItsButtonsOpenPopupsAndComeBack(string button, string popupTitle)
    {
        _game.Host.Tap(button);
        _game.Host.Run(2);
        Assert.NotNull(_game.Host.Element(popupTitle));
        _game.Host.Tap("close");
        _game.Host.Run(2);
        Assert.Null(_game.Host.Element(popupTitle));
        Assert.Empty(_game.Errors);
    }

    /// <summary>The plus reaches over the counter's edge.</summary>
    [Fact]
    public void AllOfThePlusBesideTheGoldOpensTheShop()
    {
        var plus = _game.Host.Element("plus")!.RectTransform!.ScreenRect;
        _game.Host.TapAt(new(plus.MaxX - 0.1f * plus.Width, plus.Center.Y));
        _game.Host.Run(2);
        Assert.NotNull(_game.Host.Element("shop_title"));
    }

    /// <summary>In a wide window the world goes on beside the screen, and half a counter would look like a mistake.</summary>
    [Fact]
    public void WhatLeavesOverTheSideFadesThere()
    {
        _game.Host.Tap("go_build");
        var counter = _game.Host.Element("exp")!;
        _game.Host.Until(() => counter.RectTransform!.ScreenRect.Center.X < 0, "it stays");
        Assert.InRange(counter.Get<CanvasGroup>()!.Alpha, 0, 0.5f);
    }

    [Fact]
    public void TheShadeBehindTheButtonsGoesAndComesWithThem()
    {
        var shades = _game.Host.Element("shades")!;
        _game.Host.Tap("go_build");
        _game.Host.Until(() => _game.Host.Element("roll_dice") is null, "the button stays");
        _game.Host.Run(0.1f);
        Assert.Equal((true, 0f), (shades.ActiveInTree, shades.Get<CanvasGroup>()!.Alpha));
        _game.Host.Run(2);
        _game.Host.Tap("close");
        _game.Host.Run(2);
        Assert.Equal((true, 1f), (shades.ActiveInTree, shades.Get<CanvasGroup>()!.Alpha));
    }

    [Fact]
    public void WhoeverPressesBuildAndRollAtOnceBuildsFirstAndRollsLater()
    {
        int Dice() => _game.Balance(GameCurrencyConsts.DICE);
        int dice = Dice();
        _game.Host.Tap("go_build");
        _game.Host.Tap("roll_dice");
        _game.Host.Run(3);
        Assert.Equal(dice, Dice());
        _game.Host.Tap("close");
        _game.Host.Run(2);
        _game.Host.Tap("roll_dice");
        _game.Host.Run(0.5f);
        Assert.Equal(dice - 1, Dice());
    }

    [Fact]
    public void EachStateShowsItsOwnParts()
    {
        var screen = _game.Get<global::Client.Gameplay.Ringroll.IRingrollActivity>().ActivityScreenController;
        (string, string)[] states =
            [("jail", "gold jail"), ("catapult", "gold catapult"), ("idle", "gold exp roll_dice"), ("JAIL", "gold jail"), ("nowhere", "gold jail")];
        foreach (var (state, shown) in states)
        {
            screen.SetViewState(state);
            _game.Host.Run(1.5f);
            Assert.Equal(shown, string.Join(' ', new[] { "gold", "exp", "roll_dice", "jail", "catapult" }.Where(part => _game.Host.Element(part) is not null)));
        }
    }

    [Fact]
    public void BoostersFlyToTheirOwnPlaceAndItemsOfTheMergeBoardToNoneOfThem()
    {
        _game.Get<IInventoryService>().TryChangeItemCount("shield", 1, out _, "test");
        var flights = _game.Get<IFlyService>();
        Assert.Equal("shield", flights.GetRegisteredFlyAttractor("inventory", "shield")!.Id);
        Assert.Equal("", flights.GetRegisteredFlyAttractor("inventory", "cherry1")!.Id);
    }

    [Fact]
    public void CountersKeepQuietAboutWhatAPopupStillShows()
    {
        string[] before = Counters();
        _game.Get<IRewardsService>().Receive(new(
            [new BalanceRewardData("gold", 500), new BalanceRewardData("dice", 5), new BalanceRewardData("key", 2)],
            "test", PopupType: new GettingRewardsPopupId()));
        foreach (float seconds in (float[])[0.1f, 3])
        {
            _game.Host.Run(seconds);
            Assert.Equal(before, Counters());
        }
        _game.Host.Tap("collect");
        _game.Host.Run(0.2f);
        Assert.Equal(before, Counters());
        _game.Host.Run(3);
        Assert.Equal(["700", "55/40", "2"], Counters());

        string[] Counters() => [.. new[] { "gold", "dice", "key" }.Select(name => _game.Host.Scene.Find(name)!.Find("number")!.Get<Label>()!.Text)];
    }

    [Fact]
    public void RewardsFlyToWhatIsInView()
    {
        foreach (string way in (string[])["go_build", "close"])
        {
            _game.Host.Tap(way);
            _game.Host.Run(3);
            foreach (string currency in (string[])["gold", "key", "dice", "exp"])
            {
                var place = _game.Get<IFlyService>().GetRegisteredFlyAttractor(currency, currency)!.AttractorTransform!.Position;
                Assert.True(Screen.SafeArea.Contains(new(place.X, place.Y)), $"{currency} flies to {place} after {way}");
            }
        }
    }

    [Fact]
    public void FeaturesFindAPlaceForTheirButtons()
    {
        Assert.True(_game.Get<IGameUIService>().TryGetContainer(nameof(ContainerIdEnum.RingrollRight), out var container));
        var button = SceneObject.Ui("bargain");
        button.RectTransform!.SizeDelta = new(150, 150);
        button.Transform.SetParent(container.ContentRoot);
        container.RebuildLayout();
        Assert.InRange(button.RectTransform.ScreenRect.Center.X, Screen.Width * 0.85f, Screen.Width - button.RectTransform.ScreenRect.Width / 2);
    }
}
