using Core.Events;
using Engine;
using Features.Offers;
using Features.PiggyBank;
using Gameplay.Currencies;
using Services.Profile;

namespace Game.Tests.Features;

/// <summary>A player who has paid gets the goods, and gets them once.</summary>
public sealed class PaidGoodsTests
{
    const string Pack = nameof(OfferIdEnum.StarterPack);

    /// <summary>The game dies after each single file that it writes from the payment on. A week later it starts again from what is on the disk.</summary>
    [Theory]
    [InlineData("starter pack", 35000)]
    [InlineData("piggy bank", 700)]
    public void TheGameMayDieAtAnyMomentOfAPurchase(string button, int goods)
    {
        var disk = new FilmedDisk();
        int before;
        using (var game = Start(disk))
        {
            Open(game, button);
            before = Gold(game);
            disk.Moments.Clear();
            game.Host.Tap("buy");
            game.Host.Run(8);
            Assert.Equal(before + goods, Gold(game));
            Assert.Null(game.Host.Element("buy"));
            Assert.Empty(game.Errors);
        }

        disk.Moments.RemoveAll(static moment => !moment.ContainsKey("store_purchases.json"));
        Assert.InRange(disk.Moments.Count, 3, 30);
        foreach (var moment in disk.Moments)
        {
            using var game = Start(new FilmedDisk(moment));
            game.Host.Clock.UtcNow = game.Host.Clock.UtcNow.AddDays(8);
            game.Host.Run(10);
            Assert.Equal(before + goods, Gold(game));
            Assert.Empty(game.Errors);
        }
    }

    [Theory]
    [InlineData("starter pack", 35000)]
    [InlineData("piggy bank", 700)]
    public void APurchaseThatFailsGivesNothingAndCanBeTriedAgain(string button, int goods)
    {
        var disk = new FilmedDisk();
        using var game = Start(disk);
        Open(game, button);
        int before = Gold(game);
        disk.Full = "store_purchases.json";
        game.Host.Tap("buy");
        game.Host.Run(3);
        Assert.Equal(before, Gold(game));

        disk.Full = null;
        game.Host.Tap("close");
        game.Host.Run(1);
        game.Host.Tap(button);
        game.Host.Run(1);
        game.Host.Tap("buy");
        game.Host.Run(0.1f);
        // Nobody has to watch the goods fly.
        game.Host.Tap("close");
        game.Host.Run(8);
        Assert.Equal(before + goods, Gold(game));
        Assert.Null(game.Host.Element("close"));
    }

    /// <summary>The store refuses to sell a pack again that was paid for on another day and is delivered only now.</summary>
    [Fact]
    public void ARefusalTakesNothingThatIsPaidFor()
    {
        var disk = new FilmedDisk();
        using var game = Start(disk);
        Open(game, "starter pack");
        int before = Gold(game);
        game.Get<IProfileService>().GetProfileComponent<OffersProfileComponent>().SetOfferState(Pack, OfferStateEnum.RewardReadyToReceive);
        disk.Full = "store_purchases.json";
        game.Host.Tap("buy");
        game.Host.Run(8);
        Assert.Equal(before + 35000, Gold(game));
    }

    /// <summary>Saved as paid, the pack would be given away on the next device, and one that is paid for later would be kept back.</summary>
    [Fact]
    public void AMissedPackIsSavedAsMissed()
    {
        using var game = Start(new FilmedDisk());
        game.Get<IOffersService>().StartNewOffer(Pack);
        var saved = game.Get<IProfileService>().GetProfileComponent<OffersProfileComponent>().ActiveOffers[Pack];
        List<bool> isPaid = [];
        game.Get<IEventBus>().Subscribe<OffersGameEvents.OfferStateChangedEvent>(_ => isPaid.Add(saved.IsPaid));
        game.Get<IOffersService>().GetOfferModel(Pack)!.Complete(OfferResultEnum.Missed);
        Assert.Equal([false], isPaid);
    }

    static void Open(RunningGame game, string button)
    {
        if (button == "starter pack") game.Get<IOffersService>().StartNewOffer(Pack);
        var bank = game.Get<IProfileService>().GetProfileComponent<PiggyBankProfileComponent>();
        bank.SetCollectedValue("dice", 100);
        bank.SetCollectedValue("gold", 700);
        game.Get<IProfileService>().Save(nameof(SaveProfileLocationEnum.ForceSave), "");
        game.Host.Run(8);
        if (game.Host.Element("buy") is null) game.Host.Tap(button);
        game.Host.Run(1);
    }

    static int Gold(RunningGame game) => game.Balance(GameCurrencyConsts.GOLD);

    static RunningGame Start(IDataFolder folder)
    {
        folder.WriteConfig("OffersCommonConfig", """{"offers":["StarterPack"],"tickIntervalSec":0.25}""");
        var game = new RunningGame(folder);
        game.Host.Until(() => game.Get<IOffersService>() is { IsReady: true }, "there are no offers");
        return game;
    }

    /// <summary>Remembers what was on it after each write.</summary>
    sealed class FilmedDisk(Dictionary<string, byte[]> files, string path = "", List<Dictionary<string, byte[]>>? moments = null) : IDataFolder
    {
        public FilmedDisk() : this([]) { }

        public List<Dictionary<string, byte[]>> Moments { get; } = moments ?? [];

        /// <summary>For this file there is no room.</summary>
        public string? Full { get; set; }

        public string Path => path;
        public bool IsInstant => true;

        public bool Exists(string name) => files.ContainsKey(path + name);
        public byte[]? Read(string name) => files.GetValueOrDefault(path + name);
        public byte[]? ReadPrevious(string name) => null;
        public void SetAside(string name) => Delete(name);
        public void Delete(string name) => files.Remove(path + name);
        public IReadOnlyList<string> List(string pattern) =>
            [.. files.Keys.Where(name => name.StartsWith(path, StringComparison.Ordinal)).Select(name => name[path.Length..])];
        public IDataFolder Folder(string name) => new FilmedDisk(files, $"{path}{name}/", Moments);

        public void Write(string name, ReadOnlySpan<byte> bytes)
        {
            if (name == Full) throw new IOException("There is no room.");
            files[path + name] = bytes.ToArray();
            Moments.Add(new(files));
        }
    }
}
