using Client.Gameplay;
using Client.Gameplay.Merge2;
using Core.Events;
using Engine;
using Gameplay.Currencies;
using Services.Profile;
using Tools.TestingAutomation;

namespace Players;

/// <summary>Lets the game's own automaton play, and complains when the game stands still.</summary>
public sealed class AutomatonPlayer
{
    /// <summary>Seconds between two changes of mode after which something must be stuck.</summary>
    const float LongestStay = 300;

    const int Dice = 1000;

    readonly RunningGame _game;
    readonly List<string> _way = [];
    double _cameAt;

    public AutomatonPlayer(RunningGame game)
    {
        _game = game;
        EventBus.Instance.Subscribe<GameplayEvents.GameplayStateChanged>(change =>
        {
            _cameAt = EngineTime.Now;
            _way.Add(change.NewStateType.ToString());
            Visits[change.NewStateType] = Visits.GetValueOrDefault(change.NewStateType) + 1;
        });
        // Without the story nobody opens the merge board.
        Registry.SetBool(nameof(M2RegistryKeyEnum.M2EnabledBool), true);
    }

    public Dictionary<GameplayStateEnum, int> Visits { get; } = [];
    public RegistryProfileComponent Registry => _game.Get<IProfileService>().GetProfileComponent<RegistryProfileComponent>();

    /// <summary>Plays so many seconds of game time.</summary>
    public void Play(double seconds)
    {
        var automata = _game.Get<IAutomataService>();
        if (automata.CurrentTestAutomaton is null) automata.SwitchAutomaton();
        else automata.SwitchCurrentTestAutomatonActive();
        _cameAt = EngineTime.Now;
        for (double end = EngineTime.Now + seconds; EngineTime.Now < end;)
        {
            var currencies = _game.Get<IGameCurrencyService>();
            if (currencies.GetBalanceValue(GameCurrencyConsts.DICE) < Dice)
                currencies.ChangeBalance(new(GameCurrencyConsts.DICE, Dice, BalanceChangeTypeEnum.Deposit, "player"));
            _game.Host.Run(10);
            if (_game.Errors.Count > 0) throw new InvalidOperationException($"{Story()}\n{string.Join("\n", _game.Errors)}");
            if (EngineTime.Now - _cameAt > LongestStay) throw new TimeoutException($"The game stands still. {Story()}");
        }
        automata.SwitchCurrentTestAutomatonActive();
    }

    string Story() => $"After {EngineTime.Now:0} seconds; the last modes were: {string.Join(", ", _way.TakeLast(10))}.";
}
