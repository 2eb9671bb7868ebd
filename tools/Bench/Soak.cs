using System.Diagnostics;
using System.Globalization;
using Engine;
using Players;

namespace Bench;

/// <summary>Plays for hours of game time, and watches that memory does not grow.</summary>
static class Soak
{
    const double MegaByte = 1024 * 1024;

    /// <param name="arguments">Hours of game time (10), a seed (1), and frames a second (60). Below 60, some frames take up to two seconds.</param>
    public static int Run(string[] arguments)
    {
        double hours = arguments.Length > 0 ? double.Parse(arguments[0], CultureInfo.InvariantCulture) : 10;
        int seed = arguments.Length > 1 ? int.Parse(arguments[1], CultureInfo.InvariantCulture) : 1;
        float rate = arguments.Length > 2 ? float.Parse(arguments[2], CultureInfo.InvariantCulture) : 60;
        using var game = new RunningGame(pace: 1 / rate, hitches: rate < 60 ? 0.01f : 0);
        RandomSource.Seed(seed);
        game.Host.Run(3);
        var player = new RandomPlayer(game);
        var clock = Stopwatch.StartNew();
        double early = 0, late = 0;
        const int parts = 20;
        for (int part = 1; part <= parts; part++)
        {
            player.Play(hours * 3600 / parts);
            late = GC.GetTotalMemory(forceFullCollection: true) / MegaByte;
            // What is loaded at first use is no leak.
            if (part == parts / 4) early = late;
            Console.WriteLine(
                $"{part * hours / parts,5:0.0} h   {player.Rolls,6} rolls   {player.Presses,6} presses   "
                + $"{late,6:0.0} MB   {game.Host.Scene.Objects.Count,6} objects   {clock.Elapsed.TotalSeconds,5:0} s");
        }
        Console.WriteLine(string.Join("  ", player.Pressed.OrderByDescending(button => button.Value).Select(button => $"{button.Key} {button.Value}")));
        bool grows = late > early * 1.2 + 5;
        if (grows) Console.WriteLine($"Memory has grown from {early:0.0} to {late:0.0} MB.");
        return grows ? 1 : 0;
    }
}
