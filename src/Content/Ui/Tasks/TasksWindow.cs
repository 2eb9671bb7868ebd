using Content.Ui.Kit;
using Core.UI.Buttons;
using Core.UI.Popups;
using Core.UI.Texts;

namespace Content.Ui.Tasks;

/// <summary>The day's tasks: points fill the bar, and its prize waits at the end.</summary>
public sealed class TasksWindow
{
    const float BarWidth = 596, BarHeight = 62;

    /// <summary>How far a prize stands beyond its place on the bar. So a full bar ends at the prize and not under it.</summary>
    const float Behind = 52;

    readonly PopupWindow _window;
    readonly SceneObject _title = Texts.Open("title", PopupWindow.TitleOn(Palette.Play));
    readonly SceneObject _time = Texts.Open("time", Texts.Ink(40)), _points = Texts.Open("points", Texts.White(40));
    readonly SceneObject _bar;

    public TasksWindow()
    {
        _window = new(_title, Palette.Play, 900);
        _bar = Bar.Make("day", BarWidth, BarHeight, Palette.Gold, _points).With(BarGroup);
    }

    /// <summary>Holds what <see cref="TaskRow.Make"/> makes.</summary>
    public SceneObject Rows { get; } = SceneObject.Ui("tasks").With(new VerticalLayout { Spacing = new(0, 22), FitsHeight = true }).Sized(TaskRow.Width, 0);

    /// <summary>Holds what <see cref="TaskCheckpoint.Make"/> makes.</summary>
    public SceneObject Checkpoints { get; } = SceneObject.Ui("checkpoints");

    /// <summary>All of it but the frame.</summary>
    public SceneObject Content { get; } =
        SceneObject.Ui("group").With(new VerticalLayout { Spacing = new(0, 40), FitsHeight = true }).Sized(TaskRow.Width, 0);

    public ButtonEx CloseButton => _window.CloseButton;
    public ButtonEx BackgroundButton => _window.BackgroundButton;

    public TextProxy Title => _title.Text();

    /// <summary>When the next tasks come.</summary>
    public TextProxy Time => _time.Text();

    /// <summary>On the bar.</summary>
    public TextProxy Points => _points.Text();

    public Bar Progress => _bar.Get<Bar>()!;
    public CanvasGroup BarGroup { get; } = new();

    /// <summary>"All done!", which would shine through the bar while the window fades in.</summary>
    public CanvasGroup DoneGroup { get; } = new() { Alpha = 0 };

    /// <summary>At the start of the bar: rewards of tasks fly to it.</summary>
    public SceneObject Target { get; } = Pictures.Of("task");

    public SceneObject Make(PopupView view)
    {
        // Between two states, the text is empty for a second.
        var clock = Pictures.Of("clock").Sized(62, 62);
        Time.Changed += text => clock.SetActive(text.Length > 0);
        return _window.Make(view, Content.Holding(
            SceneObject.Ui("time left").With(new HorizontalLayout { Spacing = new(14, 0), FitsWidth = true }).Sized(0, 64)
                .Holding(clock, _time.With(new LayoutElement { FitsText = true }).Sized(0, 56)),
            SceneObject.Ui("prize").With(new Panel { Style = Plates.Well }).Sized(TaskRow.Width, 206)
                .Holding(
                    Texts.Fixed("TASKS_ALL_DONE", Texts.Ink(64)).With(DoneGroup).At(0, 0, BarWidth - 60, BarHeight),
                    // Hidden behind the prize until that has been taken.
                    Pictures.Of("tick").At(1, 0.5f, TaskRow.RewardPlace, 0, 103, 103), _bar.Put(-48, 0),
                    Checkpoints.At(-48 + Behind / 2, 0, BarWidth + Behind, BarHeight), Target.At(0, 0.5f, 60, 2, 116, 116)),
            Rows));
    }
}
