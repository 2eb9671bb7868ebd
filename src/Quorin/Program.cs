using Content;
using Engine;
using Engine.Desktop;

// Elsewhere the terminal shows the error that ends a program. On Windows the game has none.
if (OperatingSystem.IsWindows())
    AppDomain.CurrentDomain.UnhandledException += (_, end) => Alert.Show($"The game had to end: {Reason((Exception)end.ExceptionObject)}");

// The folder may be missing: the guarded call below creates it, and can report a failure.
string local = Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify);
string data = Path.Combine(local, "Quorin");
IDisposable? taken;
try { taken = DiskFolder.TryHold(data); }
catch (Exception error) when (error is IOException or UnauthorizedAccessException)
{
    Alert.Show($"The game can't keep your progress in {data}. {error.Message}");
    return 1;
}

using var hold = taken;
if (hold is null)
{
    Alert.Show($"Quorin is running already. Close it first: two games at once would overwrite each other's progress in {data}.");
    return 1;
}

using var icon = typeof(Program).Assembly.GetManifestResourceStream("icon");
using var engine = new EngineHost(new DesktopPlatform("Quorin", data, icon), new RealClock());
GameStart.Begin(engine);
string? fault = null;
try { while (engine.Frame()) { } }
catch (Exception error)
{
    // Mostly the picture can't be drawn. The game itself is whole, so it ends as by its close button, and saves.
    EngineConsole.Error("The game broke off.", error);
    engine.Quit();
    fault = Reason(error);
}

bool isSaved = GameStart.End();
// From here on nothing is written. The sound may take two seconds to end, and the player may start the game again as soon as its window has gone.
hold.Dispose();
if (fault is not null) Alert.Show($"The game had to end: {fault}");
if (!isSaved) Alert.Show($"Your latest progress could not be saved in {data}.");
// Set before the window closes: if that never ends, the game leaves with this code too.
return Environment.ExitCode = isSaved && fault is null ? 0 : 1;

static string Reason(Exception error)
{
    // GetBaseException would stop where several threads have failed.
    while (error.InnerException is { } inner) error = inner;
    return error.Message;
}
