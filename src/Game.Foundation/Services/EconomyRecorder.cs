using System.Text;
using Client.Gameplay.Ringroll.PlayerMode;
using Gameplay.Currencies;
using Services.Profile;
using Services.Profile.Inventory;
using Services.Storage.Runtime;

namespace Services.GameEconomy;

/// <summary>Records what the player earns and spends, to help with balancing the economy.</summary>
public interface IEconomyRecorder : IDisposable
{
    /// <summary>Whether each change gets a line of its own. The sums are kept in any case.</summary>
    bool IsRecording { get; set; }

    string GetReportString();

    /// <summary>Makes a new file beside the player's saves.</summary>
    void SaveRecord();
}

/// <param name="BalanceType">A currency, or an item of the inventory.</param>
public readonly record struct EconomyChangeInfo(string BalanceType, int Delta);

public sealed class EconomyRecorder : IEconomyRecorder
{
    const float SaveIntervalSec = 120;

    readonly IGameCurrencyService _gameCurrencyService;
    readonly IProfileService _profileService;
    readonly IInventoryService _inventoryService;
    readonly ILazy<IPlayerInfoService> _playerInfoService;
    readonly IEngineLifecycle _engineLifecycle;
    readonly IFileIOService _files;
    readonly StringBuilder _report = new();
    readonly OrderedDictionary<string, List<EconomyChangeInfo>> _economyChangesByPoint = [];
    readonly TickerWithInterval _intervalTimer;

    public EconomyRecorder(
        IGameCurrencyService gameCurrencyService, IProfileService profileService, IInventoryService inventoryService,
        ILazy<IPlayerInfoService> playerInfoService, IEngineLifecycle engineLifecycle, IFileIOService files)
    {
        (_gameCurrencyService, _profileService, _inventoryService) = (gameCurrencyService, profileService, inventoryService);
        (_playerInfoService, _engineLifecycle, _files) = (playerInfoService, engineLifecycle, files);
        gameCurrencyService.BalanceChanged += OnBalanceChanged;
        inventoryService.Changed += OnInventoryChanged;
        engineLifecycle.AppQuit += OnAppQuit;
        _intervalTimer = new(engineLifecycle, static () => SaveIntervalSec);
        _intervalTimer.IntervalTick += _ => SaveRecord();
    }

    public bool IsRecording { get; set; }

    public string GetReportString()
    {
        var report = new StringBuilder()
            .Append($"Current level: {_profileService.GlobalProgressLevelInt}\n\n")
            .Append($"Player: {_playerInfoService.Value?.GetReport()}\n\n");

        var sums = SumUp().ToArray();
        foreach (var point in sums.GroupBy(static sum => sum.Point))
        {
            report.Append(point.Key).Append('\n');
            foreach (var (_, type, delta) in point) report.Append($"\t\t{type}\t\t{delta}\n");
        }
        report.Append("\n\n");
        foreach (var type in sums.OrderByDescending(static sum => sum.Delta).GroupBy(static sum => sum.BalanceType))
        {
            report.Append(type.Key).Append('\n');
            foreach (var (point, _, delta) in type) report.Append($"\t{delta}\t\t{point}\n");
        }
        return report.Append("\n\n").Append(_report).ToString();
    }

    public void SaveRecord()
    {
        string text = GetReportString();
        _files.SaveExtraSoon($"SoftTransactionsReport_{EngineTime.Frame}.txt", () => Encoding.UTF8.GetBytes(text));
    }

    public void Dispose()
    {
        _economyChangesByPoint.Clear();
        _report.Clear();
        _gameCurrencyService.BalanceChanged -= OnBalanceChanged;
        _inventoryService.Changed -= OnInventoryChanged;
        _engineLifecycle.AppQuit -= OnAppQuit;
        _intervalTimer.Dispose();
    }

    IEnumerable<(string Point, string BalanceType, long Delta)> SumUp() =>
        from point in _economyChangesByPoint
        from type in point.Value.GroupBy(static change => change.BalanceType)
        select (point.Key, type.Key, type.Sum(static change => (long)change.Delta));

    void OnBalanceChanged(BalanceChangeInfo info) => Record(info.BalanceType, info.Delta, info.RequestPoint, info);

    void OnInventoryChanged(object? sender, InventoryDataChangeResult change) =>
        Record(change.ChangedItem?.Id ?? "", change.Delta, change.RequestPoint, change);

    void Record(string balanceType, int delta, string requestPoint, object change)
    {
        if (delta == 0) return;
        if (!_economyChangesByPoint.TryGetValue(requestPoint, out var changes)) _economyChangesByPoint[requestPoint] = changes = [];
        changes.Add(new(balanceType, delta));
        if (IsRecording) _report.Append(change).Append('\n');
    }

    void OnAppQuit()
    {
        EngineConsole.Info(_report.ToString());
        SaveRecord();
    }
}
