using System.Diagnostics;

namespace Playthrough;

static class RealProgram
{
    public static void StartsAndEnds()
    {
        string home = Directory.CreateTempSubdirectory("quorin").FullName;
        using var program = Start(home);
        try
        {
            if (program.WaitForExit(TimeSpan.FromSeconds(3))) throw new InvalidOperationException($"It ended by itself with {program.ExitCode}.");
            // Not as Ctrl+C does: whoever is started in the background of a script is deaf to that.
            using (var end = Process.Start("kill", ["-TERM", $"{program.Id}"])) end.WaitForExit();
            if (!program.WaitForExit(TimeSpan.FromSeconds(20))) throw new TimeoutException("It did not end.");
            if (program.ExitCode != 0) throw new InvalidOperationException($"It ended with {program.ExitCode}.");
        }
        finally
        {
            if (!program.HasExited) program.Kill();
            Directory.Delete(home, recursive: true);
        }
    }

    public static void SaysThatItCanNotKeepProgress()
    {
        string file = Path.GetTempFileName();
        using var program = Start(Path.Combine(file, "home"), isHeard: true);
        string said = program.StandardError.ReadToEnd();
        program.WaitForExit();
        File.Delete(file);
        if (program.ExitCode != 1 || !said.StartsWith("The game can't keep your progress", StringComparison.Ordinal))
            throw new InvalidOperationException($"It ended with {program.ExitCode} and said: {said}");
    }

    static Process Start(string home, bool isHeard = false) => Process.Start(
        new ProcessStartInfo(Path.Combine(AppContext.BaseDirectory, OperatingSystem.IsWindows() ? "Quorin.exe" : "Quorin"))
        {
            Environment = { ["XDG_DATA_HOME"] = home }, RedirectStandardError = isHeard,
        })!;
}
