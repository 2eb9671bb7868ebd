using System.Diagnostics;
using System.Globalization;
using Client.Gameplay.RoomBuild.Room;
using Engine;
using Gameplay.Currencies;
using Players;

namespace Bench;

/// <summary>
/// A month with the game, from the first start on: some sittings a day, each until the dice run out. In between the game is closed or killed,
/// a day is left out, or the clock is set.
/// </summary>
sealed class Month
{
    const double MegaByte = 1024 * 1024, LongestSitting = 3600;
    const int Days = 30;

    static readonly int[] Hours = [8, 13, 20];

    readonly MemoryFolder _folder = new();
    readonly Stopwatch _clock = Stopwatch.StartNew();
    readonly bool _isBuying;
    (int Room, int Step) _built;
    Dictionary<string, int>? _left;
    double _memory;
    int _faults;

    Month(bool isBuying) => _isBuying = isBuying;

    /// <param name="arguments">A seed (1), and "buying" for a player who spends money too.</param>
    public static int Run(string[] arguments)
    {
        int seed = arguments.Length > 0 ? int.Parse(arguments[0], CultureInfo.InvariantCulture) : 1;
        return new Month(arguments.Contains("buying")).Play(seed);
    }

    int Play(int seed)
    {
        RandomSource.Seed(seed);
        (DateTime Time, bool IsKilled)[] sittings = [.. Plan()];
        for (int i = 0; i < sittings.Length; i++)
        {
            Sit(sittings[i].Time, seed + i, sittings[i].IsKilled);
            if (i == sittings.Length / 3) _memory = Memory();
        }
        double grown = Memory();
        Write($"Memory after a third {_memory:0.0} MB, after all {grown:0.0} MB; {_clock.Elapsed.TotalMinutes:0.0} minutes of work");
        if (grown > _memory * 1.2 + 5) Fault("Memory grows.");
        return _faults > 0 ? 1 : 0;
    }

    static IEnumerable<(DateTime Time, bool IsKilled)> Plan()
    {
        var first = new DateTime(2030, 1, 1, 0, 0, 0, DateTimeKind.Utc);
        for (int day = 0; day < Days; day++)
        {
            // Nobody plays each day, and some have their clock wrong for a while.
            if (day > 2 && RandomSource.Int(0, 8) == 0) continue;
            var date = first.AddDays(day > 0 && RandomSource.Int(0, 12) == 0 ? day + RandomSource.Int(-3, 4) : day);
            foreach (int hour in Hours)
                if (day == 0 || RandomSource.Int(0, 4) > 0) yield return (date.AddHours(hour), RandomSource.Int(0, 5) == 0);
        }
    }

    void Sit(DateTime time, int seed, bool isKilled)
    {
        using var game = new RunningGame(_folder, isQuiet: false, time: time);
        RandomSource.Seed(seed);
        var (player, order) = (new EverydayPlayer(game) { IsBuying = _isBuying }, new WindowOrder(game));
        var currencies = game.Get<IGameCurrencyService>();
        var books = new Books(currencies);
        game.Host.Run(1);
        Compare(currencies);
        double begin = EngineTime.Now;
        string trouble = "";
        try { player.Play(LongestSitting); }
        catch (Exception error) when (error is InvalidOperationException or TimeoutException) { trouble = error.Message; }

        var rooms = game.Get<IRoomService>();
        double minutes = (EngineTime.Now - begin) / 60;
        Write($"{time:MM-dd HH}  {minutes,5:0.0} min  {player.Rolls,4} rolls  room {rooms.CurrentRoomIndex + 1} step {rooms.SelectedRoomBuildStep,2}  {books}");
        if (time is { Day: 1, Month: 1 })
            foreach (var part in player.Story.GroupBy(static step => (int)(step.At / 600)))
            {
                var steps = part.CountBy(static step => step.What).Select(static step => $"{step.Key} {step.Value}");
                Write($"    minute {part.Key * 10}: {string.Join(", ", steps)}");
            }
        foreach (string complaint in order.Complaints.Append(books.Fault).Append(trouble).Where(static text => text.Length > 0).Distinct()) Fault(complaint);
        if ((rooms.CurrentRoomIndex, rooms.SelectedRoomBuildStep).CompareTo(_built) < 0) Fault($"Room {_built} was built further.");
        _built = (rooms.CurrentRoomIndex, rooms.SelectedRoomBuildStep);

        if (isKilled) _left = null;
        else
        {
            game.Host.Engine.Quit();
            _left = Balances(currencies);
        }
    }

    /// <summary>Checks that nothing has got lost since the last sitting. Only dice may have been added meanwhile.</summary>
    void Compare(IGameCurrencyService currencies)
    {
        foreach (var (currency, amount) in _left ?? [])
            if (currencies.GetBalanceValue(currency) is var now && (currency == GameCurrencyConsts.DICE ? now < amount : now != amount))
                Fault($"Of {amount} {currency} {now} are left.");
    }

    static Dictionary<string, int> Balances(IGameCurrencyService currencies) =>
        ((string[])[GameCurrencyConsts.DICE, GameCurrencyConsts.GOLD, "key", "exp"]).ToDictionary(static id => id, currencies.GetBalanceValue);

    void Fault(string text)
    {
        _faults++;
        Write($"    FAULT: {text}");
    }

    static double Memory() => GC.GetTotalMemory(forceFullCollection: true) / MegaByte;
    static void Write(FormattableString line) => Console.WriteLine(line.ToString(CultureInfo.InvariantCulture));

    /// <summary>Every change of a purse, added up.</summary>
    sealed class Books
    {
        readonly IGameCurrencyService _currencies;
        readonly Dictionary<string, long> _balances = [], _earned = [], _spent = [];

        public Books(IGameCurrencyService currencies)
        {
            _currencies = currencies;
            foreach (var (id, amount) in Balances(currencies)) _balances[id] = amount;
            currencies.BalanceChanged += change =>
            {
                if (!_balances.ContainsKey(change.BalanceType)) return;
                long delta = change.Delta;
                _balances[change.BalanceType] += delta;
                var side = delta > 0 ? _earned : _spent;
                side[change.BalanceType] = side.GetValueOrDefault(change.BalanceType) + Math.Abs(delta);
            };
        }

        public string Fault => string.Join(' ', Balances(_currencies).Where(purse => purse.Value != _balances[purse.Key])
            .Select(purse => $"The purse has {purse.Value} {purse.Key}, the books say {_balances[purse.Key]}."));

        public override string ToString() => string.Join("  ", _balances.Select(
            purse => $"{purse.Key} {purse.Value} (+{_earned.GetValueOrDefault(purse.Key)} -{_spent.GetValueOrDefault(purse.Key)})"));
    }
}
