using System.Numerics;
using Client.Gameplay.Merge2;
using Client.Gameplay.Merge2.Merge2Field;
using Client.Gameplay.Ringroll.Configuration;
using Client.Gameplay.Ringroll.InSlotItems;
using Client.Gameplay.Ringroll.Profile;
using Client.Gameplay.RoomBuild;
using Client.Gameplay.RoomBuild.Room;
using Core.Cameras;
using Core.CoreMath;
using Core.Coroutines;
using Core.UI.Fly;
using Core.UI.Tooltips;
using Core.Utilities;
using Gameplay.Rewards;
using Gameplay.Rewards.Applying;
using Gameplay.Rewards.Kinds;
using Services.Commands;
using Services.Commands.Server;
using Services.Configuration;
using Services.Profile;

namespace Client.Gameplay.Ringroll.Chargers;

/// <summary>Marker interface. Other classes use <see cref="ChargerService"/> itself.</summary>
public interface IChargerService;

public readonly record struct ChargerProgressInfo(int CompletedCount, int TotalCount);

/// <summary>
/// All charger slots fill one meter. When it is full, items are laid on the board: those that the merge board needs most, and more of them the higher
/// the multipliers of the rolls were.
/// </summary>
/// <param name="isKeyDue">Whether a key is laid out as well.</param>
/// <param name="blockedItems">How many blocked cells of the merge board hold each item that is of use there; null while there is no such board.</param>
public sealed class ChargerService(
    IProfileService profileService, IServerService? serverService, IRewardsService rewardsService, IConfigProxy<ChargerConfig> config,
    ITooltipsService tooltipsService, ICoroutineService coroutineService, IRingrollActivity board, ICameraService cameraService,
    Func<bool> isKeyDue, Func<IReadOnlyDictionary<M2ContentEnum, int>?> blockedItems, ILogsService logsService)
    : IChargerService, IGameCommandExecutor
{
    /// <summary>Seconds before and after the rewards fly, and for each flight.</summary>
    const float Pause = 1, FlyDuration = 1;

    /// <summary>Units above the slot.</summary>
    const float SignHeight = 2;

    const string RequestPoint = nameof(RewardRequestPointEnum.ChargerFull);

    public event Action? Changed;

    /// <summary>The first charge of a meter was made at this slot. The slot gives nothing for it yet.</summary>
    public event Action<int>? Begun;

    public int MaxChargeValue => config.Config.MaxChargeValue;
    public int CurrentChargesCount => Profile.Charges.Count;

    /// <summary>An empty meter never counts as full, even if the configured maximum is 0.</summary>
    bool IsFull => CurrentChargesCount > 0 && CurrentChargesCount >= MaxChargeValue;

    RingrollProfileComponent Profile => field ??= profileService.GetProfileComponent<RingrollProfileComponent>();

    /// <summary>The same for every slot.</summary>
    public ChargerProgressInfo GetProgress(int slotIndex) => new(CurrentChargesCount, MaxChargeValue);

    /// <summary>A charge does not remember where it was made, so no slot is ever locked.</summary>
    public bool IsSlotLocked(int slotIndex) => false;

    /// <param name="value">The multiplier of the roll.</param>
    public void AddSlotIndex(int slotIndex, int value)
    {
        Profile.AddCharge(value);
        Changed?.Invoke();
        if (CurrentChargesCount == 1 && !IsFull) Begun?.Invoke(slotIndex);
    }

    /// <summary>Asks for the payout, which waits until the roll is over.</summary>
    public void CheckChargerCompleted()
    {
        if (IsFull)
            serverService?.TryRequest(new DefaultServerCommandRequest(nameof(GameCommandEnum.CompleteChargerSlot), new()));
    }

    public void ExecuteCommand(CommandExecutionParams args)
    {
        // Another command may have emptied the meter before this one had its turn.
        if (!IsFull) args.Callback.Done(CommandResult.Success);
        else Complete(args.Callback.ToDefaultCallback(CommandResult.Success, CommandResult.Fail));
    }

    /// <summary>Lays the items out and empties the meter in one step, so that one save holds both; then shows it.</summary>
    public void Complete(Callback? callback)
    {
        var rewards = GetChargerRewards().ToArray();
        rewardsService.Receive(new(rewards, RequestPoint, new(result => rewards = result.UnpackedRewards.GetUnpackedRewards())));
        Reset();

        var origin = ShowSign();
        var chain = new Chain<CallbackChainParams>(new DelaySecondsChainHandler(Pause, coroutineService, logsService));
        foreach (var reward in rewards)
            chain.SetNext(rewardsService.GetApplyOneRewardChainHandler(new(
                reward, RequestPoint, new(new DefaultFlyOriginProvider(_ => origin), FlyDuration), new(), ApplyRewards: false)));
        chain.SetNext(new DelaySecondsChainHandler(Pause, coroutineService, logsService)).Run(new(new(() => callback?.Success())));
    }

    public List<RewardEntity> GetChargerRewards()
    {
        var steps = config.Config.RewardSteps;
        var rewards = new List<RewardEntity> { new InSlotItemRewardData(GetMostNeededItem(), steps.GetStepValue(Profile.Charges.Sum())) };
        if (isKeyDue()) rewards.Add(new InSlotItemRewardData(InSlotItemTypeEnum.Key, 1));
        return rewards;
    }

    public void Reset()
    {
        Profile.ResetCharges();
        Changed?.Invoke();
    }

    InSlotItemTypeEnum GetMostNeededItem()
    {
        var mostBlocked = M2ContentEnum.None;
        int most = 0;
        foreach (var (item, count) in blockedItems() ?? new Dictionary<M2ContentEnum, int>())
            if (item != M2ContentEnum.None && count > most) (mostBlocked, most) = (item, count);
        logsService.Info($"mostPopularBlockedType: {mostBlocked}");
        return M2Utils.GetBaseContentType(mostBlocked) switch
        {
            M2ContentEnum.Candy1 => InSlotItemTypeEnum.Candy1,
            M2ContentEnum.Cookie1 => InSlotItemTypeEnum.Cookie1,
            _ => InSlotItemTypeEnum.Cherry1,
        };
    }

    /// <summary>Returns its position on the screen, which is over the token.</summary>
    Vector3 ShowSign()
    {
        var place = ScreenUtils.CenterCoords;
        try
        {
            var slot = board.FieldController.GetSlotCoords(board.GetCurrentSlotViewModel().SlotIndex);
            if (cameraService.ActiveCamera is { } camera) place = camera.CameraInst.WorldToScreen(board.Root.ToWorldPoint(slot) + Vector3.UnitY * SignHeight);
            tooltipsService.ShowTooltip(new AnimationOnlyTooltipShowParams(
                TooltipTypeEnum.charger, place, size: 3, config.Config.RewardAnimLength, hideOtherSameType: true));
        }
        // The items are laid out already: a sign that can't be shown must not keep the game waiting.
        catch (Exception error) { logsService.Exception("The charger's sign can't be shown.", error); }
        return place;
    }
}

