using System.Numerics;
using Client.Gameplay.Merge2;
using Client.Gameplay.Merge2.Selection;
using Client.Gameplay.Ringroll.ChanceCards;
using Client.Gameplay.Ringroll.ChanceCards.Popup;
using Core.UI.Popups;
using Engine;
using Features.Consent;
using Features.Feedback;
using Features.Settings;
using Features.Shop;
using Game.Tests.Features;
using Gameplay.Currencies;
using Gameplay.Rewards;
using Gameplay.Rewards.Kinds;
using Services.Profile;
using Services.Profile.Inventory;

namespace Game.Tests.Looks;

public class ScreenTests
{
    static readonly Vector2Int[] Shapes = [new(540, 960), new(720, 960), new(400, 1200), new(1080, 1920)];

    static readonly Dictionary<string, Action<RunningGame>> Screens = new()
    {
        ["board"] = _ => { },
        ["board of a rich player"] = MakeRich,
        ["room"] = game => game.Host.Tap("go_build"),
        ["merge board"] = Merge,
        ["merge recipe"] = static game =>
        {
            Merge(game);
            game.Host.Run(1);
            game.Host.Tap("item_info");
        },
        ["settings"] = game => game.Open(new SettingsPopupId(), new SettingsPopupOpenParams()),
        ["shop"] = game => game.Get<IShopService>().TryOpenShop("test", new()),
        ["info"] = game => game.Open(new InfoPopupId(), new InfoPopupOpenParams("You don't have enough gold for this. Roll the dice to earn more!", "OK")),
        ["privacy"] = game => game.Get<SmallPrint>().ShowPrivacyPolicy(),
        ["feedback"] = game => game.Get<IFeedbackService>().ShowFeedbackPopup(),
        ["no internet"] = game => game.Open(new NoInternetPopupId()),
        ["card"] = game => game.Open(new OpenCardPopupId(), new OpenCardOpenParams(new(ChanceCardTypeEnum.x2, new(new())), 0)),
        ["levels"] = game => game.Host.Tap("exp"),
        ["chapter"] = game => ChapterScreenTests.Open(game, new ExampleChapter()),
        ["rewards"] = game => game.Get<IRewardsService>().Receive(new(
            [new BalanceRewardData("gold", 1500), new BalanceRewardData("dice", 40), new BalanceRewardData("key", 3), new InventoryRewardData("cherry1", 5)],
            "test", PopupType: new GettingRewardsPopupId(), SkipDelaySec: 60)),
    };

    public static TheoryData<string> Names => [.. Screens.Keys];

    [Theory, MemberData(nameof(Names))]
    public void AllWritingCanBeReadInAWindowOfAnyShape(string screen)
    {
        using var game = new RunningGame();
        game.Host.Run(3);
        Screens[screen](game);
        game.Host.Run(3);
        foreach (var shape in Shapes)
        {
            game.Host.Platform.Window.Size = shape;
            game.Host.Run(0.5f);
            Assert.Equal((shape, ""), (shape, string.Join("; ", SeenScreen.Complaints(game.Host.Scene))));
        }
    }

    [Fact]
    public void TheMergeBoardFillsTheRoomThatAWindowOfAnyShapeLeavesToIt()
    {
        using var game = new RunningGame();
        game.Host.Run(3);
        Merge(game);
        var field = M2Activity.Instance.FieldController;
        int last = field.CellsModels.GetLength(1) - 1;
        foreach (var shape in Shapes)
        {
            game.Host.Platform.Window.Size = shape;
            game.Host.Run(1.5f);
            float width = MathF.Abs(Pixel(last).X - Pixel(0).X), cell = width / last;
            var room = M2Activity.Instance.ActivityScreenController.View!.GameplayAreaView.ScreenRect;
            Assert.Equal((shape, 1), (shape, MathF.Round((width + cell) / MathF.Min(room.Width, room.Height), 1)));
        }

        Vector3 Pixel(int column) => Camera.Active!.WorldToScreen(field.GetCellModel(3, column).CellCenterWorldCoords);
    }

    static void Merge(RunningGame game)
    {
        game.Get<IProfileService>().GetProfileComponent<RegistryProfileComponent>().SetBool(nameof(M2RegistryKeyEnum.M2EnabledBool), true);
        game.Host.Tap("go_merge2");
        game.Host.Run(3);
        game.Get<IInventoryService>().TryChangeItemCount(nameof(M2ContentEnum.Candy12), 99, out _, "test");
        var item = M2Activity.Instance.FieldController.GetCellModel(3, 4);
        item.ContentId = M2ContentEnum.Cookie12;
        M2Activity.Instance.Selector.Select(item, Merge2CellSelectionSourceEnum.Auto);
    }

    static void MakeRich(RunningGame game)
    {
        foreach (string currency in (string[])["gold", "dice", "key"])
            game.Get<IGameCurrencyService>().ChangeBalance(new(currency, 1_999_999, BalanceChangeTypeEnum.Deposit, "test"));
    }
}
