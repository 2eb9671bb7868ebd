using Client.Gameplay;
using Client.Gameplay.Merge2;
using Client.Gameplay.Merge2.GameConditions;
using Client.Gameplay.RoomBuild;
using Client.Gameplay.RoomBuild.Conditions;
using Client.Gameplay.RoomBuild.Room.HiddenPrizes;
using Core.Animations.State;
using Features.GameTasks;
using Features.Tutorials;
using Gameplay.Conditions;
using Gameplay.Conditions.Kinds;
using Gameplay.Currencies;
using Gameplay.Rewards;
using Services.JsonSerialization;
using Services.Navigation;
using Services.Profile;
using Services.Profile.Inventory;
using static Client.Common.Scenarios.ScenarioStepIdEnum;
using Phase = Core.Modes.GameScopeChangeTypeEnum;

namespace Client.Common.Scenarios;

/// <summary>The steps of the story, and when each of them comes. The conditions of a step are checked in the order in which they stand.</summary>
public static class ScenarioConsts
{
    /// <summary>All rooms after the first two: entered with a cutscene and a dialog, and left with another one.</summary>
    static readonly (RoomIdEnum Room, ScenarioStepIdEnum Cutscene, ScenarioStepIdEnum Enter, ScenarioStepIdEnum Complete)[] LaterRooms =
    [
        (RoomIdEnum.medieval, CutsceneMedievalRoomStart, Dialog_Medieval_Enter, Dialog_Medieval_Complete),
        (RoomIdEnum.vintage, CutsceneVintageRoomStart, Dialog_Vintage_Enter, Dialog_Vintage_Complete),
        (RoomIdEnum.newyork, CutsceneNewyorkEnter, Dialog_Newyork_Enter, Dialog_Newyork_Complete),
        (RoomIdEnum.sim, CutsceneSimEnter, Dialog_Sim_Enter, Dialog_Sim_Complete),
        (RoomIdEnum.bar, CutsceneBarEnter, Dialog_Bar_Enter, Dialog_Bar_Complete),
        (RoomIdEnum.christmas, CutsceneChristmasEnter, Dialog_Christmas_Enter, Dialog_Christmas_Complete),
        (RoomIdEnum.beach, CutsceneBeachEnter, Dialog_Beach_Enter, Dialog_Beach_Complete),
        (RoomIdEnum.record, CutsceneRecordEnter, Dialog_Record_Enter, Dialog_Record_Complete),
    ];

    /// <summary>What is told of each room: on the way into it, on arrival, and when all is built.</summary>
    public static IEnumerable<(RoomIdEnum Room, ScenarioStepIdEnum Cutscene, ScenarioStepIdEnum Enter, ScenarioStepIdEnum Complete)> Rooms =>
    [
        (RoomIdEnum.japan, CutsceneIntro, Dialog_Japan_Enter, Dialog_Japan_Done),
        (RoomIdEnum.indian, CutsceneIndianEnter, Dialog_India_Enter, Dialog_India_Done),
        .. LaterRooms,
    ];

    public static Dictionary<string, object?> DEFAULT_CONFIGS => new()
    {
        [nameof(ScenariosProjectConfigKeyEnum.ScenariosSettingsConfig)] = new ScenariosSettingsConfig
        {
            EnableFlags = new()
            {
                [nameof(ScenarioGroupEnum.Dialog)] = true, [nameof(ScenarioGroupEnum.Cutscene)] = true, [nameof(ScenarioGroupEnum.Tutorial)] = true,
            },
        },
        [nameof(ScenariosProjectConfigKeyEnum.ScenariosConfig)] = new ScenariosConfig([], CreateDialogs(), CreateCutscenes(), CreateTutorials()),
    };

    /// <summary>Lessons that show the way to a mode. Once their turn has come, they count as passed as soon as the player enters that mode.</summary>
    public static IReadOnlyDictionary<string, GameLocationEnum> Ways { get; } = new Dictionary<string, GameLocationEnum>
    {
        [nameof(Tutorial_Focus_Ringroll_ButtonGoToBuild)] = GameLocationEnum.Build,
        [nameof(Tutorial_Focus_Ringroll_ButtonGoToMerge2)] = GameLocationEnum.Merge2,
    };

