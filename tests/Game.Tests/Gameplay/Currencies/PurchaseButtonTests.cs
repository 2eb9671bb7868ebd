using Core.Common;
using Core.UI.Buttons;
using Engine;
using Gameplay.Currencies;
using Gameplay.Currencies.PriceTables;
using Gameplay.Currencies.Purchases;
using Services.Configuration;

namespace Game.Tests.Gameplay.Currencies;

public sealed class PurchaseButtonTests : IDisposable, IPurchaseDescriptionProvider
{
    readonly EconomyGame _game = new();
    readonly List<string> _shown = [];
    readonly EventWrapper _update = new();
    PurchaseRequestDescription? _product;
    bool _isAvailable = true;

    public PurchaseButtonTests()
    {
        _game.Configuration.Values["prices"] = new LeveledPricesConfig
        {
            Prices = new()
            {
                ["chair"] = new() { Prices = new() { [1] = [new("gold", 40), new("key", 1)] } },
                ["fine"] = new() { Prices = new() { [0] = [new("gold", 15, PriceTypeEnum.percent)] } },
            },
        };
        _game.Currencies.RegisterPrices(new KeyedConfigProxy<LeveledPricesConfig>("prices", _game.Configuration));
    }

    [Fact]
    public void TheButtonShowsWhatIsPaidAndWhetherItCanBe()
    {
        _product = new GenericRequestDescription("chair", 1, "test", 3);
        var button = MakeButton();
        Assert.Equal(["too dear", "120<sprite name=gold>", "soft"], _shown);

        _shown.Clear();
        _game.Give("gold", 130);
        _game.Give("dice", 1);
        _game.Give("key", 3);
        Assert.Equal(["too dear", "affordable"], _shown);

        _isAvailable = false;
        button.ExternalClick();
        Assert.Equal(130, Gold);
        _isAvailable = true;
        button.ExternalClick();
        Assert.Equal((10, 0), (Gold, _game.Currencies.GetBalanceValue("key")));
        Assert.Equal(["tooltip -120<sprite name=gold>"], _game.Screen.Seen);

        _shown.Clear();
        button.ExternalClick();
        Assert.Equal(["refused"], _shown);

        _shown.Clear();
        _product = null;
        _update.Raise();
        Assert.Equal(["120<sprite name=gold>", "soft"], _shown);
    }

    [Fact]
    public void AShareIsWorkedOutWhenItIsPaid()
    {
        _product = new GenericRequestDescription("fine", 0, "test");
        var button = MakeButton();
        Assert.Equal(["affordable", "-15%"], _shown);
        _game.Give("gold", 1000);
        button.ExternalClick();
        Assert.Equal(850, Gold);
        Assert.Equal(["tooltip -150<sprite name=gold>"], _game.Screen.Seen);
    }

    public PurchaseRequestDescription? GetDescription() => _product;

    public void Dispose() => _game.Dispose();

    int Gold => _game.Currencies.GetBalanceValue("gold");

    ButtonEx MakeButton()
    {
        var button = new ButtonEx();
        var view = new PurchaseByStrategyButtonView { Button = button };
        SceneObject.Ui("buy").With(button, view);
        view.PriceInfoChanged.AddListener(_shown.Add);
        view.BecomeSoft.AddListener(() => _shown.Add("soft"));
        view.Enough.AddListener(() => _shown.Add("affordable"));
        view.NotEnough.AddListener(() => _shown.Add("too dear"));
        view.PurchaseFailed.AddListener(() => _shown.Add("refused"));
        view.Init(new PurchaseButtonViewModel(_game.Currencies, _game.Screen, _game.Logs, this, _update, "test", () => _isAvailable));
        return button;
    }
}
