namespace Core.Patterns.Mediators;

/// <summary>Ids by which screens know their named components.</summary>
public static class MediatorConsts
{
    // The dice board.
    public const string GoToBuildButtonId = "go_build";
    public const string GoToMerge2ButtonId = "go_merge2";
    public const string RollDiceButtonId = "roll_dice";
    public const string RollMultiplierButtonId = "roll_multiplier";
    public const string OpenSettingsButtonId = "open_settings";
    public const string OpenGameTasksId = "OpenGameTasks";
    public const string StatusPanelViewId = "StatusPanelView";
    public const string JailPenaltyPaidId = "JailPenaltyPaid";

    // Several screens.
    public const string CloseButtonId = "cose";
    public const string HelpButtonId = "help";
    public const string BuildButtonId = "build";

    // The merge board.
    public const string NextLevelButtonId = "next_level";
    public const string RemoveContentButtonId = "RemoveContentButton";
    public const string SellContentButtonId = "SellContentButton";
    public const string OpenContentInfoButtonId = "OpenContentInfoButton";
    public const string CloseContentInfoButtonId = "CloseContentInfoButton";
    public const string ContentInfoId = "ContentInfo";
    public const string M2MissionInfoBubbleShowButtonId = "M2MissionInfoBubbleShowButtonId";
    public const string M2MissionInfoBubbleHideButtonId = "M2MissionInfoBubbleHideButtonId";
    public const string GetRewardButtonId = "GetRewardButton";

    // The tower.
    public const string TowerDoSlice = "start";

    // Room building.
    public const string CompleteId = "complete";
    public const string NextId = "next";
    public const string PreviousId = "previous";
    public const string RechargableRewardId = "RechargableReward";
    public const string RoomLockedId = "RoomLocked";
}