    /// <summary>Lessons that can wait until the player has played for a while. The others are about what he needs at once.</summary>
    public static IReadOnlySet<string> LessonsForLater { get; } = new HashSet<string>
    {
        nameof(Tutorial_Focus_Ringroll_ButtonRollMultiplier), nameof(Tutorial_Focus_Ringroll_ButtonGoToBuild),
        nameof(Tutorial_Focus_Ringroll_ButtonOpenTasks), nameof(Tutorial_Focus_Ringroll_ButtonGoToMerge2),
        nameof(Tutorial_Focus_Ringroll_StatusPanel), nameof(Tutorial_Focus_Ringroll_PlayerLevel),
        nameof(Tutorial_Focus_Merge2_Mission), nameof(Tutorial_Focus_Merge2_LevelProgress), nameof(Tutorial_Focus_Merge2_ContentInfo),
        nameof(Tutorial_Focus_Merge2_ContentRemove), nameof(Tutorial_Focus_Merge2_ContentSell),
    };

    static ScenarioBlockConfig[] CreateDialogs() =>
    [
        Dialog(Dialog_Japan_Enter, Passed(SwitchToBuildStateIntro), SwitchTo(RoomIdEnum.japan, RoomSwitchStepEnum.PostCheck), InBuild),
        Dialog(Dialog_Intro_Ringroll_Enter, Passed(Dialog_Japan_Enter), At(GameLocationEnum.Ringroll, Phase.AfterEnterCalled, Phase.AfterEnterAnimationEnd)),
        Dialog(Dialog_Intro_Merge2_Enter, InMerge2),
        Dialog(Dialog_Japan_Done, RoomIs(RoomIdEnum.japan), RoomDone, InBuild),
        EnterDialog(Dialog_India_Enter, CutsceneIndianEnter, RoomIdEnum.indian),
        Dialog(Dialog_India_Done, RoomIs(RoomIdEnum.indian), RoomDone, IntoBuild),
        .. LaterRooms.SelectMany(static room => (ScenarioBlockConfig[])
        [
            EnterDialog(room.Enter, room.Room == RoomIdEnum.sim ? CutsceneNewyorkEnter : room.Cutscene, room.Room),
            Dialog(room.Complete, Passed(room.Enter), RoomIs(room.Room), RoomDone, IntoBuild),
        ]),
    ];

    static ScenarioBlockConfig[] CreateCutscenes() =>
    [
        // At every start, until it has been seen to its end.
        Cutscene(CutsceneIntro),
        Cutscene(CutsceneIndianEnter, RoomIs(RoomIdEnum.indian), WayTo(RoomIdEnum.indian), BeforeBuild),
        .. LaterRooms.Select(static room => room.Room == RoomIdEnum.medieval
            ? Cutscene(room.Cutscene, Passed(Dialog_India_Done), WayTo(room.Room), BeforeBuild)
            : Cutscene(room.Cutscene, WayTo(room.Room), BeforeBuild)),
    ];

