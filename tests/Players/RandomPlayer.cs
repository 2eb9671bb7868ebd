using System.Numerics;
using Client.Gameplay.Ringroll.Roll;
using Core.Events;
using Engine;
using Gameplay.Currencies;

namespace Players;

/// <summary>
/// Plays on and on: presses what can be pressed, now this, now that, but most of all the roll button. Complains when the game stands still.
/// </summary>
public sealed class RandomPlayer
{
    /// <summary>Seconds of game time without a finished roll after which something must be stuck: a flight with the catapult takes half a minute.</summary>
    const float LongestWait = 150;

    const int DiceWanted = 2000;
    const float ShareOfThings = 0.2f;

    /// <summary>What rolls, or leads back to where one can roll: nobody shops for ever.</summary>
    static readonly string[] Home = ["roll_dice", .. Pressable.WaysToBoard];

    readonly RunningGame _game;
    readonly List<(string Name, Vector2 Pixel)> _buttons = [], _things = [];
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
            if (Pick() is var (name, pixel)) Press(name, pixel);
            if (_game.Errors.Count > 0) throw new InvalidOperationException($"{Story()}\n{string.Join("\n", _game.Errors)}");
            if (EngineTime.Now - _lastRollAt > LongestWait) throw new TimeoutException($"The game stands still. {Story()}");
        }
    }

    void Press(string name, Vector2 pixel)
    {
        _lastPresses.Add(name);
        if (_lastPresses.Count > 25) _lastPresses.RemoveAt(0);
        Presses++;
        Pressed[name] = Pressed.GetValueOrDefault(name) + 1;
        _game.Host.Press(pixel);
        // Sometimes the finger stays: long enough to lock automatic rolling.
        if (RandomSource.Float() < 0.05f) _game.Host.Run(1.5f);
        _game.Host.Release();
    }

    (string Name, Vector2 Pixel)? Pick()
    {
        _buttons.Clear();
        _things.Clear();
        (string, Vector2)? way = null;
        foreach (var thing in _game.Host.Scene.Objects)
        {
            if (thing.IsDestroyed || !thing.ActiveInTree) continue;
            bool isInWorld = Pressable.IsInWorld(thing);
            if (!isInWorld && !IsButton(thing) || Pressable.Find(thing) is not { } pixel) continue;
            (isInWorld ? _things : _buttons).Add((thing.Name, pixel));
            if (Array.IndexOf(Home, thing.Name) >= 0) way = (thing.Name, pixel);
        }
        if (way is not null && RandomSource.Float() < 0.5f) return way;
        // A furnished room has more things than buttons.
        var choice = _buttons.Count == 0 || _things.Count > 0 && RandomSource.Float() < ShareOfThings ? _things : _buttons;
        return choice.Count == 0 ? null : choice[RandomSource.Int(0, choice.Count)];
    }

    static bool IsButton(SceneObject thing) =>
        thing.RectTransform is not null && (thing.Get<IPointerClick>() is not null || thing.Get<IPointerDown>() is not null);

    void KeepDice()
    {
        var currencies = _game.Get<IGameCurrencyService>();
        if (currencies.GetBalanceValue(GameCurrencyConsts.DICE) < DiceWanted / 2)
            currencies.ChangeBalance(new(GameCurrencyConsts.DICE, DiceWanted, BalanceChangeTypeEnum.Deposit, "player"));
    }

    string Story() => $"After {EngineTime.Now:0} seconds, {Rolls} rolls and {Presses} presses; the last were: {string.Join(", ", _lastPresses)}.";
}
