namespace Core.UI.Localization;

/// <summary>Localization keys for code.</summary>
public static class LocalizationConsts
{
    public const string LOC_KEY_NOTIFICATION_RETURN_TITLE = "NOTIFICATION_RETURN_TITLE";
    public const string LOC_KEY_NOTIFICATION_RETURN_BODY = "NOTIFICATION_RETURN_BODY";
    public const string M2NoFreeCells = "M2_NO_FREE_CELLS";
    public const string RingrollNotEnoughToRoll = "RINGROLL_NOT_ENOUGH_TO_ROLL";
    public const string RingrollJailPunishmentLayout = "RINGROLL_JAIL_PUNISHMENT_LAYOUT";
    public const string RINGROLL_SLOT_TOOLTIP_CHARGER = "RINGROLL_SLOT_TOOLTIP_CHARGER";
    public const string RINGROLL_SLOT_TOOLTIP_CATAPULT = "RINGROLL_SLOT_TOOLTIP_CATAPULT";
    public const string RINGROLL_SLOT_TOOLTIP_RENT = "RINGROLL_SLOT_TOOLTIP_RENT";
    public const string RINGROLL_SLOT_TOOLTIP_CHALLENGE = "RINGROLL_SLOT_TOOLTIP_CHALLENGE";
    public const string RINGROLL_SLOT_TITLE_CHALLENGE = "RINGROLL_SLOT_TITLE_CHALLENGE";
    public const string RINGROLL_SLOT_TOOLTIP_PERCENT = "RINGROLL_SLOT_TOOLTIP_PERCENT";
    public const string RINGROLL_SLOT_TOOLTIP_CHANCE = "RINGROLL_SLOT_TOOLTIP_CHANCE";
    public const string RINGROLL_SLOT_TOOLTIP_GO = "RINGROLL_SLOT_TOOLTIP_GO";
    public const string RINGROLL_JAIL_FAIL_TOOLTIP_LAYOUT = "RINGROLL_JAIL_FAIL_TOOLTIP_LAYOUT";
    public const string RINGROLL_JAIL_WIN_TOOLTIP_LAYOUT = "RINGROLL_JAIL_WIN_TOOLTIP_LAYOUT";
    public const string RINGROLL_SLOT_TOOLTIP_MARKET = "RINGROLL_SLOT_TOOLTIP_MARKET";
    public const string RINGROLL_SLOT_TOOLTIP_JAIL = "RINGROLL_SLOT_TOOLTIP_JAIL";

    /// <summary>Takes the name of a status item.</summary>
    public const string STATUS_TOOLTIP_LAYOUT = "STATUS_TOOLTIP_{0}";

    public const string RINGROLL_SLOT_MARKET_TITLE = "SLOT_MARKET_TITLE";
    public const string RINGROLL_SLOT_JAIL_TITLE = "SLOT_JAIL_TITLE";
    public const string RINGROLL_SLOT_GO_REWARD = "SLOT_GO_REWARD";
    public const string PUSH_DICERECHARGE_TITLE = "PUSH_DICERECHARGE_TITLE";
    public const string PUSH_DICERECHARGE_BODY = "PUSH_DICERECHARGE_BODY";
    public const string ROOM_COLLECT_TO_UNLOCK_TOOLTIP = "ROOM_COLLECT_TO_UNLOCK_TOOLTIP";
    public const string ROOM_LOCK_VIEW_CLICK_TOOLTIP = "ROOM_LOCK_VIEW_CLICK_TOOLTIP";
    public const string ROOM_TOOLTIP_BLOCKER_BALANCE = "ROOM_TOOLTIP_BLOCKER_BALANCE";
}
