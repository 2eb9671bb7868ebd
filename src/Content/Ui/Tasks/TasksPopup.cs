using System.Text.RegularExpressions;
using Content.Ui.Kit;
using Core.UI.Fly;
using Features.GameTasks;

namespace Content.Ui.Tasks;

static partial class TasksPopup
{
    public static SceneObject Build()
    {
        var window = new TasksWindow();
        // The game gives the bare number.
        (window.Points.Replaced, window.Points.Replacement) = (WholeText(), "$0%");
        var bar = new ReactiveProgressBarComponent();
        bar.ProgressChanged.AddListener(share => window.Progress.Share = share);
        var progress = new TasksProgressView
        {
            InfoText = window.Points, ProgressBar = bar, BarGroup = window.BarGroup, DoneGroup = window.DoneGroup,
            CheckpointFactory = () => Checkpoint(window.Checkpoints),
        };
        var group = new TasksGroupView
        {
            ElapsedTimeText = window.Time, TitleText = window.Title, TasksProgressView = progress, TaskItemFactory = () => Row(window.Rows),
        };
        window.Content.With(group, progress, bar);
        window.Target.With(Attractor(window.Target));
        return window.Make(new GameTasksPopupView { CloseButton = window.CloseButton, BackgroundCloseButton = window.BackgroundButton, GroupViews = [group] });
    }

    static FlyAttractorComponent Attractor(SceneObject target)
    {
        var attractor = new FlyAttractorComponent { Type = FlyAttractorTypeEnum.task };
        attractor.CoinArrived.AddListener(_ => target.Hop());
        attractor.FirstFlyObjectArrived.AddListener(Sound.Of("task_done"));
        return attractor;
    }

    static GameTaskItemView Row(SceneObject rows)
    {
        var made = TaskRow.Make();
        var row = made.Get<TaskRow>()!;
        var view = new GameTaskItemView
        {
            RewardButton = row.TakeButton, TitleText = row.Title, ProgressText = row.ProgressText, RewardText = row.Reward, Animator = row.Animator,
            Checkmark = row.Checkmark, Group = made.Get<CanvasGroup>()!,
        };
        view.IconIdChanged.AddListener(id => row.Icon.Sprite = EngineHost.Current.Sprites.Find(id));
        view.ProgressNormalizedChanged.AddListener(share => row.Progress.Share = share);
        rows.Holding(made.With(view));
        return view;
    }

    static TasksGroupProgressCheckpointView Checkpoint(SceneObject bar)
    {
        var made = TaskCheckpoint.Make();
        var checkpoint = made.Get<TaskCheckpoint>()!;
        var view = new TasksGroupProgressCheckpointView
        {
            Button = checkpoint.Button, Animator = checkpoint.Animator, RewardText = checkpoint.Reward, ClaimDecoration = checkpoint.ClaimDecoration,
            LockIcon = checkpoint.Padlock, Group = checkpoint.Group,
        };
        view.IconIdChanged.AddListener(id => checkpoint.Icon.Sprite = EngineHost.Current.Sprites.Find(id));
        view.NormalizedPositionChanged.AddListener(position => checkpoint.Position = position);
        bar.Holding(made.With(view));
        return view;
    }

    [GeneratedRegex("^.+$")]
    private static partial Regex WholeText();
}
