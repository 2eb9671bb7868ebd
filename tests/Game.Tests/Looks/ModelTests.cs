using System.Numerics;
using Client.Gameplay.Merge2;
using Client.Gameplay.Merge2.Orders;
using Client.Gameplay.Ringroll.InSlotItems;
using Content.Models;
using Content.Models.People;
using Content.Models.Rooms;
using Engine;
using Gameplay.Currencies;
using Gameplay.Rewards.Kinds;
using Services.Profile.Inventory;

namespace Game.Tests.Looks;

public class ModelTests
{
    /// <summary>The camera stays with the last piece: from one by the left or right corner, the finished room would be cut off.</summary>
    [Fact]
    public void AFinishedRoomIsSeenWhole() => Assert.All(RoomDesigns.All, static design =>
    {
        var flag = design.Pieces[^1].Place + design.Pieces[^1].Flag;
        Assert.InRange(flag.X + flag.Z, -5, 5);
    });

    [Fact]
    public void EverythingThatTheGameShowsByNameHasAPicture()
    {
        var sprites = new Sprites();
        SpriteCatalogue.Register(sprites);
        string[] currencies = [GameCurrencyConsts.GOLD, GameCurrencyConsts.DICE, GameCurrencyConsts.KEY, GameCurrencyConsts.EXP, GameCurrencyConsts.TASK];
        string?[] wanted =
        [
            .. currencies, GameCurrencyConsts.ADS, GameCurrencyConsts.USD, .. currencies.Select(currency => new BalanceRewardData(currency, 1).SpriteAssetName),
            .. Values<InventoryItemTypeEnum>(), .. Values<InventoryItemTypeEnum>().Select(item => new InventoryRewardData(item).SpriteAssetName),
            .. Values<M2ContentEnum>(), .. Values<M2ContentEnum>().Select(item => new InventoryRewardData(item).SpriteAssetName),
            .. Values<InSlotItemTypeEnum>().Select(item => new InSlotItemRewardData(Enum.Parse<InSlotItemTypeEnum>(item), 1).SpriteAssetName),
            .. Values<RewardActionTypeEnum>().Select(action => new CustomActionRewardData(Enum.Parse<RewardActionTypeEnum>(action), 1).SpriteAssetName),
            .. Values<LootboxTypeEnum>().Select(box => new LootboxRewardData(box, 1).SpriteAssetName), .. Values<CustomerIconTypeEnum>(),
        ];

        string?[] missing = [.. wanted.Where(name => sprites.Find(name) is null)];
        Assert.Empty(missing);
    }

    [Fact]
    public void ACustomerWhoComesTwiceDoesNotLookLikeAnotherOne()
    {
        static (HairStyle, uint) Head(Look look) => (look.Style, look.Hair);
        Assert.Empty(Cast.Customers.Keys.Select(static name => Head(Cast.Customer(name, twin: 1))).Intersect(Cast.Customers.Values.Select(Head)));
    }

    [Fact]
    public void EveryModelIsWholeAndTurnedRightSideOut()
    {
        var sprites = new Sprites();
        SpriteCatalogue.Register(sprites);
        var pieces = RoomDesigns.All.SelectMany(room => room.Pieces).SelectMany(piece => new[] { piece.Whole, piece.Broken, piece.Wear }.Concat(piece.Decor)
            .OfType<Func<Shape>>().Select((make, i) => ($"{piece.Name} {i}", (Func<Model>)(() => make().ToModel()))));
        var faults = sprites.All.Select(sprite => (sprite.Sprite.Name, sprite.Make)).Concat(pieces).AsParallel()
            .Select(model => (model.Item1, Fault: Fault(model.Item2()))).Where(model => model.Fault is not null);

        Assert.Empty(faults);
    }

    static string? Fault(Model model)
    {
        if (model.Triangles.Length == 0) return "is empty";
        if (model.Vertices.Any(v => !float.IsFinite((v.Position + v.Normal + v.Colour).LengthSquared()))) return "has a corner that is nowhere";
        int inside = 0;
        for (int i = 0; i < model.Triangles.Length; i += 3)
        {
            ModelVertex a = model.Vertices[model.Triangles[i]], b = model.Vertices[model.Triangles[i + 1]], c = model.Vertices[model.Triangles[i + 2]];
            if (Vector3.Dot(Vector3.Cross(c.Position - a.Position, b.Position - a.Position), a.Normal + b.Normal + c.Normal) < 0) inside++;
        }
        // Bent forms may have a few folds.
        return inside > model.Triangles.Length / 3 * 0.03f ? $"shows {inside} of {model.Triangles.Length / 3} triangles from behind" : null;
    }

    static IEnumerable<string> Values<T>() where T : struct, Enum => Enum.GetNames<T>().Where(name => !name.Equals("none", StringComparison.OrdinalIgnoreCase));
}
