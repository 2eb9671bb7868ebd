using System.Globalization;
using System.Numerics;
using Core.CoreMath;
using Core.Coroutines;
using Core.UI.Fly;
using Core.UI.Localization;
using Core.UI.Popups;
using Core.Utilities;
using Gameplay.Rewards;
using Gameplay.Rewards.Applying;
using Services.Configuration;
using Services.DateTimes;
using Services.Navigation;
using Services.Profile;

namespace Features.DailyBonus;

/// <summary>
/// A calendar for players who come back: one reward on each return day, from 00:00 to 24:00 UTC. A player who misses a day begins again.
/// </summary>
public interface IDailyBonusService : IService
{
    /// <summary>The return days, rising.</summary>
    int[] AllDays { get; }

    bool HasRewardToday { get; }

    /// <summary>The calendar has been brought up to date.</summary>
    event Action? Updated;

    RewardEntity[] GetRewards(int day);

    /// <summary>Today's return day, or -1 when there is none left. <see cref="HasRewardToday"/> tells whether it can still be claimed.</summary>
    int GetReturnDayToClaimReward();

    DayViewStateEnum GetState(int targetReturnDay);

    /// <param name="sourcePointCoordsGetter">Where the rewards start to fly, in pixels of the screen.</param>
    /// <param name="callback">Success when the rewards have been shown; an error at once when there is nothing to claim.</param>
    void ClaimReward(int returnDay, Func<Vector3> sourcePointCoordsGetter, Callback callback);

    /// <summary>Opens the calendar when a reward waits.</summary>
    void CheckDailyBonus();

    string GetDayTitle(int day);
    int GetDayIndex(int day);
}

