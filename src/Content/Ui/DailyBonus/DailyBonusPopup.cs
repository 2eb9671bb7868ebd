using Features.DailyBonus;

namespace Content.Ui.DailyBonus;

static class DailyBonusPopup
{
    public static SceneObject Build()
    {
        var window = new DailyBonusWindow();
        var day = SceneObject.Repeatable(Day);
        window.Days.Holding(day);
        return window.Make(new DailyBonusPopupView
        {
            CloseButton = window.CloseButton, TakeButton = window.TakeButton, TakeButtonContainer = window.TakeGroup, Tiles = [day.Get<DayView>()!],
        });
    }

    static SceneObject Day()
    {
        var made = DayTile.Make();
        var tile = made.Get<DayTile>()!;
        var view = new DayView
        {
            Button = tile.Button, DayText = tile.Day, RewardCount = tile.Count, ClaimedMark = tile.ClaimedMark, RewardContainer = tile.Reward,
            ReadyFrame = tile.ReadyFrame, Group = tile.Group, DayContainerGroup = tile.DayGroup,
        };
        view.RewardIdChanged.AddListener(tile.Show);
        return made.With(view);
    }
}
