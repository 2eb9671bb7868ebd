using System.Diagnostics;

namespace Playthrough;

static class RealProgram
{
    public static void StartsAndEnds()
    {
        string home = Directory.CreateTempSubdirectory("quorin").FullName;
        string name = OperatingSystem.IsWindows() ? "Quorin.exe" : "Quorin";
        var start = new ProcessStartInfo(Path.Combine(AppContext.BaseDirectory, name)) { Environment = { ["XDG_DATA_HOME"] = home } };
        using var program = Process.Start(start)!;
        try
        {
            if (program.WaitForExit(TimeSpan.FromSeconds(3))) throw new InvalidOperationException($"It ended by itself with {program.ExitCode}.");
            using (var end = Process.Start("kill", ["-INT", $"{program.Id}"])) end.WaitForExit();
            if (!program.WaitForExit(TimeSpan.FromSeconds(20))) throw new TimeoutException("It did not end.");
            if (program.ExitCode != 0) throw new InvalidOperationException($"It ended with {program.ExitCode}.");
        }
        finally
        {
            if (!program.HasExited) program.Kill();
            Directory.Delete(home, recursive: true);
        }
    }
}
