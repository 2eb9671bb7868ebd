using System.Numerics;
using Client.Startup;
using Content;
using Content.Ui.Kit;
using Core.Registry;
using Core.UI.Fly;
using Core.UI.Popups;
using Engine;
using Features.Shop;
using Features.Shop.Popup;
using Gameplay.Currencies;
using Gameplay.Rewards.Popup;
using Services.Store.Products;

namespace Game.Tests.Features.Shop;

/// <summary>In the whole game, by the buttons that a player presses.</summary>
public sealed class ShoppingTests : IDisposable
{
    const string Pack = "com.varnholtgames.quorin.dicesb", GoldPack = "com.varnholtgames.quorin.gold";

    readonly TestHost _host = new();
    readonly List<string> _errors = [];
    readonly SceneObject _dice;

    public ShoppingTests()
    {
        EngineConsole.Written += (level, text) =>
        {
            if (level == ConsoleLevel.Error) _errors.Add(text);
        };
        GameContent.Register();
        QuietStart.Prepare(_host.Platform.Data);
        new SceneObject("bootstrap").Add<Bootstrapper>();
        _host.Until(() => GlobalRegs.Regs.Resolve<IShopService>() is { IsReady: true }, "the shop is closed");
        _dice = Counters.Balance("dice", FlyAttractorTypeEnum.dice, 280).Put(-300, 600);
        Canvas.Make("hud").Holding(
            _dice, Buttons.Small("open shop", "offer").With(new ShopButtonView { ShowPoint = "test" }).Put(0, 0),
            Buttons.Small("open gold", "gold").With(new ShopButtonView { ShowPoint = "test", First = ShopProductGroupEnum.Gold }).Put(0, 200));
    }

    [Fact]
    public void APackIsBoughtTakenAndCounted()
    {
        int before = Dice;
        _host.Tap("open shop");
        _host.Run(1.5f);
        _host.Tap(Pack);
        Assert.Equal(before + 200, Dice);

        // The first tap opens all cards at once, the second one takes them, and those of an impatient finger buy nothing more, however it wanders.
        var place = _host.Element(Pack)!.RectTransform!.ScreenRect.Center;
        for (int i = 0; i < 10; i++)
        {
            _host.Run(0.6f);
            _host.Press(place + new Vector2(i % 2 * 30, 0));
            _host.Release();
        }
        Assert.Equal((before + 200, null), (Dice, _host.Element("rewards")));
        // The pack shows that it was pressed.
        _host.Press(place);
        _host.Frames(3);
        Assert.NotEqual(0, UiPointer.Hovered!.GetInParents<ButtonLook>()!.Face.Transform.LocalPosition.X);
        _host.Release();
        _host.Run(1);
        Assert.Equal($"{Dice}", _dice.Find("number")!.Get<Label>()!.Text);

        _host.Tap("close");
        _host.Run(0.5f);
        Assert.Null(GlobalRegs.Regs.Need<IPopupsService>().VisiblePopupOrNull);
        // A player who has moved to a price and presses it again and again buys the pack soon, but only once.
        _host.Tap("open shop");
        for (int i = 1; i <= 20; i++)
        {
            _host.Run(0.4f);
            _host.TapAt(place);
            if (i == 3) Assert.Equal(before + 320, Dice);
        }
        Assert.Equal(before + 320, Dice);
        Assert.Empty(_errors);
    }

    /// <summary>
    /// When the machine stalls, the press and the release may be all that is seen of a drag. Both lie on the same pack. A tap that slips a little buys it.
    /// </summary>
    [Theory]
    [InlineData(50, 0), InlineData(15, 200)]
    public void WhoScrollsOnASlowMachineBuysNothing(float way, int bought)
    {
        int before = Dice;
        _host.Tap("open shop");
        _host.Run(1.5f);
        _host.Press(_host.Element(Pack)!.RectTransform!.ScreenRect.Center);
        _host.Platform.Devices.Next.Pointer += new Vector2(0, way);
        _host.Release();
        _host.Run(1);
        Assert.Equal(before + bought, Dice);
        Assert.Equal(bought == 0, _host.Element("list")!.Get<ScrollArea>()!.Position.Y > 0);
    }

    [Fact]
    public void TheShopOpensAtItsTopAndNamesPricesInDollars()
    {
        _host.Tap("open shop");
        _host.Run(1);
        Assert.Equal("$4.99", _host.Element(Pack)!.Find("price")!.Get<Label>()!.Text);
        var list = _host.Element("list")!.Get<ScrollArea>()!;
        var top = list.Content!.AnchoredPosition;
        list.Position = new(0, 1);
        Assert.NotEqual(top, list.Content.AnchoredPosition);
        _host.Tap("close");
        _host.Run(0.5f);
        _host.Tap("open shop");
        _host.Run(0.1f);
        Assert.Equal(top, list.Content.AnchoredPosition);
    }

    [Fact]
    public void WhoAsksForGoldSeesAllThatIsSold()
    {
        _host.Tap("open gold");
        _host.Run(1);
        var seen = _host.Element("list")!.RectTransform!.ScreenRect;
        foreach (char size in "abcdef") Assert.True(seen.Contains(_host.Element(GoldPack + size)!.RectTransform!.ScreenRect.Center), $"{size}");
    }

    /// <summary>If only a card's picture is in view, the first tap scrolls to it. The next one buys it, though the mouse hasn't moved.</summary>
    [Fact]
    public void NothingIsSoldWhosePriceIsHidden()
    {
        _host.Platform.Window.Size = new(1920, 1080);
        _host.Tap("open shop");
        _host.Run(1.5f);
        int before = Gold;
        var card = _host.Element(GoldPack + "a")!.RectTransform!;
        var picture = card.ScreenRect.Center + new Vector2(0, card.ScreenRect.Height / 4);
        _host.TapAt(picture);
        _host.Run(1);
        Assert.Equal(before, Gold);
        _host.TapAt(picture);
        Assert.True(Gold > before);
    }

    [Fact]
    public void TheRewardsHaveATitleOfTheirOwnOnlyWhenTheyAreGivenOne()
    {
        foreach (string? title in (string?[])["Piggy bank", null, "Piggy bank", null])
        {
            GlobalRegs.Regs.Need<IPopupsService>().ShowPopup(
                new GettingRewardsPopupId(), new RewardsPopupOpenParams(new(), null, null, title: title));
            _host.Run(1);
            Assert.Equal(title ?? "Rewards!", _host.Element("rewards_title")!.Get<Label>()!.Text);
            _host.Tap("collect");
            _host.Run(1);
        }
    }

    public void Dispose() => _host.Dispose();

    static int Gold => GlobalRegs.Regs.Need<IGameCurrencyService>().GetBalanceValue("gold");
    static int Dice => GlobalRegs.Regs.Need<IGameCurrencyService>().GetBalanceValue("dice");
}
