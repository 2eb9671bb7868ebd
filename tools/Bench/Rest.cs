using System.Diagnostics;
using System.Globalization;

namespace Bench;

/// <summary>What the game costs while its window fills a monitor and nobody touches it.</summary>
static class Rest
{
    const int Width = 1920, Height = 1080;
    const double UntilAtRest = 60, Length = 10, MostCores = 0.5;

    public static int Measure()
    {
        string folder = Directory.CreateTempSubdirectory("quorin-bench").FullName;
        try
        {
            using var game = new PlayedGame(folder, isPaced: true);
            game.Resize(Width, Height);
            Report("right after the start", Cores(game));
            game.Run(UntilAtRest);
            double atRest = Cores(game);
            Report("at rest", atRest);
            return atRest <= MostCores ? 0 : 1;
        }
        finally { Directory.Delete(folder, recursive: true); }
    }

    static double Cores(PlayedGame game)
    {
        using var process = Process.GetCurrentProcess();
        var (before, clock) = (process.TotalProcessorTime, Stopwatch.StartNew());
        game.Run(Length);
        process.Refresh();
        return (process.TotalProcessorTime - before) / clock.Elapsed;
    }

    static void Report(string when, double cores) =>
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{Width} x {Height} {when}: {cores:0.00} cores"));
}
