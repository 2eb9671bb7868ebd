using System.Runtime.CompilerServices;
using Xunit.Sdk;
using Xunit.v3;

// One engine runs at a time in a process.
[assembly: Parallelization(Mode = ParallelMode.None)]
// What a test logs is shown if it fails.
[assembly: CaptureConsole]

static class TestRun
{
    // Otherwise the test that is under way goes on to its end, and one that hangs for ever.
    [ModuleInitializer]
    internal static void EndsAtCtrlC() => Console.CancelKeyPress += (_, _) => Environment.Exit(130);
}
