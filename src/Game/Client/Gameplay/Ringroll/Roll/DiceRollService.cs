using Client.Gameplay.Ringroll.Actor;
using Client.Gameplay.Ringroll.Roll.DiceCalculations;
using Client.Gameplay.Ringroll.Roll.Purchases;
using Client.Gameplay.Ringroll.RollMultiplier;
using Gameplay.Currencies;
using Gameplay.Currencies.Purchases;
using Services.Commands;
using Services.Commands.Server;
using Services.Configuration;
using Services.Profile;

namespace Client.Gameplay.Ringroll.Roll;

public interface IDiceRollService
{
    /// <summary>True during a roll and while an automatic one is about to follow.</summary>
    bool IsRolling { get; set; }

    bool IsAutorollLocked { get; }

    /// <summary>Whether the dice balance covers one roll at the current base multiplier.</summary>
    bool IsRollLockAvailable { get; }

    event Action? RollLockStateChanged;
    event Action? RollingStateChanged;
    event Action? ActorArrivedAtDestination;

    /// <summary>Raised once the dice are known and before anything moves.</summary>
    event Action<DiceRollInfo>? DiceRdollStarted;

    void SetRollLocked(bool isLocked, Callback? callback);

    /// <summary>Buys and runs one roll; succeeds when the roll has ended.</summary>
    void PurchaseRollDice(string requestPoint, Callback callback);

    /// <summary>Gives back the dice of a roll if the game was closed before its slot had paid.</summary>
    void GiveBackBrokenOffRoll();

    /// <summary>Queues a roll. One asked for while another is queued or running is dropped, and its callback with it.</summary>
    void RequestRollDice(string point, SingleCallback<CommandResult> callback);

    /// <summary>Asks for the next roll while the lock is on, else ends the rolling state.</summary>
    void TryAutoroll(CallbackAction callback);
}

