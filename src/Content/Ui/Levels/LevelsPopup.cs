using Features.PlayerLevels;

namespace Content.Ui.Levels;

static class LevelsPopup
{
    public static SceneObject Build()
    {
        var window = new LevelsWindow();
        return window.Make(new ExpLevelPopupView
        {
            CloseButton = window.CloseButton, BackgroundCloseButton = window.BackgroundButton, GetRewardButton = window.TakeButton,
            ProgressText = window.Progress, LevelsContainer = window.Levels.RectTransform!, StageFactory = () => Stage(window.Levels),
            StageWidthPhone = (int)LevelStage.Width, StageWidthTablet = (int)LevelStage.Width,
        });
    }

    static PlayerLevelView Stage(SceneObject levels)
    {
        var made = LevelStage.Make();
        var stage = made.Get<LevelStage>()!;
        var view = new PlayerLevelView { Animator = stage.Animator, Button = stage.Button, Reward = stage.Reward, LevelText = stage.Level };
        view.LineProgressChanged.AddListener(share => stage.Line.Share = share);
        view.BodyProgressChanged.AddListener(share => stage.Body.Share = share);
        levels.Holding(made.With(view));
        return view;
    }
}
