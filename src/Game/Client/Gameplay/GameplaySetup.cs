using Client.Audio;
using Client.Cameras;
using Client.Gameplay.LuckyBox;
using Client.Gameplay.Merge2;
using Client.Gameplay.Ringroll;
using Client.Gameplay.Ringroll.ChanceCards.Popup;
using Client.Gameplay.Ringroll.Configuration;
using Client.Gameplay.Ringroll.Field;
using Client.Gameplay.Ringroll.FieldCover;
using Client.Gameplay.Ringroll.Rent;
using Client.Gameplay.RoomBuild;
using Client.Gameplay.RoomBuild.Room;
using Client.Gameplay.RoomBuild.Room.Studio;
using Client.Gameplay.ScrewSort;
using Client.Gameplay.States;
using Client.Gameplay.Tower;
using Core.Coroutines;
using Core.Patterns.StateMachines;
using Core.UI.Popups;
using Features.DailyBonus;
using Features.Feedback;
using Features.GameTasks;
using Features.PlayerLevels;
using Features.Settings;
using Features.Tutorials;
using Services.Configuration;

namespace Client.Gameplay;

/// <summary>What the gameplay hub is made of. A new mode, start-up step or popup of the modes adds its line here.</summary>
public sealed record GameplaySetup
{
    /// <summary>In the order Ringroll, RoomBuild, Merge2, Tower, ScrewSort, LuckyBox.</summary>
    public IReadOnlyList<GameplayMode> Modes { get; init; } =
    [
        new(GameplayStateEnum.Ringroll, static () => RingrollActivity.Instance,
            static (switcher, regs) => new RingrollGameplayState(switcher, regs, RingrollActivity.Instance), static () => RingrollConsts.DEFAULT_CONFIGS),
        new(
            GameplayStateEnum.RoomBuild, static () => RoomBuildActivity.Instance,
            static (switcher, regs) => new RoomBuildGameplayState(switcher, regs, RoomBuildActivity.Instance),
            static () => RoomBuildProjectConfigConsts.DEFAULT_CONFIGS),
        new(
            GameplayStateEnum.Merge2, static () => M2Activity.Instance, static (switcher, _) => new Merge2GameplayState(switcher, M2Activity.Instance),
            static () => M2Consts.DEFAULT_CONFIGS),
        new(
            GameplayStateEnum.Tower, static () => TowerActivity.Instance, static (switcher, _) => new TowerGameplayState(switcher, TowerActivity.Instance),
            static () => TowerConsts.DEFAULT_CONFIGS),
        new(
            GameplayStateEnum.ScrewSort, static () => ScrewSortActivity.Instance,
            static (switcher, _) => new ScrewSortGameplayState(switcher, ScrewSortActivity.Instance), static () => ScrewSortConsts.DEFAULT_CONFIGS),
        new(
            GameplayStateEnum.LuckyBox, static () => LuckyBoxActivity.Instance,
            static (switcher, _) => new LuckyBoxGameplayState(switcher, LuckyBoxActivity.Instance), static () => LuckyBoxConsts.DEFAULT_CONFIGS),
    ];

    /// <summary>
    /// Run one after the other before the first mode is entered: music, one frame, camera, room, rent, field information, studio, field cover.
    /// The game also starts without the optional ones.
    /// </summary>
    public Func<GameplayActivity, IRegs, ILogsService, IReadOnlyList<InitChainHandler>> StartupSteps { get; init; } = static (hub, regs, logs) =>
    [
        new AudioRunnerInitializer(hub, regs, logs) { IsOptional = true },
        new FramesDelayChainHandler(regs.Need<ICoroutineService>(), 1, logs),
        new CameraInitializer(regs, logs),
        new RoomStartInitChainHandler(regs.Need<IRoomService>(), logs),
        new RentInitializer(regs, logs),
        new RingrollFieldInfoInitializer(regs, logs),
        new StudioInitializer(regs, logs, hub.Transform) { IsOptional = true },
        new FieldCoverInitializer(regs, hub.Root, regs.Need<IProjectConfigService>(), logs) { IsOptional = true },
    ];

    /// <summary>The popups that the modes open.</summary>
    public IReadOnlyCollection<IPopupId> Popups { get; init; } =
    [
        new SettingsPopupId(),
        new OpenCardPopupId(),
        new GameTasksPopupId(),
        new PlayerLevelPopupId(),
        new TutorialPopupId(),
        new DailyBonusPopupId(),
        new FeedbackPopupId(),
    ];
}

/// <summary>A mode of the game: its root, and the state that runs it.</summary>
/// <param name="GetDefaults">Its configurations. They are known from the start, even if the mode is never entered.</param>
public sealed record GameplayMode(
    GameplayStateEnum State, Func<IActivity> GetRoot, Func<IStateCommandSwitcher<GameplayStateCommandEnum>, IRegs, IState> CreateState,
    Func<IReadOnlyDictionary<string, object?>>? GetDefaults = null);