/// <summary>
/// The heart of the board: buys a roll, decides it, saves where the token will be, and only then shows it. Whatever fails on the way, the roll ends and
/// the player can go on.
/// </summary>
public sealed class DiceRollService(
    IRollInfoProvider rollInfoProvider,
    RollBoosters boosters,
    RollPresenter presenter,
    IConfigProxy<DiceRollConfig> config,
    IRollMultiplierService multiplierService,
    IGameCurrencyService currencyService,
    IProfileService profileService,
    IServerService serverService,
    IEventBus eventBus,
    ILogsService logsService) : IDiceRollService
{
    /// <summary>Counts the dice paid for a roll whose slot has not paid yet.</summary>
    const string DiceOnTheWay = "RRDiceOnTheWayInt";

    /// <summary>The roll whose slot has paid, until its end has been told.</summary>
    DiceRollInfo? _landed;

    bool _isRolling;

    public event Action? DiceRollEnded;
    public event Action? RollLockStateChanged;
    public event Action? RollingStateChanged;
    public event Action? ActorArrivedAtDestination;
    public event Action<DiceRollInfo>? DiceRdollStarted;

    public bool IsAutorollLocked { get; private set; }

    public bool IsRolling
    {
        get => _isRolling;
        set
        {
            bool comesToRest = _isRolling && !value;
            _isRolling = value;
            RollingStateChanged?.Invoke();
            if (!value) multiplierService.CheckThresholds();
            if (comesToRest) Try(() => presenter.ShowWholeBoard());
        }
    }

    RegistryProfileComponent Registry => profileService.GetProfileComponent<RegistryProfileComponent>();

    public bool IsRollLockAvailable =>
        currencyService.TryGetPrice(Describe(""), out var price) && price.AggregatedPrices.TryGetValue(GameCurrencyConsts.DICE, out int dice)
        && currencyService.GetBalanceValue(GameCurrencyConsts.DICE) >= dice;

    public void SetRollLocked(bool isLocked, Callback? callback)
    {
        IsAutorollLocked = isLocked;
        callback?.Success();
        RollLockStateChanged?.Invoke();
    }

    // ---- asking for a roll -----------------------------------------------------------------

    public void RequestRollDice(string point, SingleCallback<CommandResult> callback) => serverService.TryRequest(new DefaultServerCommandRequest(
        nameof(GameCommandEnum.PurchaseRollDice), new(AddRule: CommandAddRuleEnum.SkipIfExists), callback,
        new Dictionary<string, object?> { [nameof(CommandParamEnum.PointString)] = point }));

    public void TryAutoroll(CallbackAction? callback)
    {
        if (IsAutorollLocked)
            RequestRollDice(nameof(DiceRollPointEnum.DiceAutoroll), new(result =>
            {
                if (result == CommandResult.Fail) StopRolling();
            }));
        else IsRolling = false;
        callback?.Done();
    }

    void StopRolling()
    {
        SetRollLocked(false, null);
        IsRolling = false;
    }

    // ---- one roll --------------------------------------------------------------------------

    public void GiveBackBrokenOffRoll()
    {
        int dice = Registry.GetInt(DiceOnTheWay, 0);
        if (dice <= 0) return;
        Registry.SetInt(DiceOnTheWay, 0);
        currencyService.ChangeBalance(new(
            GameCurrencyConsts.DICE, dice, BalanceChangeTypeEnum.Deposit, nameof(GiveBackBrokenOffRoll), RingrollProductConsts.PRODUCT_ID_ROLLDICE));
    }

    public void PurchaseRollDice(string requestPoint, Callback callback)
    {
        logsService.Verbose($"[requestPoint = {requestPoint}]");
        var description = Describe(requestPoint);
        currencyService.TryGetPrice(description, out var price);
        long funds = Funds();
        currencyService.Purchase(new(
            description.GetProductId(), new ByDescriptionPrice(description, currencyService),
            // With the debug flag that makes everything free, there is nothing to give back.
            new(() => DoRollDice(Funds() < funds ? price : null, requestPoint, callback), fail => Refuse(fail, callback)), requestPoint, description.Info));

        long Funds() => price?.AggregatedPrices.Keys.Sum(currency => (long)currencyService.GetBalanceValue(currency)) ?? 0;
    }

    RollDicePurchaseRequestDescription Describe(string requestPoint) => new(requestPoint, multiplierService.GetCurrentMultiplierInfo().BaseMultiplier);

    void Refuse(FailArgs fail, Callback callback)
    {
        try { callback.Error(fail); }
        finally { StopRolling(); }
    }

    /// <param name="paid">Null when the roll was free.</param>
    void DoRollDice(Price? paid, string requestPoint, Callback callback)
    {
        var actor = profileService.GetProfileComponent<RingrollActorProfileComponent>();
        DiceRollInfo roll;
        try { roll = rollInfoProvider.GenerateRollInfo(actor.SlotIndex, config.Config.DiceCount, config.Config.DefaultResultSelectionType); }
        catch (Exception error)
        {
            logsService.Exception("The dice can't be rolled; the player gets them back.", error);
            GiveBack(paid, requestPoint);
            Refuse(new CommonFailArgs(FailReasonEnum.Unknown, error.Message), callback);
            return;
        }

        Registry.ChangeInt(nameof(RegistryKeyEnum.RRRollsDoneInt), 1);
        Registry.SetInt(DiceOnTheWay, paid?.AggregatedPrices.GetValueOrDefault(GameCurrencyConsts.DICE) ?? 0);
        actor.SlotIndex = roll.LastIndex;
        profileService.Save(nameof(SaveProfileLocationEnum.DiceRoll), requestPoint);
        Try(() => IsRolling = true);
        Try(() => DiceRdollStarted?.Invoke(roll));
        Try(() => eventBus.Fire(new DiceRollGameEvents.DiceRollStartEvent(roll)));
        try { presenter.Show(roll, boosters.TakeInto(roll), () => ActorArrivedAtDestination?.Invoke(), () => Settle(roll), () => End(roll, callback)); }
        catch (Exception error)
        {
            logsService.Exception("A roll can't be shown.", error);
            End(roll, callback);
        }
    }

    void GiveBack(Price? paid, string requestPoint)
    {
        if (paid is null) return;
        foreach (var (currency, amount) in paid.AggregatedPrices)
            currencyService.ChangeBalance(new(currency, amount, BalanceChangeTypeEnum.Deposit, requestPoint, RingrollProductConsts.PRODUCT_ID_ROLLDICE));
    }

    /// <summary>The dice are spent for good in the same save that holds what the slot gives.</summary>
    void Settle(DiceRollInfo roll)
    {
        Try(roll.Settle);
        _landed = roll;
        if (Registry.GetInt(DiceOnTheWay, 0) == 0) return;
        Registry.SetInt(DiceOnTheWay, 0);
        profileService.Save(nameof(SaveProfileLocationEnum.DiceRoll), nameof(Settle));
    }

    void End(DiceRollInfo roll, Callback callback)
    {
        Try(() => Settle(roll));
        Try(() => presenter.SettleToken(roll.LastIndex));
        Try(() => DiceRollEnded?.Invoke());
        Try(roll.End);
        // Saves what the end of the roll has changed.
        Try(() => profileService.Save(nameof(SaveProfileLocationEnum.DiceRoll), roll.RequestPoint));
        TellEnd();
        // Queued after whatever the roll has led to: a visit to the jail, a full charger.
        Try(() => serverService.TryRequest(new DefaultServerCommandRequest(nameof(GameCommandEnum.TryAutoroll), new(CommandOrderGroupEnum.One))));
        callback.Success();
    }

    /// <summary>Also called when the game is closed while the coins still fly: the landing counts for the tasks.</summary>
    public void TellEnd()
    {
        if (_landed is not { } roll) return;
        _landed = null;
        Try(() => eventBus.Fire(new DiceRollGameEvents.DiceRollEndEvent(roll)));
    }

    /// <summary>A listener that fails must not stop the roll.</summary>
    void Try(Action action)
    {
        try { action(); }
        catch (Exception error) { logsService.Exception("Something failed during a roll.", error); }
    }
}

/// <summary>Who asked for a roll.</summary>
public enum DiceRollPointEnum
{
    DiceAutoroll = 0,
    DiceRollManually = 1,
}
