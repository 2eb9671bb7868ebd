using Content;
using Engine;
using Engine.Desktop;

string data = Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), "Quorin");
IDisposable? taken;
try { taken = DiskFolder.TryHold(data); }
catch (Exception e) when (e is IOException or UnauthorizedAccessException)
{
    EngineConsole.Error($"The game can't keep your progress in {data}. {e.Message}");
    return 1;
}

using var hold = taken;
if (hold is null)
{
    EngineConsole.Error($"Quorin is running already. Close it first: two games at once would overwrite each other's progress in {data}.");
    return 1;
}

using var icon = typeof(Program).Assembly.GetManifestResourceStream("icon");
using var engine = new EngineHost(new DesktopPlatform("Quorin", data, icon), new RealClock());
GameStart.Begin(engine);
while (engine.Frame()) { }
return 0;
