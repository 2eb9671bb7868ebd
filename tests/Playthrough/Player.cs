using System.Numerics;
using Client.Gameplay;
using Client.Gameplay.Ringroll.Roll;
using Content;
using Core.Events;
using Core.Registry;
using Core.UI.Popups;
using Engine;
using Engine.Desktop;
using Players;
using Raylib_cs;
using Services.Commands;

namespace Playthrough;

/// <summary>One run of the game in its real window, and somebody who plays it. Pictures of what there is to see go into a folder that nobody commits.</summary>
/// <remarks>
/// It waits until it sees something, or for seconds of game time, in which no frame counts as longer than a quarter of a second: the machine may be
/// slow or busy.
/// </remarks>
sealed class Player : IDisposable
{
    const int MostPresses = 100;

    /// <summary>Seconds. What has not come by then never will.</summary>
    const double Patience = 300;

    /// <summary>A press is seen a frame later, and what it has asked for takes a few more.</summary>
    const int FewestFrames = 8;

    static readonly (int Width, int Height)[] Shapes = [(1200, 800), (1920, 1080), (400, 1200), (540, 960)];

    static readonly string Pictures = Directory.CreateDirectory(Path.Combine(AppContext.BaseDirectory, "pictures")).FullName;

    readonly EngineHost _engine;
    readonly Hand _hand = new();
    readonly List<string> _errors = [];
    readonly HashSet<string> _closing = [];
    int _tries;
    double _played;

    public Player(string folder, bool isToldStory = true)
    {
        _engine = new(new DesktopPlatform("Quorin", folder), new NoonClock());
        EngineConsole.Written += (level, text) =>
        {
            if (level == ConsoleLevel.Error) _errors.Add(text);
        };
        if (!isToldStory) QuietStart.TellNoStory(_engine.Platform.Data);
        GameStart.Begin(_engine);
        EventBus.Instance.Subscribe<PopupGameEvents.PopupStateChanged>(window =>
        {
            if (window.ChangeType == PopupStateChangeEnum.BeforeHide) _closing.Add(window.ScopeName);
            if (window.ChangeType is PopupStateChangeEnum.AfterHideAnimationEnd or PopupStateChangeEnum.BeforeShowCalled) _closing.Remove(window.ScopeName);
        });
    }

    public Hand Hand => _hand;

    public static T Get<T>() => GlobalRegs.Regs.Need<T>();

    public void Wait(double seconds)
    {
        double end = _played + seconds;
        for (int frame = 0; frame < FewestFrames || _played < end; frame++) Frame();
    }

    public void Until(Func<bool> condition, string complaint)
    {
        for (double end = _played + Patience; !condition(); Frame())
            if (_played > end)
            {
                Picture("stuck");
                throw new TimeoutException($"{complaint} after {Patience} seconds.");
            }
    }

    /// <summary>Waits until the button can be pressed, and presses it.</summary>
    public void Press(string name)
    {
        Until(() => IsReachable(name), $"\"{name}\" can't be pressed");
        PressAt(Find(name)!.Value);
    }

    /// <summary>Puts the hand on the button, and leaves some frames after each thing that it does there.</summary>
    public void Touch(string name, params ReadOnlySpan<Action> steps)
    {
        Until(() => IsReachable(name), $"\"{name}\" can't be pressed");
        _hand.MoveTo(PlaceOf(name));
        Wait(0.1);
        foreach (var step in steps)
        {
            step();
            Frames(FewestFrames);
        }
        Wait(0.2);
    }

    /// <summary>Presses again until it is done: a button that is still moving can be missed.</summary>
    public void PressUntil(string name, Func<bool> isDone)
    {
        for (int press = 0; press < 10; press++)
        {
            Press(name);
            for (double end = _played + 2; _played < end; Frame())
                if (isDone()) return;
        }
        throw new TimeoutException($"\"{name}\" has no answer.");
    }

    /// <summary>Carries something from one place to another.</summary>
    public void Carry(Vector2 from, Vector2 to)
    {
        _hand.MoveTo(from);
        Wait(0.1);
        _hand.Press();
        for (int step = 1; step <= 5; step++)
        {
            Wait(0.1);
            _hand.MoveTo(Vector2.Lerp(from, to, step / 5f));
        }
        Wait(0.2);
        _hand.Release();
        Wait(1);
    }

    /// <summary>
    /// Gets back to the dice from wherever the game has led: listens to what it tells, answers a window, leaves a screen, or else plays with what is there
    /// until the mode ends.
    /// </summary>
    public void ReturnToBoard() => Follow(() => IsReachable("roll_dice") && IsReachable("go_build") && !Get<IDiceRollService>().IsRolling, "to the board");

