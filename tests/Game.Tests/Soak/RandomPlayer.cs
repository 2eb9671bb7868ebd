using Client.Gameplay.Ringroll.DiceRolling;
using Core.Events;
using Engine;
using Gameplay.Currencies;

namespace Game.Tests.Soak;

/// <summary>
/// Plays on and on: presses what can be pressed, now this, now that, but most of all the roll button. Complains when the game stands still.
/// </summary>
sealed class RandomPlayer
{
    /// <summary>Seconds of game time without a finished roll after which something must be stuck: a flight with the catapult takes half a minute.</summary>
    const float LongestWait = 150;

    const int DiceWanted = 2000;

    /// <summary>What rolls, or leads back to where one can roll: nobody shops for ever.</summary>
    static readonly string[] Home = ["roll_dice", "close", "go_ringroll"];

    readonly RunningGame _game;
    readonly List<SceneObject> _buttons = [];
    readonly List<string> _lastPresses = [];
    double _lastRollAt;

    public RandomPlayer(RunningGame game)
    {
        _game = game;
        EventBus.Instance.Subscribe<DiceRollGameEvents.DiceRollEndEvent>(_ =>
        {
            Rolls++;
            _lastRollAt = EngineTime.Now;
        });
    }

    public int Rolls { get; private set; }
    public int Presses { get; private set; }

    /// <summary>How often each button was pressed.</summary>
    public Dictionary<string, int> Pressed { get; } = [];

    /// <summary>Plays so many seconds of game time.</summary>
    public void Play(double seconds)
    {
        _lastRollAt = EngineTime.Now;
        for (double end = EngineTime.Now + seconds; EngineTime.Now < end;)
        {
            KeepDice();
            _game.Host.Run(RandomSource.Float(0.1f, 2.5f));
            if (PickButton() is { } button) Press(button);
            if (_game.Errors.Count > 0) throw new InvalidOperationException($"{Story()}\n{string.Join("\n", _game.Errors)}");
            if (EngineTime.Now - _lastRollAt > LongestWait) throw new TimeoutException($"The game stands still. {Story()}");
        }
    }

    void Press(SceneObject button)
    {
        _lastPresses.Add(button.Name);
        if (_lastPresses.Count > 25) _lastPresses.RemoveAt(0);
        Presses++;
        Pressed[button.Name] = Pressed.GetValueOrDefault(button.Name) + 1;
        _game.Host.Press(button.RectTransform!.ScreenRect.Center);
        // Sometimes the finger stays: long enough to lock automatic rolling.
        if (RandomSource.Float() < 0.05f) _game.Host.Run(1.5f);
        _game.Host.Release();
    }

    SceneObject? PickButton()
    {
        _buttons.Clear();
        SceneObject? way = null;
        foreach (var thing in _game.Host.Scene.Objects)
        {
            if (thing.IsDestroyed || !thing.ActiveInTree || thing.RectTransform is null || !IsButton(thing) || !UiPointer.Reaches(thing)) continue;
            _buttons.Add(thing);
            if (Array.IndexOf(Home, thing.Name) >= 0) way = thing;
        }
        if (way != null && RandomSource.Float() < 0.5f) return way;
        return _buttons.Count == 0 ? null : _buttons[RandomSource.Int(0, _buttons.Count)];
    }

    static bool IsButton(SceneObject thing) => thing.Get<IPointerClick>() != null || thing.Get<IPointerDown>() != null;

    void KeepDice()
    {
        var currencies = _game.Get<IGameCurrencyService>();
        if (currencies.GetBalanceValue(GameCurrencyConsts.DICE) < DiceWanted / 2)
            currencies.ChangeBalance(new(GameCurrencyConsts.DICE, DiceWanted, BalanceChangeTypeEnum.Deposit, "player"));
    }

    string Story() => $"After {EngineTime.Now:0} seconds, {Rolls} rolls and {Presses} presses; the last were: {string.Join(", ", _lastPresses)}.";
}
