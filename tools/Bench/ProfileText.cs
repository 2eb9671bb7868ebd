using System.Diagnostics;
using Client.Gameplay.RoomBuild;
using Client.Gameplay.RoomBuild.Room.Profile;
using Core.Logging;
using Gameplay.Currencies;
using Services.JsonSerialization;
using Services.Profile;
using Services.Profile.Inventory;

namespace Bench;

/// <summary>What a save costs the main thread: the text of a player who has been at it for months. Encrypting and writing happen elsewhere.</summary>
static class ProfileText
{
    const int Runs = 200;

    public static double Measure()
    {
        var json = new JsonParserService(new LogsService(new ClientLogger("bench", LogslevelEnum.Error)));
        var profile = RichProfile();
        // The first times are those of code that is still being compiled.
        for (long start = Stopwatch.GetTimestamp(); Stopwatch.GetElapsedTime(start).TotalSeconds < 2;) json.Serialize(profile);
        double[] times = new double[Runs];
        for (int i = 0; i < Runs; i++)
        {
            long start = Stopwatch.GetTimestamp();
            string text = json.Serialize(profile);
            times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            if (text.Length < 40_000) throw new InvalidOperationException($"Not so rich: {text.Length} characters.");
        }
        Array.Sort(times);
        return times[Runs / 4]; // the slower ones tell what else the machine is doing
    }

    static ProfileData RichProfile()
    {
        var rooms = new RoomProfileComponent();
        foreach (var id in Enum.GetValues<RoomIdEnum>()) rooms.Rooms[id] = new(id, (int)id);
        return new(new Dictionary<string, ProfileComponent>
        {
            ["Registry"] = new RegistryProfileComponent(
                Many(300).ToDictionary(i => $"counterOfSomething{i}", i => i * 37),
                Many(50).ToDictionary(i => $"share{i}", i => i / 7f),
                Many(100).ToDictionary(i => $"flag{i}", i => i % 2 == 0)),
            ["Inventory"] = new InventoryProfileComponent(Many(600).ToDictionary(i => $"MergeItem{i}", i => new InventoryItemData($"MergeItem{i}", i))),
            ["Wallet"] = new WalletProfileComponent([.. Many(12).Select(i => new Balance($"currency{i}", i * 1000))]),
            ["Rooms"] = rooms,
            ["Common"] = new CommonProfileComponent { SessionNumber = 900, FirstSessionTimestamp = 1_700_000_000 },
        });
    }

    static IEnumerable<int> Many(int count) => Enumerable.Range(1, count);
}
