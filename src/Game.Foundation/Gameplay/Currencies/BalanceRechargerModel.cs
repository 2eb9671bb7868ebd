using Services.Configuration;
using Services.DateTimes;
using Services.Storage.LocalDatabase;

namespace Gameplay.Currencies;

public enum RechargerStateEnum { Uninited = 0, Loop = 2, MaxedOutLoop = 6 }

/// <summary>
/// Refills one currency up to its cap, one cycle after the other. Frames only measure the current cycle. What is due is calculated from a
/// timestamp on this device, so that cycles also pass while the game is closed or the machine sleeps. At the cap no time passes, and a new cycle
/// begins when the player spends something.
/// </summary>
public sealed class BalanceRechargerModel
{
    const string RequestPoint = "RechargeBalanceModel";
    const int DefaultCycleSec = 120;

    readonly IConfigProxy<SoftBalanceRechargeConfig> _config;
    readonly IGameCurrencyService _gameCurrencyService;
    readonly string _balanceType;
    readonly IDateTimeService _dateTimeService;
    readonly ILocalDatabaseService _localDatabaseService;
    readonly RechargeContext _context;
    readonly ILogsService _logsService;
    readonly EngineEvent<float> _elapsedChanged = new();
    readonly EngineEvent<bool> _maxedOut = new();
    CyclesTicker? _cycles;
    RechargerStateEnum _state;

    public BalanceRechargerModel(
        IConfigProxy<SoftBalanceRechargeConfig> config, IGameCurrencyService gameCurrencyService, string balanceType, RechargeContext context,
        IDateTimeService dateTimeService, IEngineLifecycle engineLifecycle, ILocalDatabaseService localDatabaseService, ILogsService logsService)
    {
        (_config, _gameCurrencyService, _balanceType, _context) = (config, gameCurrencyService, balanceType, context);
        (_dateTimeService, _localDatabaseService, _logsService) = (dateTimeService, localDatabaseService, logsService);
        bool isEnding = false;
        engineLifecycle.AppQuit += () =>
        {
            isEnding = true;
            // After the clock was set back, the cycle began in the future, and the time until the next start would not count.
            if (_cycles is { } cycles)
                StoreCycleStart(Math.Min(_localDatabaseService.GetLong(DatabaseKey, 0), _dateTimeService.NowTimestamp - (long)cycles.PassedSec));
        };
        gameCurrencyService.StateChanged += state =>
        {
            // Whoever closes the game while it starts gets the refill at the next start: now it could not be saved any more.
            if (state == ServiceStateEnum.READY && !isEnding) Actualize();
        };
        engineLifecycle.AppFocusChanged += isFocused =>
        {
            if (isFocused && _state != RechargerStateEnum.Uninited) Actualize();
        };
        engineLifecycle.FrameTick += OnFrameTick;
    }

    /// <summary>With <see cref="ElapsedInSec"/>, every frame while the currency refills.</summary>
    public event Action<float> ElapsedChanged { add => _elapsedChanged.AddListener(value); remove => _elapsedChanged.RemoveListener(value); }

    /// <summary>Whether the cap is reached: every frame while the currency refills, and once when it stops.</summary>
    public event Action<bool> MaxedOut { add => _maxedOut.AddListener(value); remove => _maxedOut.RemoveListener(value); }

    /// <summary>Seconds until the cycle ends.</summary>
    public float ElapsedInSec => _cycles?.ElapsedInSec ?? 0;

    public int MaxValue => _context.MaxRechargeValueProvider.GetMaxRechargableCount(_balanceType);
    public bool IsMaxedOut => Missing <= 0;

    int OneCycleDurationSec =>
        (_context.RechangeIntervalGetterSec?.Invoke() ?? RechargeConfig?.OneCycleDurationSec) is > 0 and var seconds ? seconds : DefaultCycleSec;

    int RechargeBalanceValueInOneCycle => RechargeConfig?.RechargeCountByCycle ?? 1;
    RechargeEntityConfig? RechargeConfig => _config.Config?.RechargeConfigs.GetValueOrDefault(_balanceType);
    int Missing => MaxValue - _gameCurrencyService.GetBalanceValue(_balanceType);
    string DatabaseKey => $"RechargeTimestamp_{_balanceType}";

    public RechargeInfo GetRechargeInfo() =>
        new(Missing, IsMaxedOut, int.CreateSaturating(Math.Ceiling((double)Missing * OneCycleDurationSec / 60)));

    void OnFrameTick(float deltaTimeSec)
    {
        switch (_state)
        {
            case RechargerStateEnum.Loop when IsMaxedOut:
                SetState(RechargerStateEnum.MaxedOutLoop);
                break;
            case RechargerStateEnum.Loop:
                CountCycles(deltaTimeSec);
                break;
            case RechargerStateEnum.MaxedOutLoop when !IsMaxedOut:
                Actualize();
                break;
        }
    }

    void CountCycles(float deltaTimeSec)
    {
        _cycles!.Tick(deltaTimeSec);
        if (_cycles.CyclesCount() > 0) Actualize();
        _maxedOut.Invoke(IsMaxedOut);
        _elapsedChanged.Invoke(ElapsedInSec);
    }

    /// <summary>Gives the player what the finished cycles have brought, and continues the current one.</summary>
    void Actualize()
    {
        long now = _dateTimeService.NowTimestamp;
        long cycleStart = _localDatabaseService.GetLong(DatabaseKey, 0);
        int cycle = OneCycleDurationSec;
        // Frames stop while the machine sleeps, and the clock can be set back: the longer of the two times is right.
        long passed = Math.Max(cycleStart > 0 ? now - cycleStart : 0, (long)(_cycles?.PassedSec ?? 0));
        // Time at the cap does not count.
        bool isCounted = !IsMaxedOut && _state != RechargerStateEnum.MaxedOutLoop;
        if (!isCounted) passed = 0;
        int inCycle = (int)(passed % cycle);

        // Stored before the deposit, so that no cycle is paid twice, whatever fails.
        StoreCycleStart(now - inCycle);
        _cycles = new(cycle, inCycle);
        if (isCounted) Recharge(passed / cycle);
        SetState(IsMaxedOut ? RechargerStateEnum.MaxedOutLoop : RechargerStateEnum.Loop);
        _elapsedChanged.Invoke(ElapsedInSec);
    }

    void Recharge(long cycles)
    {
        int amount = (int)Math.Clamp(cycles * RechargeBalanceValueInOneCycle, 0, Math.Max(0, Missing));
        _gameCurrencyService.ChangeBalance(new(_balanceType, amount, BalanceChangeTypeEnum.Deposit, RequestPoint));
    }

    void StoreCycleStart(long timestamp)
    {
        _localDatabaseService.SetLong(DatabaseKey, timestamp);
        _localDatabaseService.Save();
    }

    void SetState(RechargerStateEnum state)
    {
        _state = state;
        _logsService.Verbose($"state = {state}");
        if (state == RechargerStateEnum.MaxedOutLoop) _maxedOut.Invoke(true);
    }
}

/// <summary>How far a currency that refills by itself is from its cap.</summary>
public readonly record struct RechargeInfo(int ElapsedBalanceToRecharge, bool IsMaxedOut, int ElapsedToFullyRechargeMinutes);
