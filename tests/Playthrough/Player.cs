using System.Numerics;
using Client.Gameplay;
using Client.Gameplay.Ringroll.Roll;
using Content;
using Core.Registry;
using Engine;
using Engine.Desktop;
using Players;

namespace Playthrough;

/// <summary>One run of the game in its real window, and somebody who plays it. Pictures of what there is to see go into a folder that nobody commits.</summary>
sealed class Player : IDisposable
{
    const int MostPresses = 60;

    static readonly string Pictures = Directory.CreateDirectory(Path.Combine(AppContext.BaseDirectory, "pictures")).FullName;

    readonly EngineHost _engine;
    readonly Hand _hand = new();
    readonly List<string> _errors = [];

    public Player(string folder)
    {
        _engine = new(new DesktopPlatform("Quorin", folder), new RealClock());
        EngineConsole.Written += (level, text) =>
        {
            if (level == ConsoleLevel.Error) _errors.Add(text);
        };
        QuietStart.Prepare(_engine.Platform.Data);
        GameStart.Begin(_engine);
        Until(() => IsReachable("roll_dice"), "The board can't be played", 30);
    }

    public static T Get<T>() => GlobalRegs.Regs.Need<T>();

    public void Wait(double seconds)
    {
        for (double end = _engine.Clock.Seconds + seconds; _engine.Clock.Seconds < end;) Frame();
    }

    public void Until(Func<bool> condition, string complaint, double atMost = 60)
    {
        for (double end = _engine.Clock.Seconds + atMost; !condition(); Frame())
            if (_engine.Clock.Seconds > end)
            {
                Picture("stuck");
                throw new TimeoutException($"{complaint} after {atMost} seconds.");
            }
    }

    /// <summary>Waits until the button can be pressed, and presses it.</summary>
    public void Press(string name)
    {
        Until(() => IsReachable(name), $"\"{name}\" can't be pressed");
        PressAt(Find(name)!.Value);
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

    /// <summary>Gets back to the dice from wherever a roll has led: leaves a screen, or else plays with what is there until the mode ends by itself.</summary>
    public void ReturnToBoard()
    {
        for (int press = 0; press < MostPresses; press++)
        {
            Until(() => IsOnBoard || FindWayToBoard() != null, "The roll does not end", 90);
            if (IsOnBoard) return;
            PressAt(FindWayToBoard()!.Value);
            Wait(1);
        }
        throw new TimeoutException("There is no way back to the board.");
    }

    public bool IsReachable(string name) => Find(name) != null;

    /// <summary>The pixel to press.</summary>
    public Vector2 PlaceOf(string name) => Find(name) ?? throw new InvalidOperationException($"\"{name}\" can't be pressed.");

    public void Picture(string name)
    {
        string file = Path.Combine(Pictures, $"{name}.png");
        _engine.Platform.Renderer.SavePicture(file);
        Frame();
        if (PictureFile.ColoursIn(file) < 50) throw new InvalidOperationException($"The picture \"{name}\" is empty.");
        if (SeenScreen.Complaints(_engine.Scene) is { Count: > 0 } complaints)
            throw new InvalidOperationException($"In the picture \"{name}\" {string.Join("; ", complaints)}.");
    }

    public void Dispose()
    {
        _engine.Quit();
        _engine.Dispose();
        _hand.Dispose();
        string[] faults = [.. _errors, .. MissingContent.All];
        if (faults.Length > 0) throw new InvalidOperationException($"Something went wrong:\n{string.Join('\n', faults)}");
    }

    bool IsOnBoard => !Get<IDiceRollService>().IsRolling && IsReachable("roll_dice") && IsReachable("go_build");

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

    Vector2? Find(Func<SceneObject, bool> isMeant) => _engine.Scene.Objects.Where(isMeant).Select(Pressable.Find).FirstOrDefault(pixel => pixel != null);

    Vector2? FindWayToBoard() => GameplayActivity.Instance.GameplayStateMachine?.CurrentState == GameplayStateEnum.Ringroll
        ? null
        : Pressable.WaysToBoard.Select(Find).FirstOrDefault(pixel => pixel != null) ?? Find(Pressable.IsInWorld);

    void Frame()
    {
        if (!_engine.Frame()) throw new InvalidOperationException("The game has quit.");
    }
}