public sealed class DailyBonusService(
    IRegs regs, IConfigProxy<DailyBonusConfig> config, IConfigProxy<DailyBonusRewardsConfig> rewardsConfig, ServiceInitParams serviceInitParams,
    ILogsService logsService)
    : Service(serviceInitParams, logsService), IDailyBonusService
{
    const string OriginKey = DailyBonusConsts.DAILY_BONUS_ORIGIN_TS_KEY, LastDayKey = DailyBonusConsts.DAILY_BONUS_LAST_COLLECTED_DAY;
    const int None = -1;
    const float RewardFlight = 1, CloseDelay = 1.5f;

    readonly IDateTimeService _time = regs.Need<IDateTimeService>();
    readonly IProfileService _profile = regs.Need<IProfileService>();
    readonly IEventBus _eventBus = regs.Need<IEventBus>();

    /// <summary>When the current day can be claimed, in seconds since the calendar began.</summary>
    IntRange? _currentDayRange;

    int _currentDayToGetReward = None;

    public event Action? Updated;

    public int[] AllDays => config.Config.ReturnDays;
    public bool HasRewardToday => GetReturnDayToClaimReward() is >= 1 and var day && day != LastDayRewardBeenCollected;

    ILocalizationService Localization => field ??= regs.Need<ILocalizationService>();
    IPopupsService Popups => field ??= regs.Need<IPopupsService>();
    IGameNavigationService Navigation => field ??= regs.Need<IGameNavigationService>();
    IRewardsService Rewards => field ??= regs.Need<IRewardsService>();
    ICoroutineService Coroutines => field ??= regs.Need<ICoroutineService>();

    RegistryProfileComponent Registry => _profile.GetProfileComponent<RegistryProfileComponent>();
    int LastDayRewardBeenCollected => Registry.GetInt(LastDayKey, 0);
    int TotalRangeStartTimestamp => Registry.GetInt(OriginKey, 0);

    /// <summary>Seconds since the calendar began. Only such differences are compared: in 2038 the timestamps themselves outgrow an int.</summary>
    int Elapsed => unchecked((int)_time.NowTimestamp - TotalRangeStartTimestamp);

    public RewardEntity[] GetRewards(int day) => [.. rewardsConfig.Config.Rewards.GetRewards(day, _profile.GlobalProgressLevelInt)];
    public int GetReturnDayToClaimReward() => _currentDayRange?.IsInside(Elapsed) == true ? _currentDayToGetReward : None;
    public int GetDayIndex(int day) => Array.IndexOf(AllDays, day);

    public DayViewStateEnum GetState(int targetReturnDay) =>
        LastDayRewardBeenCollected >= targetReturnDay ? DayViewStateEnum.Claimed
        : targetReturnDay == GetReturnDayToClaimReward() ? DayViewStateEnum.Opened
        : DayViewStateEnum.Closed;

    public string GetDayTitle(int day)
    {
        if (GetDayIndex(day) < 0) return "";
        int left = GetStart(day) - Elapsed;
        return left is < 0 and > -TimeUtils.SECONDS_IN_DAY ? Localization.Get(DailyBonusLocalizationConsts.DAILYBONUS_DAY_TITLE_TODAY)
            : left < TimeUtils.SECONDS_IN_DAY ? Localization.Get(DailyBonusLocalizationConsts.DAILYBONUS_DAY_TITLE_TOMORROW)
            : _time.GetDateByTimestamp(_time.NowTimestamp + left).ToString("dd.MM", CultureInfo.InvariantCulture);
    }

    public void CheckDailyBonus()
    {
        Actualize();
        int day = GetReturnDayToClaimReward();
        if (day < 1) LogsService.Info("No daily bonus to show");
        else if (day == LastDayRewardBeenCollected) LogsService.Info("Daily bonus already collected");
        else
        {
            LogsService.Info($"dayToGetReward: {day}");
            // Not before the first roll: a new player would not know what it is for.
            Popups.ScheduleOpenCommand(new DailyBonusPopupId(), new DailyBonusPopupArgs(), new(CanComeNow: () =>
                Registry.GetInt(nameof(RegistryKeyEnum.RRRollsDoneInt), 0) > 0 && Navigation.IsOnBoard && IsStillToTake()));
        }
    }

    public void ClaimReward(int returnDay, Func<Vector3> sourcePointCoordsGetter, Callback callback)
    {
        if (!HasRewardToday || returnDay != GetReturnDayToClaimReward())
        {
            callback.Error(new CommonFailArgs(FailReasonEnum.NotAvailable, $"There is nothing to claim for day {returnDay}."));
            return;
        }
        LogsService.Info($"dayIndex: {returnDay}");
        var rewards = GetRewards(returnDay);
        var chain = new ChainWrapper<ApplyRewardsParams>();
        // The day is marked and the rewards are given before this method returns, so that one save holds both.
        chain.AppendLast(new ActionChainHandler(() => OnRewardClaimed(returnDay), LogsService));
        chain.AppendLast(Rewards.GetApplyRewardParallelChainHandler(
            rewards, RewardFlight, nameof(RewardRequestPointEnum.DailyBonus), new DefaultFlyOriginProvider(_ => sourcePointCoordsGetter())));
        chain.AppendLast(new DelaySecondsChainHandler(CloseDelay, Coroutines, LogsService));
        chain.AppendLast(new ActionChainHandler(callback.Success, LogsService));
        chain.Run(new());
    }

    protected override Task InitAsyncInternal()
    {
        CheckDailyBonus();
        Ready();
        return Task.CompletedTask;
    }

    void OnRewardClaimed(int returnDay)
    {
        LogsService.Info($"dailyBonusDay: {returnDay}");
        Registry.SetInt(LastDayKey, returnDay);
        int next = Array.Find(AllDays, day => day > returnDay);
        if (next > 0)
            _eventBus.Fire(new DailyBonusGameEvents.DailyBonusClaimedEvent(returnDay, next, GetRewards(next), Math.Abs(_currentDayRange!.Max - Elapsed)));
        Actualize();
    }

    /// <summary>While the calendar waited to open, its day may have ended.</summary>
    bool IsStillToTake()
    {
        if (!HasRewardToday) Actualize();
        return HasRewardToday;
    }

    static int GetStart(int day) => day * TimeUtils.SECONDS_IN_DAY;

    void Actualize()
    {
        // Without a calendar nothing is offered, and nothing is written down.
        if (AllDays.Length == 0) return;
        if (LastDayRewardBeenCollected >= AllDays[^1])
        {
            LogsService.Info("All rewards are already collected");
            Restart(getFirstDayImmediately: false);
            return;
        }
        int elapsed = Elapsed;
        bool isBehind = elapsed > config.Config.FullDurationInSec, isTooFarForward = elapsed < 0;
        if (isBehind || isTooFarForward)
        {
            LogsService.Info($"Restarting daily bonus because of out of range isIntervalBehind: {isBehind}, isIntervalTooFarForward: {isTooFarForward}");
            Restart(getFirstDayImmediately: true);
            return;
        }
        LogsService.Verbose($"currentDailyBonusOriginTS: {TotalRangeStartTimestamp}, nowTimestamp: {_time.NowTimestamp}, "
            + $"allDailyBonusTimesteps: {string.Join("  |  ", AllDays.Select(day => $"{day}: {TotalRangeStartTimestamp + GetStart(day)}"))}");
        if (elapsed < GetStart(AllDays[0])) SetCurrentDay(null, None);
        else SelectDay(elapsed);
        Updated?.Invoke();
    }

    /// <summary>A day that was claimed stays the current one until the next comes.</summary>
    void SelectDay(int elapsed)
    {
        foreach (int day in AllDays.Where(day => day > LastDayRewardBeenCollected))
        {
            int start = GetStart(day), end = start + TimeUtils.SECONDS_IN_DAY;
            if (elapsed < start) return;
            if (elapsed > end)
            {
                LogsService.Info($"Restarting daily bonus because of day {day} is already passed");
                Restart(getFirstDayImmediately: true);
                return;
            }
            if (elapsed == start || elapsed == end) continue;
            LogsService.Info($"Day selected: {day} is current day to get reward");
            SetCurrentDay(new(start, end), day);
            return;
        }
    }

    void Restart(bool getFirstDayImmediately)
    {
        LogsService.Info($"[getFirstDayImmediately = {getFirstDayImmediately}]");
        SetCurrentDay(null, None);
        Registry.SetInt(OriginKey, (int)_time.NowDayStartTimestamp - (getFirstDayImmediately ? TimeUtils.SECONDS_IN_DAY : 0));
        Registry.SetInt(LastDayKey, 0);
        _eventBus.Fire(new DailyBonusGameEvents.DailyBonusRestertedEvent(AllDays[0]));
        Actualize();
    }

    void SetCurrentDay(IntRange? range, int day) => (_currentDayRange, _currentDayToGetReward) = (range, day);
}

public enum DayViewStateEnum
{
    Closed = 0,

    /// <summary>It can be claimed.</summary>
    Opened = 1,

    Claimed = 2,
}
