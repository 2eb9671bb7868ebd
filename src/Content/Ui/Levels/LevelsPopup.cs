using Features.PlayerLevels;

namespace Content.Ui.Levels;

static class LevelsPopup
{
    public static SceneObject Build()
    {
        var stage = SceneObject.Repeatable(Stage);
        var window = new LevelsWindow(stage);
        var view = new ExpLevelPopupView
        {
            CloseButton = window.CloseButton, GetRewardButton = window.TakeButton, ProgressText = window.Progress,
            LevelsContainer = window.Levels.RectTransform!, StageTemplate = stage.Get<PlayerLevelView>()!,
            StageWidthPhone = (int)LevelStage.Width, StageWidthTablet = (int)LevelStage.Width, RoadEnd = window.RoadEnd,
        };
        view.EndReached.AddListener(window.ShowEndReached);
        return window.Make(view);
    }

    static SceneObject Stage()
    {
        var made = LevelStage.Make();
        var stage = made.Get<LevelStage>()!;
        var view = new PlayerLevelView { Animator = stage.Animator, Button = stage.Button, Reward = stage.Reward, LevelText = stage.Level };
        view.LineProgressChanged.AddListener(share => stage.Line.Share = share);
        view.BodyProgressChanged.AddListener(share => stage.Body.Share = share);
        return made.With(view);
    }
}