    static ScenarioBlockConfig[] CreateTutorials() =>
    [
        new GameplayCommandScenarioBlockConfig
        {
            Id = nameof(SwitchToBuildStateIntro),
            GameplayLocationString = nameof(GameplayStateCommandEnum.SwitchToBuild),
            // Once in every run, until the player has been welcomed there or has been sent to roll the dice.
            ConditionConfig = All(
                NotPassed(Dialog_Japan_Enter), NotPassed(Dialog_Intro_Ringroll_Enter), Passed(CutsceneIntro),
                At(GameLocationEnum.Ringroll, Phase.AfterEnterCalled, Phase.AfterEnterAnimationEnd)),
        },
        Focus(Tutorial_Focus_Room_ButtonBuild, Passed(Dialog_Japan_Enter), InBuild),
        Focus(
            Tutorial_Focus_Room_FirstBlockEncounter,
            new EventTriggerConditionConfig(nameof(GameEventTriggerTypeEnum.RoomStepChanged), EventTriggerPassedEnum.TrueAfterRise), InBuild),
        Focus(Tutorial_Focus_Room_KeysBalance, Passed(Tutorial_Focus_Room_FirstBlockEncounter), InBuild),
        Focus(Tutorial_Focus_Ringroll_ButtonRollDice, Passed(Dialog_Intro_Ringroll_Enter), OnBoard),
        new TutorialScenarioBlockConfig
        {
            Id = nameof(Tutorial_Focus_Ringroll_ButtonRollMultiplier),
            ConditionConfig = All(
                new RoomIndexConditionConfig(2, CompareTypeEnum.GEQUAL), NotPassed(Tutorial_Focus_Ringroll_ButtonRollMultiplier),
                Passed(Tutorial_Focus_Ringroll_ButtonRollDice), OnBoard),
        },
        Focus(
            Tutorial_Focus_Ringroll_ButtonGoToBuild, Passed(Tutorial_Focus_Ringroll_ButtonRollDice), HasRolled, OnBoard,
            new IsAnyRoomStepBuildEnoughConditionConfig(),
            // Always passes. It only makes sure that the condition before it is checked again when the balance changes.
            new EventTriggerConditionConfig(nameof(GameEventTriggerTypeEnum.GameBalanceChanged), EventTriggerPassedEnum.AlwaysTrue)),
        Focus(
            Tutorial_Focus_Ringroll_ButtonOpenTasks, new ProfileRegistryBoolConditionConfig(nameof(TasksRegistryKeyEnum.GameTasksEnabledBool), true),
            OnBoard),
        Focus(
            Tutorial_Focus_Ringroll_ButtonGoToMerge2, Passed(Tutorial_Focus_Ringroll_ButtonGoToBuild),
            new ProfileRegistryBoolConditionConfig(nameof(M2RegistryKeyEnum.M2EnabledBool), true), OnBoard),
        Info(Tutorial_Info_Merge2, 0, Passed(Dialog_Intro_Merge2_Enter), InMerge2),
        Focus(Tutorial_Focus_Merge2_Mission, Passed(Tutorial_Info_Merge2), InMerge2),
        Focus(Tutorial_Focus_Merge2_LevelProgress, Passed(Tutorial_Focus_Merge2_Mission), InMerge2),
        Focus(Tutorial_Focus_Merge2_ContentInfo, Passed(Tutorial_Focus_Merge2_LevelProgress), InMerge2, ItemSelected),
        Focus(Tutorial_Focus_Merge2_ContentRemove, Passed(Tutorial_Focus_Merge2_ContentInfo), InMerge2, ItemSelected),
        Focus(Tutorial_Focus_Merge2_ContentSell, Passed(Tutorial_Focus_Merge2_ContentRemove), InMerge2, ItemSelected),
        Focus(Tutorial_Focus_Merge2_NextLevel, Passed(Tutorial_Focus_Merge2_LevelProgress), new M2LevelReadyToSwitchConditionConfig(), InMerge2),
        // In the second lane: the command of the challenge occupies the first one until the challenge ends.
        Info(Tutorial_Info_Tower, 1, At(GameLocationEnum.Tower, Phase.AfterEnterCalled)),
        new TutorialScenarioBlockConfig
        {
            Id = nameof(Tutorial_Focus_LuckyBox_Pick),
            CommandQueueIndex = 1,
            ConditionConfig = Once(Tutorial_Focus_LuckyBox_Pick, At(GameLocationEnum.LuckyBox, Phase.AfterEnterAnimationEnd)),
        },
        Focus(
            Tutorial_Focus_Ringroll_StatusPanel, new InventoryItemCountReachedConditionConfig(InventoryItemGroupEnum.Status, null, 1),
            HasFlown($"inventory_{InventoryItemGroupEnum.Status}_"), OnBoard),
        Focus(Tutorial_Focus_Ringroll_PlayerLevel, HasFlown($"{RewardTypeEnum.balance}_{GameCurrencyConsts.EXP}"), OnBoard),
        Focus(Tutorial_Focus_Room_FindPrizeButton, Passed(Tutorial_Focus_Room_NextRoom), new IsThereAnyHiddenPrizeToGetConditionConfig(), InBuild),
        Focus(
            Tutorial_Focus_Room_HiddenPrizeView, Passed(Tutorial_Focus_Room_FindPrizeButton), HasSearched,
            new IsHiddenPrizeReadyToGetCurrentRoomConditionConfig(), InBuild),
        Focus(Tutorial_Focus_Room_NextRoom, Passed(Dialog_Japan_Done), InBuild),
    ];

