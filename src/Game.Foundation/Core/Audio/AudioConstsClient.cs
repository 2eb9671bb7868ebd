namespace Core.Audio;

/// <summary>The sounds that the game modes play, by the keys of their presets.</summary>
public static class AudioConstsClient
{
    public const string RollDiceNotEnough = "roll_dice_not_enough";
    public const string TowerCompleted = "tower_complete";
    public const string TowerLevelUp = "tower_levelup";
    public const string PenaltyProtected = "penalty_protected";
    public const string JailSuccess = "jail_success";
    public const string JailFail = "jail_fail";
    public const string Merge2_BrokeBlock = "merge2_broke_block";
    public const string Merge2_AddContentToFreeSlot = "merge2_content_add_to_free_slot";
    public const string Merge2_CancelDrop = "merge2_content_cancel_drop";
    public const string Merge2_MergeContent = "merge2_content_merge";
    public const string Merge2_MoveContent = "merge2_content_move";
    public const string Merge2_RemoveContent = "merge2_content_remove";
    public const string Merge2_SwapContent = "merge2_content_swap";
    public const string Merge2_cell_select = "merge2_cell_select";
    public const string Merge2_content_drag_begin = "merge2_content_drag_begin";
    public const string Merge2_block_clicked = "merge2_block_clicked";
    public const string Merge2_screen_exit = "merge2_screen_exit";
    public const string Merge2_screen_enter = "merge2_screen_enter";
    public const string Merge2_content_info_open = "merge2_content_info_open";
    public const string Merge2_content_info_close = "merge2_content_info_close";
    public const string Room_CompleteAnimation = "room_complete_animation";
}
