using Content;
using Engine;
using Engine.Desktop;

// Made by the guarded call below: there may be no place for it.
string local = Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify);
string data = Path.Combine(local, "Quorin");
IDisposable? taken;
try { taken = DiskFolder.TryHold(data); }
catch (Exception e) when (e is IOException or UnauthorizedAccessException)
{
    Alert.Show($"The game can't keep your progress in {data}. {e.Message}");
    return 1;
}

using var hold = taken;
if (hold is null)
{
    Alert.Show($"Quorin is running already. Close it first: two games at once would overwrite each other's progress in {data}.");
    return 1;
}

// At F12 the drawing library saves a picture in the folder where the game was started, over any file of that name.
Environment.CurrentDirectory = data;
using var icon = typeof(Program).Assembly.GetManifestResourceStream("icon");
using var engine = new EngineHost(new DesktopPlatform("Quorin", data, icon), new RealClock());
GameStart.Begin(engine);
while (engine.Frame()) { }
if (GameStart.End()) return 0;
Alert.Show($"Your latest progress could not be saved in {data}.");
return 1;