    // ---- blocks -------------------------------------------------------------------------------

    static DialogScenarioBlockConfig Dialog(ScenarioStepIdEnum id, params GameConditionConfig[] conditions) =>
        new() { Id = id.ToString(), ConditionConfig = Once(id, conditions) };

    static DialogScenarioBlockConfig EnterDialog(ScenarioStepIdEnum id, ScenarioStepIdEnum cutscene, RoomIdEnum room) =>
        Dialog(id, Passed(cutscene), SwitchTo(room, RoomSwitchStepEnum.PostCheck), IntoBuild);

    static CutsceneScenarioBlockConfig Cutscene(ScenarioStepIdEnum id, params GameConditionConfig[] conditions) =>
        new() { Id = id.ToString(), ConditionConfig = Once(id, conditions) };

    static TutorialScenarioBlockConfig Focus(ScenarioStepIdEnum id, params GameConditionConfig[] conditions) =>
        new() { Id = id.ToString(), ConditionConfig = Once(id, conditions) };

    static TutorialScenarioBlockConfig Info(ScenarioStepIdEnum id, int lane, params GameConditionConfig[] conditions) =>
        new() { Id = id.ToString(), TutorialType = TutorialTypeEnum.InfoPopup, CommandQueueIndex = lane, ConditionConfig = Once(id, conditions) };

    // ---- conditions ---------------------------------------------------------------------------

    static GameConditionConfig InBuild => At(GameLocationEnum.Build, Phase.AfterEnterAnimationEnd);
    static GameConditionConfig IntoBuild => At(GameLocationEnum.Build, Phase.AfterEnterCalled, Phase.AfterEnterAnimationEnd);
    static GameConditionConfig BeforeBuild => At(GameLocationEnum.Build, Phase.BeforeEnterCalled, Phase.AfterEnterAnimationEnd);
    static GameConditionConfig OnBoard => At(GameLocationEnum.Ringroll, Phase.AfterEnterAnimationEnd);
    static GameConditionConfig InMerge2 => At(GameLocationEnum.Merge2, Phase.AfterEnterAnimationEnd);
    static GameConditionConfig ItemSelected => new M2ContentSelectedConditionConfig(isIgnoreBlocked: true);
    static GameConditionConfig HasRolled =>
        new ProfileRegistryIntConditionConfig { Key = nameof(RegistryKeyEnum.RRRollsDoneInt), IntTarget = 1, CompareType = CompareTypeEnum.GEQUAL };
    static GameConditionConfig HasSearched =>
        new EventTriggerConditionConfig(nameof(GameEventTriggerTypeEnum.HiddenPrizeSearched), EventTriggerPassedEnum.TrueAfterRise);
    static GameConditionConfig RoomDone => new RoomStateEqualsConditionConfig(RoomStateEnum.Done);

    static GameConditionConfig Once(ScenarioStepIdEnum id, params GameConditionConfig[] conditions) => All([NotPassed(id), .. conditions]);
    static GameConditionConfig All(params GameConditionConfig[] conditions) => new CombinedConditionConfig(conditions, CombineTypeEnum.AND);
    static GameConditionConfig Passed(ScenarioStepIdEnum id) => new ProfileScenarioStepPassedConditionConfig(id.ToString(), mustBePassed: true);
    static GameConditionConfig NotPassed(ScenarioStepIdEnum id) => new ProfileScenarioStepPassedConditionConfig(id.ToString(), mustBePassed: false);
    static GameConditionConfig RoomIs(RoomIdEnum room) => new RoomIdConditionConfig(room, CompareTypeEnum.EQUAL);

    /// <summary>The end of the way counts too: a player who closed the game on the way starts in that room, and misses the way's beginning.</summary>
    static GameConditionConfig WayTo(RoomIdEnum room) => new CombinedConditionConfig(
        [SwitchTo(room, RoomSwitchStepEnum.PreCheck), SwitchTo(room, RoomSwitchStepEnum.PostCheck)], CombineTypeEnum.OR);

