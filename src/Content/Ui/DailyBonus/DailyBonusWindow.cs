using Content.Ui.Kit;
using Core.UI.Buttons;
using Core.UI.Popups;

namespace Content.Ui.DailyBonus;

/// <summary>A sheet of the calendar: a present for each day, and the grand prize at the end.</summary>
public sealed class DailyBonusWindow
{
    readonly PopupWindow _window = new("DAILYBONUS_TITLE", Palette.Gold, 900);
    readonly SceneObject _take = Buttons.Main("take", "REWARDS_COLLECT", Palette.Yes);

    public ButtonEx CloseButton => _window.CloseButton;
    public ButtonEx TakeButton => _take.Button();

    /// <summary>For tiles made by <see cref="DayTile.Make"/>, in their order.</summary>
    public SceneObject Days { get; } = SceneObject.Ui("days")
        .With(new CalendarLayout { Cell = new(190, 244), LastHeight = 290, Spacing = new(20, 30), FitsHeight = true }).Sized(820, 0);

    /// <summary>Holds the button that takes today's present.</summary>
    public CanvasGroup TakeGroup { get; } = new();

    public SceneObject Make(PopupView view) => _window.With(_take.With(TakeGroup)).Make(
        view, Days, SceneObject.Ui("room for the button").Sized(0, 24));
}