public sealed record ChargerConfig
{
    /// <summary>How many charges fill the meter.</summary>
    public int MaxChargeValue { get; init; }

    /// <summary>Seconds.</summary>
    public float RewardAnimLength { get; init; }

    public IntStepWithOffset RewardSteps { get; init; } = new();
}

public sealed class RingrollChargerInitializer(IRegs regs, IRingrollActivity board, ILogsService logsService) : InitChainHandler(logsService)
{
    ChargerService? _service;

    protected override void OnBind()
    {
        _service = new(
            regs.Need<IProfileService>(), regs.Resolve<IServerService>(), regs.Need<IRewardsService>(),
            regs.Config<ChargerConfig>(RingrollProjectConfigKeyEnum.Economy_ChargerConfig),
            regs.Need<ITooltipsService>(), regs.Need<ICoroutineService>(), board, regs.Need<ICameraService>(),
            () => regs.Resolve<IRoomService>() is { } rooms && (rooms.IsEnoughToUnblockNextRoomBlock() || IsAtLock(rooms)),
            () => regs.Resolve<IM2Activity>()?.FieldController is { } field ? CountUsefulItems(field) : null, LogsService);
        regs.Bind(_service);
        regs.Need<IGameCommandsService>().RegisterExecutor(nameof(GameCommandEnum.CompleteChargerSlot), _service);
    }

    protected override void LocalChainStepRun(ChainParams args)
    {
        // The game may have been closed between the last charge and its payout.
        _service!.CheckChargerCompleted();
        Success(args);
    }

    /// <summary>Leaves out the chains of which no box can be opened yet. Otherwise only their items might come, and never one that opens a box.</summary>
    static Dictionary<M2ContentEnum, int> CountUsefulItems(IM2FieldController field)
    {
        var openable = field.AllMergableBlockedContentCells.Keys;
        return field.AllBlockedContentCounts.Where(item => openable.Any(near => M2Utils.ContentGroupsAreEqual(near, item.Key))).ToDictionary();
    }

    /// <summary>The player stands before a lock: building gives no more keys until it is open.</summary>
    static bool IsAtLock(IRoomService rooms)
    {
        var room = rooms.LatestRoomId;
        return rooms.GetRoomConfig(room)?.GetStepConfig(rooms.GetRoomBuildStep(room) + 1)?.StepType == RoomStepTypeEnum.UNBLOCK;
    }
}
