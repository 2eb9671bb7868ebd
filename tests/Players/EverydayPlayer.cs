using Client.Gameplay;
using Client.Gameplay.Ringroll.Roll;
using Client.Gameplay.RoomBuild.Room.HiddenPrizes;
using Core.Events;
using Core.UI.Popups;
using Engine;
using Features.GameTasks;
using Gameplay.Currencies;
using Services.Profile;
using Tools.TestingAutomation;

namespace Players;

/// <summary>
/// Plays as people do: takes every prize, builds what it can pay, and stops when the dice have run out. The windows are answered with the pointer,
/// the modes by the game's own automaton.
/// </summary>
public sealed class EverydayPlayer
{
    /// <summary>Seconds without any change after which the game must be stuck.</summary>
    const float LongestWait = 150;

    /// <summary>How often one button may be pressed before the next window opens.</summary>
    const int MostPresses = 25;

    readonly RunningGame _game;
    readonly HashSet<string> _open = [];
    readonly Dictionary<string, int> _presses = [];
    readonly List<(double At, string What)> _story = [];
    double _changedAt;

    public EverydayPlayer(RunningGame game)
    {
        _game = game;
        var events = game.Get<IEventBus>();
        events.Subscribe<DiceRollGameEvents.DiceRollEndEvent>(_ =>
        {
            Rolls++;
            _changedAt = EngineTime.Now;
        });
        events.Subscribe<GameplayEvents.GameplayStateChanged>(change => Note(change.NewStateType.ToString()));
        events.Subscribe<PopupGameEvents.PopupStateChanged>(window =>
        {
            if (window.ChangeType == PopupStateChangeEnum.AfterHide) _open.Remove(window.ScopeName);
            if (window.ChangeType != PopupStateChangeEnum.BeforeShowCalled) return;
            _open.Add(window.ScopeName);
            _presses.Clear();
            Note(window.ScopeName);
            Automaton?.Stop();
        });
    }

    public int Rolls { get; private set; }

    /// <summary>The modes and windows that came, and the buttons pressed.</summary>
    public IReadOnlyList<(double At, string What)> Story => _story;

    /// <summary>Whether what costs money is bought too.</summary>
    public bool IsBuying { get; init; }

    ITestAutomaton? Automaton => _game.Get<IAutomataService>().CurrentTestAutomaton;
    int Dice => _game.Balance(GameCurrencyConsts.DICE);
    GameplayStateEnum Mode => GameplayActivity.Instance.GameplayStateMachine?.CurrentState ?? GameplayStateEnum.Uninited;

    bool HasTasksToTake => _game.Get<IGameTasksService>().HasAnythingToReceive
        && _game.Get<IProfileService>().GetProfileComponent<RegistryProfileComponent>().GetBool(nameof(TasksRegistryKeyEnum.GameTasksEnabledBool), false);

    /// <summary>Plays until there are no more dice, but not longer than so many seconds of game time.</summary>
    public void Play(double atMost)
    {
        _changedAt = EngineTime.Now;
        for (double end = EngineTime.Now + atMost; EngineTime.Now < end;)
        {
            _game.Host.Run(0.5f);
            if (_game.Errors.Count > 0) throw new InvalidOperationException($"{TellLast()}\n{string.Join('\n', _game.Errors)}");
            if (EngineTime.Now - _changedAt > LongestWait) throw new TimeoutException($"The game stands still. {TellLast()}");
            if (Answer() || TakeWhatWaits()) continue;
            if (Dice == 0 && Mode == GameplayStateEnum.Ringroll && !_game.Get<IDiceRollService>().IsRolling) break;
            if (Automaton is null) _game.Get<IAutomataService>().SwitchAutomaton();
            else if (!Automaton.IsOn) Automaton.Start();
        }
        Automaton?.Stop();
    }

    /// <summary>Does what the window in front is there for.</summary>
    bool Answer()
    {
        bool isToldSomething = _game.Host.Scene.Objects.Any(static thing => thing is { IsDestroyed: false, ActiveInTree: true } && Pressable.IsVoice(thing));
        if (_open.Count == 0 && !isToldSomething && _game.Host.Element("consent") is null) return false;
        Automaton?.Stop();
        if (isToldSomething)
        {
            _game.Host.TapAt(Screen.Size / 2);
            return true;
        }
        if (IsBuying && Press("buy")) return true;
        foreach (string answer in Pressable.Answers)
            if ((answer != "checkpoint" || HasTasksToTake) && Press(answer)) break;
        return true;
    }

    /// <summary>Fetches the prizes for which no window opens by itself.</summary>
    bool TakeWhatWaits()
    {
        if (Mode == GameplayStateEnum.Ringroll && HasTasksToTake && Press("OpenGameTasks")) return true;
        if (!_game.Get<IHiddenPrizeService>().IsHiddenPrizeInCurrentRoomReadyToGet) return false;
        return Mode switch
        {
            GameplayStateEnum.Ringroll => Press("go_build"),
            GameplayStateEnum.RoomBuild => Press(static thing => thing.Get<HiddenPrize3DView>() is not null, "prize") || Press("find_prize"),
            _ => false,
        };
    }

    bool Press(string name) => Press(thing => thing.Name == name, name);

    bool Press(Func<SceneObject, bool> isMeant, string name)
    {
        if (_presses.GetValueOrDefault(name) >= MostPresses) return false;
        if (_game.Host.Scene.Objects.Where(isMeant).Select(Pressable.Find).FirstOrDefault(static pixel => pixel is not null) is not { } pixel) return false;
        _presses[name] = _presses.GetValueOrDefault(name) + 1;
        Note($"[{name}]");
        Automaton?.Stop();
        _game.Host.TapAt(pixel);
        return true;
    }

    void Note(string what)
    {
        _changedAt = EngineTime.Now;
        _story.Add((EngineTime.Now, what));
    }

    string TellLast() =>
        $"After {EngineTime.Now:0} seconds and {Rolls} rolls; the last were: "
        + $"{string.Join(", ", _story.TakeLast(30).Select(static step => $"{step.At:0} {step.What}"))}.";
}
