using Client.Gameplay;
using Client.Gameplay.LuckyBox;
using Client.Gameplay.Merge2;
using Client.Gameplay.Ringroll;
using Client.Gameplay.Ringroll.Roll;
using Client.Gameplay.RoomBuild;
using Client.Gameplay.RoomBuild.Room;
using Client.Gameplay.Tower;
using Core.UI.Popups;
using Features.Cutscenes;
using Features.Feedback;
using Features.PlayerLevels;
using Services.Commands;
using Services.Commands.Server;

namespace Tools.TestingAutomation;

public interface ITestAutomaton
{
    bool IsOn { get; }
    string Name { get; }
    void Stop();
    void Start();
}

public enum AutomatonStateEnum
{
    None = 0,
    GoToRingroll = 1,
    WaitingSwitchToRingroll = 2,
    InRingroll = 3,
    GoToRoomBuilder = 4,
    WaitingSwitchToRoomBuilder = 5,
    InRoomBuilder = 6,
    GoToMerge2 = 7,
    InMerge2 = 8,
    InTower = 9,
    InLuckyBox = 10,
}

/// <summary>
/// Plays all modes with the same requests as their buttons, one step at a time: rolls until the next build step can be paid, builds, merges,
/// and takes each challenge as it comes. It learns from the game in which mode it is, so it can also go on where a player has left off.
/// </summary>
public sealed class DefaultTestAutomaton(
    IEngineLifecycle engineLifecycle, TestingAutomatonConfig config, ILogsService logsService, IPopupsService popupsService,
    IPlayerLevelService playerLevelService) : ITestAutomaton
{
    /// <summary>Seconds between two taps in a challenge, and by how much they differ.</summary>
    const float TapInterval = 1, TapSpread = 0.14f;

    /// <summary>Skips duplicates: a request that is left in the queue would later take the automaton back to where it has been.</summary>
    static readonly CommandRunParams Once = new(AddRule: CommandAddRuleEnum.SkipIfExists);

    AutomatonStateEnum _currentState;
    TickerWithInterval? _ticker;
    GameplayStateMachine? _watched;
    bool _isLastRoomDone;
    float _challengeTime;
    int _challengeStep;

    public bool IsOn { get; private set; } = config.IsOnByDefault;
    public string Name => config.Name;

    static IServerService Server => GlobalRegs.Regs.Need<IServerService>();

    public void Start()
    {
        _ticker?.Dispose();
        _ticker = new(engineLifecycle, () => config.ActionInterval);
        _ticker.IntervalTick += OnIntervalTick;
        IsOn = true;
    }

    public void Stop()
    {
        _ticker?.Dispose();
        _ticker = null;
        IsOn = false;
    }

    void OnIntervalTick(float deltaTime)
    {
        if (GlobalRegs.Regs.Need<IGameplayActivity>() is not { IsInited: true, RoomBuildActivity: { } rooms } hub) return;
        Watch(hub.GameplayStateMachine!);
        var visible = popupsService.VisiblePopupOrNull;
        if (visible is null && playerLevelService.HasRewardToGet)
        {
            popupsService.GetOrPrepare(new PlayerLevelPopupId(), new(static levels =>
            {
                // While the popup is appearing it doesn't count as visible yet. Showing it again would start it anew.
                if (levels.PopupState is PopupStateEnum.None or PopupStateEnum.HideAnimationCompleted) levels.ViewModel!.Show(null);
            }));
            return;
        }
        if (visible is { ViewModel: { } popup } && Answer(visible.PopupType, popup)) return;
        switch (_currentState)
        {
            case AutomatonStateEnum.GoToRingroll: Go(GameplayStateCommandEnum.SwitchToRingroll, AutomatonStateEnum.WaitingSwitchToRingroll); break;
            case AutomatonStateEnum.InRingroll: PlayBoard(hub.RingrollActivityInst!, hub.Merge2ScopeInst, rooms.RoomService); break;
            case AutomatonStateEnum.GoToRoomBuilder: Go(GameplayStateCommandEnum.SwitchToBuild, AutomatonStateEnum.WaitingSwitchToRoomBuilder); break;
            case AutomatonStateEnum.InRoomBuilder: Build(rooms); break;
            // Stays in this state, and repeats the request until the merge board has been entered.
            case AutomatonStateEnum.GoToMerge2: Go(GameplayStateCommandEnum.SwitchToMerge2, AutomatonStateEnum.GoToMerge2); break;
            case AutomatonStateEnum.InMerge2: Merge(hub.Merge2ScopeInst!); break;
            case AutomatonStateEnum.InTower: PlayTower(hub.TowerActivityInst!.GameplayController!, deltaTime); break;
            case AutomatonStateEnum.InLuckyBox: OpenBoxes(hub.LuckyBoxActivityInst!.GameplayController!, deltaTime); break;
        }
    }

    // ---- where it is -----------------------------------------------------------------------

    void Watch(GameplayStateMachine machine)
    {
        if (_watched == machine) return;
        _watched = machine;
        machine.StateChanged += change => Follow(change.NewStateType);
        Follow(machine.CurrentState);
    }

    void Follow(GameplayStateEnum mode)
    {
        AutomatonStateEnum? state = mode switch
        {
            GameplayStateEnum.Ringroll => AutomatonStateEnum.InRingroll,
            GameplayStateEnum.RoomBuild => AutomatonStateEnum.InRoomBuilder,
            GameplayStateEnum.Merge2 => AutomatonStateEnum.InMerge2,
            GameplayStateEnum.Tower => AutomatonStateEnum.InTower,
            GameplayStateEnum.LuckyBox => AutomatonStateEnum.InLuckyBox,
            _ => null,
        };
        if (state is not { } known) return;
        // The next challenge begins with the first box.
        (_challengeTime, _challengeStep) = (0, 0);
        SetState(known);
    }

    void SetState(AutomatonStateEnum newState)
    {
        if (_currentState == newState) return;
        _currentState = newState;
        logsService.Info($"[newState = {newState}]");
    }

    void Go(GameplayStateCommandEnum command, AutomatonStateEnum next)
    {
        Server.SwitchMode(command, Once);
        SetState(next);
    }

    static void Request(GameCommandEnum command) => Server.TryRequest(new DefaultServerCommandRequest(command.ToString(), Once, new()));

    // ---- popups ----------------------------------------------------------------------------

    /// <returns>Whether this was all for the current step.</returns>
    bool Answer(string type, PopupViewModel popup)
    {
        switch (type.ToLowerInvariant())
        {
            case "": return true;
            case "cutscene":
                (popup as CutscenePopupViewModel)?.Skip();
                return true;
            case "playerlevel" when playerLevelService.HasRewardToGet:
                (popup as PlayerLevelPopupViewModel)?.GetRewards();
                return true;
            case "feedback":
                (popup as FeedbackPopupViewModel)?.Rate(4);
                popup.Hide();
                return true;
            case var known:
                popup.Hide();
                return known is "gettingrewards" or "shop" or "tutorial" or "playerlevel";
        }
    }

    // ---- board -----------------------------------------------------------------------------

    void PlayBoard(IRingrollActivity board, IM2Activity? mergeBoard, IRoomService rooms)
    {
        if (mergeBoard?.HasAnythingToDo == true)
        {
            SetState(AutomatonStateEnum.GoToMerge2);
            return;
        }
        Enum.TryParse(config.DiceMultiplierMode, out DiceMultiplierModeEnum mode);
        if (mode == DiceMultiplierModeEnum.MultMax) board.MultiplierService.SetMaxMultiplier();
        else if (mode != DiceMultiplierModeEnum.None) board.MultiplierService.TrySetMultiplierIndex(mode - DiceMultiplierModeEnum.MultIndex0);

        bool canBuild = rooms.CurrentRoomState switch
        {
            RoomStateEnum.GetRewards => true,
            RoomStateEnum.Done => !_isLastRoomDone,
            _ => rooms.IsEnoughToPurchaseNextBuildStep,
        };
        if (canBuild) SetState(AutomatonStateEnum.GoToRoomBuilder);
        else board.RequestRollDice(nameof(DiceRollPointEnum.DiceRollManually), new());
    }

    // ---- rooms -----------------------------------------------------------------------------

    void Build(IRoomBuildActivity activity)
    {
        var rooms = activity.RoomService;
        if (rooms.CurrentRoomState == RoomStateEnum.GetRewards) Request(GameCommandEnum.CompleteRoom);
        else if (rooms.CurrentRoomState == RoomStateEnum.Done)
        {
            _isLastRoomDone = rooms.IsIdle && !rooms.TryChangeRoomIndex(+1, null);
            if (_isLastRoomDone) SetState(AutomatonStateEnum.GoToRingroll);
        }
        else if (!rooms.IsEnoughToPurchaseNextBuildStep) SetState(AutomatonStateEnum.GoToRingroll);
        else if (activity.IsActive) rooms.RequestPurchaseNextBuildStep(new());
    }

    // ---- merge board -----------------------------------------------------------------------

    void Merge(IM2Activity board)
    {
        if (board.HasAnyContentItemDiscoverRewardToClaim) board.ClaimRandomContentItemDiscoverReward();
        else if (!board.HasAnythingToDo) SetState(AutomatonStateEnum.GoToRingroll);
        else if (board.IsCurrentLevelCompleted) board.ScheduleSwitchToNextLevel();
        else if (board.Merge2MissionsController.HasAnyMissionReady) board.ActivityScreenController!.Merge2MissionPanelViewModel.TryGetMissionRewards();
        else if (board.TryMergeRandomContent()) { }
        else if (board.OrdersController.HasAnyOrderReady) board.TryCompleteOrder(board.OrdersController.ReadyOrderIndex);
        else Drop(board);
    }

    /// <summary>Sells items when the field is full, and drops a new one, if possible one that can be merged there.</summary>
    static void Drop(IM2Activity board)
    {
        var field = board.FieldController!;
        if (!field.HasEmptyCells)
            foreach (var cell in field.AllUnblockedCellsWithContent) board.SellCellContent(cell);
        if (!board.DropsController.HasAnyDropReady) return;
        M2ContentEnum[] items = [.. board.DropsController.AvailableDropTypes.Keys];
        var mergeable = field.AllMergeableContentOnField;
        var item = Array.Find(items, mergeable.ContainsKey);
        board.TryDropItemToField((item == M2ContentEnum.None ? items[RandomSource.Int(0, items.Length)] : item).ToString());
    }

    // ---- challenges ------------------------------------------------------------------------

    void PlayTower(ITowerGameplayController tower, float deltaTime)
    {
        if (tower.State == TowerStateEnum.LevelUp) _challengeTime = 0;
        else if (tower.State == TowerStateEnum.Playing && IsTimeToTap(deltaTime)) tower.Click();
    }

    void OpenBoxes(ILuckyBoxGameplayController boxes, float deltaTime)
    {
        if (boxes.State == LuckyBoxStateEnum.Playing && IsTimeToTap(deltaTime)) boxes.HandleClick(_challengeStep++);
    }

    bool IsTimeToTap(float deltaTime)
    {
        _challengeTime += deltaTime;
        if (_challengeTime <= TapInterval) return false;
        _challengeTime = RandomSource.Float(-TapSpread, TapSpread);
        return true;
    }
}
