using Client.Gameplay.Merge2;
using Client.Gameplay.RoomBuild;
using Client.Gameplay.RoomBuild.Room.Profile;
using Features.GameTasks;
using Services.Profile;
using static Client.Common.Scenarios.ScenarioStepIdEnum;

namespace Client.Common.Scenarios;

/// <summary>
/// For a game that was begun before there was a story, or in which the introduction was lost. Marks as passed the lessons about what the player has
/// long been doing, and the story of the rooms that they have already seen.
/// </summary>
public static class EarlierPlay
{
    static readonly (string Deed, ScenarioStepIdEnum[] Steps)[] Lessons =
    [
        (nameof(RegistryKeyEnum.RRRollsDoneInt), [CutsceneIntro, SwitchToBuildStateIntro, Dialog_Intro_Ringroll_Enter, Tutorial_Focus_Ringroll_ButtonRollDice]),
        (nameof(RegistryKeyEnum.BuildStepsDoneInt),
            [
                Tutorial_Focus_Ringroll_ButtonGoToBuild, Tutorial_Focus_Room_ButtonBuild, Tutorial_Focus_Room_FirstBlockEncounter,
                Tutorial_Focus_Room_KeysBalance,
            ]),
        // A finished room shows the button to its prize, so the player knows it.
        (nameof(RegistryKeyEnum.RoomsDoneInt),
            [Tutorial_Focus_Room_NextRoom, Tutorial_Focus_Room_FindPrizeButton, Tutorial_Focus_Ringroll_ButtonRollMultiplier]),
        (nameof(RegistryKeyEnum.HiddenPrizeCollected), [Tutorial_Focus_Room_HiddenPrizeView]),
        (nameof(RegistryKeyEnum.TowerEntersInt), [Tutorial_Info_Tower]),
        (nameof(RegistryKeyEnum.LuckyBoxEntersInt), [Tutorial_Focus_LuckyBox_Pick]),
        (nameof(RegistryKeyEnum.ExpLevelInt), [Tutorial_Focus_Ringroll_PlayerLevel]),
        (nameof(TasksRegistryKeyEnum.GameTasksEnabledBool), [Tutorial_Focus_Ringroll_ButtonOpenTasks]),
        (nameof(M2RegistryKeyEnum.M2EnabledBool), [Tutorial_Focus_Ringroll_ButtonGoToMerge2]),
        (nameof(M2RegistryKeyEnum.M2OrdersDoneInt),
            [
                Dialog_Intro_Merge2_Enter, Tutorial_Info_Merge2, Tutorial_Focus_Merge2_Mission, Tutorial_Focus_Merge2_LevelProgress,
                Tutorial_Focus_Merge2_ContentInfo, Tutorial_Focus_Merge2_ContentRemove, Tutorial_Focus_Merge2_ContentSell,
            ]),
        (nameof(M2RegistryKeyEnum.M2LevelsDoneInt), [Tutorial_Focus_Merge2_NextLevel]),
    ];

    /// <summary>Changes nothing for a new player, and hardly anything for one who has followed the story from its beginning.</summary>
    public static void PassKnownSteps(IProfileService profile)
    {
        var (story, deeds) = (profile.GetProfileComponent<ScenarioProfileComponent>(), profile.GetProfileComponent<RegistryProfileComponent>());
        if (!IsDone(nameof(RegistryKeyEnum.RRRollsDoneInt))) return;
        bool isWithoutStory = story.PassedStepIds.Count == 0;
        if (!story.GetIsPassed(nameof(Dialog_Intro_Ringroll_Enter)))
            foreach (var (deed, steps) in Lessons)
                if (IsDone(deed)) Pass(steps);

        var rooms = profile.GetProfileComponent<RoomProfileComponent>();
        int here = rooms.CurrentRoom?.Index ?? 0;
        foreach (var (id, cutscene, enter, complete) in ScenarioConsts.Rooms)
        {
            if (!rooms.Rooms.TryGetValue(id, out var room) || (!isWithoutStory && room.Index > here)) continue;
            // What the player missed in earlier rooms would come too late. It has to count as passed, because later steps wait for it.
            bool isLeft = room.Index < here;
            if (isLeft || isWithoutStory) Pass(cutscene, enter);
            if (isLeft || (isWithoutStory && room.RoomState == RoomStateEnum.Done)) Pass(complete);
            if (isLeft) Pass(Tutorial_Focus_Room_NextRoom);
        }

        bool IsDone(string deed) => deeds.Ints.GetValueOrDefault(deed) > 0 || deeds.Bools.GetValueOrDefault(deed);

        void Pass(params ReadOnlySpan<ScenarioStepIdEnum> steps)
        {
            foreach (var step in steps) story.SetPassed(step.ToString());
        }
    }
}
