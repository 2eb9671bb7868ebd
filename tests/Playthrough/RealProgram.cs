using System.Diagnostics;
using System.Net;
using System.Net.Sockets;
using Engine;
using Players;

namespace Playthrough;

static class RealProgram
{
    /// <summary>A busy machine needs long for everything. What has not happened by then never will.</summary>
    static readonly TimeSpan Patience = TimeSpan.FromMinutes(10);

    static readonly TimeSpan Glance = TimeSpan.FromMilliseconds(100);

    public static void StartsAndEnds()
    {
        string home = Directory.CreateTempSubdirectory("quorin").FullName, saves = Path.Combine(home, "Quorin");
        QuietStart.AnswerConsent(new DiskFolder(saves));
        using var program = Start(home);
        try
        {
            WaitUntil(() => CanBePlayed(saves), program);
            End(program);
            if (program.ExitCode != 0) throw new InvalidOperationException($"It ended with {program.ExitCode}.");
        }
        finally
        {
            program.Kill();
            program.WaitForExit();
            Directory.Delete(home, recursive: true);
        }
    }

    /// <summary>Ctrl+C ends it in the same way. The display takes the connection and then says nothing, like one whose program hangs.</summary>
    public static void EndsWhileItsDisplayIsSilent()
    {
        const int firstPort = 6000;
        string home = Directory.CreateTempSubdirectory("quorin").FullName;
        using var display = new TcpListener(IPAddress.Loopback, 0);
        display.Start();
        using var program = Start(home, $"127.0.0.1:{((IPEndPoint)display.LocalEndpoint).Port - firstPort}");
        try
        {
            WaitUntil(display.Pending, program);
            End(program);
        }
        finally
        {
            program.Kill();
            program.WaitForExit();
            Directory.Delete(home, recursive: true);
        }
    }

    static void WaitUntil(Func<bool> hasCome, Process program)
    {
        for (var begin = Stopwatch.StartNew(); !hasCome();)
        {
            if (program.WaitForExit(Glance)) throw new InvalidOperationException($"It ended by itself with {program.ExitCode}.");
            if (begin.Elapsed > Patience) throw new TimeoutException("It did not start.");
        }
    }

    static void End(Process program)
    {
        // Not SIGINT, as from Ctrl+C: a program that a script has started in the background ignores it. The shell sends it, as not every machine
        // has a program "kill".
        using (var end = Process.Start("sh", ["-c", $"kill -TERM {program.Id}"])) end.WaitForExit();
        if (!program.WaitForExit(Patience)) throw new TimeoutException("It did not end.");
    }

    /// <summary>The game notes its start in its analytics log.</summary>
    static bool CanBePlayed(string saves)
    {
        try { return File.ReadAllText(Path.Combine(saves, "analytics.log")).Contains("StartGame", StringComparison.Ordinal); }
        catch (IOException) { return false; }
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

    static Process Start(string home, string? display = null, bool isHeard = false) => Process.Start(
        new ProcessStartInfo(Path.Combine(AppContext.BaseDirectory, OperatingSystem.IsWindows() ? "Quorin.exe" : "Quorin"))
        {
            Environment =
            {
                ["XDG_DATA_HOME"] = home, ["DISPLAY"] = display ?? Environment.GetEnvironmentVariable("DISPLAY"),
                // Makes the software driver as strict as those of some graphics cards.
                ["MESA_GL_VERSION_OVERRIDE"] = "3.3", ["MESA_EXTENSION_OVERRIDE"] = "-GL_ARB_ES2_compatibility",
            },
            RedirectStandardError = isHeard,
        })!;
}