    /// <summary>Does whatever the game asks for, until the goal is reached and nothing else is about to happen.</summary>
    public void Follow(Func<bool> isReached, string goal)
    {
        for (int press = 0; press < MostPresses; press++)
        {
            Vector2? next = null;
            Until(() => isReached() ? IsThere() : (next = FindNext()) is not null, $"There is nothing to press on the way {goal}");
            if (next is not { } pixel) return;
            PressAt(pixel);
            Wait(0.5);
        }
        throw new TimeoutException($"There is no way {goal}.");

        bool IsThere() => isReached() && !Get<IGameCommandsService>().AllCommands.Any(static one => one.CanComeNow);
    }

    public bool IsReachable(string name) => Find(name) is not null;

    /// <summary>The pixel to press.</summary>
    public Vector2 PlaceOf(string name) => Find(name) ?? throw new InvalidOperationException($"\"{name}\" can't be pressed.");

    /// <summary>Looks at what there is to see, in windows of all shapes. What moves may be in the way of something else for a moment.</summary>
    public void Look(string name)
    {
        foreach (var (width, height) in Shapes)
        {
            Raylib.SetWindowSize(width, height);
            Until(() => Raylib.GetScreenWidth() == width && Raylib.GetScreenHeight() == height, "The window does not change its size");
            IReadOnlyList<string> complaints = [];
            for (double end = _played + 5; _played < end;)
            {
                var lists = PlacesOfLists();
                Frames(3);
                complaints = SeenScreen.Complaints(_engine.Scene);
                // A list that is still scrolling would stop half-way when the window changes its shape.
                if (complaints.Count == 0 && lists.SequenceEqual(PlacesOfLists())) break;
            }
            if (complaints.Count == 0) continue;
            Picture(name);
            throw new InvalidOperationException($"In the picture \"{name}\", {width} x {height}, {string.Join("; ", complaints)}.");
        }
        Picture(name);
    }

    Vector2[] PlacesOfLists() =>
        [.. _engine.Scene.Objects.Select(static thing => thing.Get<ScrollArea>()).OfType<ScrollArea>().Select(static list => list.Position)];

    void Picture(string name)
    {
        // Another playthrough may be taking the same one.
        string own = Path.Combine(Pictures, $"{Environment.ProcessId}.png");
        _engine.Platform.Renderer.SavePicture(own);
        Frame();
        int colours = PictureFile.ColoursIn(own);
        File.Move(own, Path.Combine(Pictures, $"{name}.png"), overwrite: true);
        if (colours < 50) throw new InvalidOperationException($"The picture \"{name}\" is empty.");
    }

    public void Dispose()
    {
        _engine.Quit();
        _engine.Dispose();
        _hand.Dispose();
        string[] faults = [.. _errors, .. MissingContent.All];
        if (faults.Length > 0) throw new InvalidOperationException($"Something went wrong:\n{string.Join('\n', faults)}");
    }

    void PressAt(Vector2 pixel)
    {
        _hand.MoveTo(pixel);
        Wait(0.1);
        // Some fingers are quicker than any frame.
        _hand.Press();
        _hand.Release();
        Wait(0.2);
    }

    /// <summary>Where to press the thing of this name; null while something covers it.</summary>
    Vector2? Find(string name) => Find(thing => thing.Name.Equals(name, StringComparison.OrdinalIgnoreCase));

    /// <summary>Null while a window closes: its button would be pressed again.</summary>
    Vector2? Find(Func<SceneObject, bool> isMeant) =>
        _closing.Count > 0 ? null : _engine.Scene.Objects.Where(isMeant).Select(Pressable.Find).FirstOrDefault(pixel => pixel is not null);

    Vector2? FindNext()
    {
        if (Pressable.Answers.Select(Find).FirstOrDefault(static pixel => pixel is not null) is { } answer) return answer;
        if (_engine.Scene.Objects.Any(static thing => thing is { IsDestroyed: false, ActiveInTree: true } && Pressable.IsVoice(thing))) return Screen.Size / 2;
        if (Pressable.WaysToBoard.Select(Find).FirstOrDefault(static pixel => pixel is not null) is { } way) return way;
        if (GameplayActivity.Instance.GameplayStateMachine?.CurrentState == GameplayStateEnum.Ringroll) return null;
        // Not all that can be touched leads on.
        Vector2?[] things = [.. _engine.Scene.Objects.Where(Pressable.IsInWorld).Select(Pressable.Find).Where(static pixel => pixel is not null)];
        return things.Length == 0 ? null : things[_tries++ % things.Length];
    }

    void Frames(int count)
    {
        for (int i = 0; i < count; i++) Frame();
    }

    void Frame()
    {
        if (!_engine.Frame()) throw new InvalidOperationException("The game has quit.");
        _played += EngineTime.UnscaledDelta;
    }
}