    static GameConditionConfig SwitchTo(RoomIdEnum room, RoomSwitchStepEnum step) => new RoomSwitchStateChangedConditionConfig(RoomIdEnum.none, room, step);

    static GameConditionConfig At(GameLocationEnum location, params Phase[] phases) =>
        new GameNavigationCurrentPointConditionConfig(location.ToString(), [.. phases.Select(static phase => phase.ToString())]);

    static GameConditionConfig HasFlown(string reward) =>
        new AnimationChangedConditionConfig($"{AnimationGroupEnum.Fly}_{reward}.*", AnimationChangeTypeEnum.Ended);
}

/// <summary>Every step of the story. Cutscenes, dialogs and tutorials have the same names.</summary>
[JsonByName]
public enum ScenarioStepIdEnum
{
    CutsceneIntro = 10,
    CutsceneIndianEnter = 12,
    CutsceneMedievalRoomStart = 14,
    CutsceneVintageRoomStart = 16,
    CutsceneNewyorkEnter = 18,
    CutsceneSimEnter = 20,
    CutsceneBarEnter = 24,
    CutsceneChristmasEnter = 28,
    CutsceneBeachEnter = 32,
    CutsceneRecordEnter = 36,

    Dialog_Intro_Ringroll_Enter = 1001,
    Dialog_Intro_Merge2_Enter = 1002,
    Dialog_Japan_Enter = 1010,
    Dialog_Japan_Done = 1015,
    Dialog_India_Enter = 1050,
    Dialog_India_Done = 1051,
    Dialog_Medieval_Enter = 1060,
    Dialog_Medieval_Complete = 1061,
    Dialog_Vintage_Enter = 1064,
    Dialog_Vintage_Complete = 1065,
    Dialog_Newyork_Enter = 1070,
    Dialog_Newyork_Complete = 1071,
    Dialog_Sim_Enter = 1080,
    Dialog_Sim_Complete = 1081,
    Dialog_Bar_Enter = 1090,
    Dialog_Bar_Complete = 1091,
    Dialog_Christmas_Enter = 1100,
    Dialog_Christmas_Complete = 1101,
    Dialog_Beach_Enter = 1110,
    Dialog_Beach_Complete = 1111,
    Dialog_Record_Enter = 1120,
    Dialog_Record_Complete = 1121,

    Tutorial_Focus_Room_ButtonBuild = 2000,
    Tutorial_Focus_Room_KeysBalance = 2002,
    Tutorial_Focus_Room_FirstBlockEncounter = 2004,
    Tutorial_Focus_Room_FindPrizeButton = 2007,
    Tutorial_Focus_Room_NextRoom = 2008,
    Tutorial_Focus_Room_HiddenPrizeView = 2009,
    Tutorial_Focus_Ringroll_ButtonRollDice = 2102,
    Tutorial_Focus_Ringroll_ButtonGoToBuild = 2104,
    Tutorial_Focus_Ringroll_ButtonOpenTasks = 2105,
    Tutorial_Focus_Ringroll_ButtonGoToMerge2 = 2106,
    Tutorial_Focus_Ringroll_StatusPanel = 2108,
    Tutorial_Focus_Ringroll_PlayerLevel = 2110,
    Tutorial_Focus_Ringroll_ButtonRollMultiplier = 2112,
    Tutorial_Focus_Merge2_Mission = 2208,
    Tutorial_Focus_Merge2_NextLevel = 2210,
    Tutorial_Focus_Merge2_LevelProgress = 2212,
    Tutorial_Focus_Merge2_ContentInfo = 2214,
    Tutorial_Focus_Merge2_ContentRemove = 2216,
    Tutorial_Focus_Merge2_ContentSell = 2218,
    Tutorial_Info_Merge2 = 3000,
    Tutorial_Info_Tower = 3001,
    Tutorial_Focus_LuckyBox_Pick = 3100,

    SwitchToBuildStateIntro = 10000,

    /// <summary>Not part of the built-in story, but a configuration may contain such a block.</summary>
    Camera_Focus_Room_CurrentBlocker = 10010,
}
