using Content.Ui.Kit;
using Core.UI.Buttons;
using Core.UI.Popups;
using Core.UI.Texts;

namespace Content.Ui.Levels;

/// <summary>The way through the levels. It runs through the whole screen, and the next reward stands in its middle.</summary>
public sealed class LevelsWindow
{
    /// <summary>Under the button there is room for the words that explain a reward.</summary>
    const float Height = 800, Below = 380;

    readonly PopupWindow _window = new("PLAYERLEVEL_TITLE", Palette.Merge, 860, Height);
    readonly SceneObject _progress = Texts.Open("progress", Texts.White(60)), _take = Buttons.Main("take", "REWARDS_COLLECT", Palette.Yes);

    /// <param name="stage">Made by <see cref="LevelStage.Make"/>.</param>
    public LevelsWindow(SceneObject stage)
    {
        // It is off only while it shrinks away.
        _take.Get<ButtonLook>()!.GreysOut = false;
        RoadEnd = LevelStage.MakeRoadEnd(out var showEndReached);
        ShowEndReached = showEndReached;
        // The first stage would stand at the left edge; half a stage before it lets any stage be shown in the middle.
        Levels.Add(new HorizontalLayout { Padding = new(LevelStage.Width / 2, 0, 0, 0), FitsWidth = true });
        Levels.Holding(stage, LevelStage.MakeRoadBefore(), RoadEnd).RectTransform!.Pivot = new(0, 0.5f);
    }

    public ButtonEx CloseButton => _window.CloseButton;
    public ButtonEx TakeButton => _take.Button();

    /// <summary>How far the next level is.</summary>
    public TextProxy Progress => _progress.Text();

    /// <summary>Hangs at the left edge of the screen and is moved to show a stage.</summary>
    public SceneObject Levels { get; } = SceneObject.Ui("levels");

    /// <summary>After the last level.</summary>
    public SceneObject RoadEnd { get; }

    public Action<bool> ShowEndReached { get; }

    public SceneObject Make(PopupView view)
    {
        return _window.With(_take).Reaching(Ribbon.Height / 2, Below).Make(
            view,
            SceneObject.Ui("road").With(new SpansScreen()).At(0, 0, 1080, Height).Holding(
                SceneObject.Ui("ground").With(new Ground { GoesBeyondScreen = true }).Filling(),
                SceneObject.Ui("stages").With(new ClipArea { GoesBeyondScreen = true }).Filling(0, Ground.Look.RimWidth, 0, Ground.Look.RimWidth).Holding(
                    Levels.At(0, 0.5f, 0, -24, 0, LevelStage.Height), End(isLeft: true), End(isLeft: false))),
            // In the place of the button, which appears when the progress is complete.
            SceneObject.Ui("how far")
                .With(
                    new Panel { Style = Plates.Night with { Radius = 52, Top = Color.Of(Palette.Night), Bottom = Color.Of(Palette.NightLight) } },
                    new HorizontalLayout { Padding = new(112, 0, 56, 0), FitsWidth = true })
                .Holding(
                    _progress.With(new LayoutElement { FitsText = true }),
                    Pictures.Of("exp").Apart().At(0, 0.5f, 26, 0, 122, 122))
                .At(0.5f, 0, 16, 0, 0, 104));
    }

    static SceneObject End(bool isLeft) => SoftEnd.Make(Ground.Look, isLeft, 90, static () => 1);

    /// <summary>Its rim can be seen only above and below, as it goes on beyond both sides of the screen.</summary>
    sealed class Ground : Graphic
    {
        public static readonly PlateStyle Look = new()
        {
            Radius = 0, Top = Color.Of(0x8F5BDC), Bottom = Color.Of(0x5B3AA8), Rim = Color.Of(Palette.Paper.Light), RimWidth = 10, Shadow = 0.4f,
        };

        protected override void Paint(IUiPainter painter)
        {
            var all = FilledRect;
            painter.Plate(new(all.X - 20, all.Y, all.Width + 40, all.Height), Look, Color);
        }
    }
}
