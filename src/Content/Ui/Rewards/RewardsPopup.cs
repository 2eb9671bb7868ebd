using Content.Ui.Kit;
using Core.UI.Buttons;
using Core.UI.Localization;
using Gameplay.Rewards.Popup;

namespace Content.Ui.Rewards;

/// <summary>Cards that open one after the other. A tap anywhere opens them all at once, and the next one takes them.</summary>
static class RewardsPopup
{
    const int Columns = 3, Rows = 3;

    public static SceneObject Build()
    {
        SceneObject[] cells = [.. Enumerable.Range(1, Columns * Rows).Select(static number => RewardCell.Make($"reward{number}"))];
        var gridView = new RewardsGridView { RewardItemViews = [.. cells.Select(static cell => cell.Get<RewardItemView>()!)] };
        var grid = SceneObject.Ui("rewards").Sized(830, 0).Holding(cells).With(new Panel { Style = Plates.Well }, gridView, new GridLayout
        {
            Cell = new(RewardCell.Width, RewardCell.Height), Spacing = new(22), Padding = new(26), Columns = Columns, FitsHeight = true,
        });
        var hint = Texts.Fixed("REWARDS_SKIP", Texts.White(36)).Apart().At(0.5f, 0, 0, -150, 900, 50);
        var chest = Pictures.Of("treasure").Apart().At(0.5f, 1, 0, 172, 330, 330);

        var timeLeft = Countdown.MakeBar(out var countdown).Apart().Put(0.5f, 0, 0, -214);

        var collect = Buttons.Main("collect", "REWARDS_COLLECT", Palette.Yes);
        var window = new PopupWindow("REWARDS_TITLE", Palette.Play, 900).With(collect).Reaching(above: 340, below: 240).Behind(
            SceneObject.Ui("beams").With(new Beams { Source = chest.RectTransform! }).Filling(),
            SceneObject.Ui("confetti").With(new Confetti()).Filling());
        window.CloseButton.SetActive(false);
        var anywhere = new ButtonEx();
        window.BackgroundButton.Clicked += anywhere.ExternalClick;

        var view = new GridRewardsPopupView { GridView = gridView, AutoskipView = countdown, CloseButton = collect.Button(), SkipButton = anywhere };
        view.Inited.AddListener(() => hint.SetActive(true));
        view.ReadyToClose.AddListener(() => hint.SetActive(false));
        anywhere.Clicked += () =>
        {
            if (!hint.ActiveSelf) view.OnClosePopupButtonClicked();
        };

        var popup = window.Make(view, chest, grid, SceneObject.Ui("room for the button").Sized(0, 10), hint, timeLeft).With(anywhere, countdown);
        var title = popup.Find("rewards_title")!.Get<LocalizationComponent>()!;
        title.RunOnStart = false;
        view.TitleChanged.AddListener(text =>
        {
            if (text.Length > 0) title.TextControl!.SetText(text);
            else title.UpdateText();
        });
        return popup;
    }
}
