using Core.Logging;
using Features.Shop.NotEnough;
using Game.Tests.Gameplay;
using Gameplay.Currencies;
using Gameplay.Currencies.Purchases;

namespace Game.Tests.Features.Shop;

public sealed class NotEnoughTests : IDisposable
{
    const string Shop = "popup Shop", Board = "SwitchGameplayState SwitchToRingroll", Hint = "tooltip ROOM_COLLECT_TO_UNLOCK_TOOLTIP";

    readonly EconomyGame _game = new();

    public NotEnoughTests()
    {
        _game.BeginFirstSession();
        _game.Host.Until(() => _game.Shop.IsReady, "the shop is closed");
    }

    [Theory]
    [InlineData(true, "dicerollmanually", "product_roll", 0, Shop)]
    [InlineData(true, "DiceAutoroll", "product_roll", 0)]
    [InlineData(true, "BuildMainButton", "product_room_step", 0, Board)]
    [InlineData(true, "BuildMainButton", "the_product_blocks_room_1", 0, Hint, Board)]
    [InlineData(false, "DiceRollManually", "product_roll", 0, Shop)]
    [InlineData(false, "BuildMainButton", "product_room_step", 1, Board)]
    [InlineData(false, "BuildMainButton", "product_room_step", 0, Shop)]
    public void APlayerWhoCannotPayIsLedToWhereTheCurrencyIs(bool isNew, string requestPoint, string product, int dice, params string[] seen)
    {
        if (!isNew) _game.Registry.SetBool("IsWelcomeModeEnd", true);
        if (dice > 0) _game.Give("dice", dice);
        Buy(requestPoint, product);
        Assert.Equal(seen, _game.Screen.Seen);
    }

    [Fact]
    public void ARuleThatMakesNoSenseIsLeftOut()
    {
        _game.Configuration.Update(nameof(GameCurrenciesProjectConfigKeyEnum.SoftPurchaseErrorHandle_Welcome), new SoftPurchaseErrorHandlerConfig(
        [
            new("test", PurchaseErrorHandleTypeEnum.OpenShop, "("),
            new() { PurchasePoint = "test", ErrorTypeText = "Tired" },
            new() { PurchasePoint = "test", ErrorTypeText = "NotEnough", HandleTypeText = "Sing" },
            new("test", PurchaseErrorHandleTypeEnum.SwitchToRingroll),
        ]));
        Buy("test", "chair");
        Assert.Equal([Board], _game.Screen.Seen);
        Assert.Equal(3, _game.Logs.At(LogslevelEnum.Error).Count(static line => line.StartsWith("A rule", StringComparison.Ordinal)));
    }

    public void Dispose() => _game.Dispose();

    void Buy(string requestPoint, string product) =>
        _game.Currencies.Purchase(new SoftPurchaseRequest(product, new FuncPrice(static () => new([new("gold", 1)])), null, requestPoint));
}
