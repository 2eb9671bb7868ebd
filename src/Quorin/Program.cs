using Engine;
using Engine.Desktop;

string data = Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), "Quorin");
using var engine = new EngineHost(new DesktopPlatform("Quorin", data), new RealClock());
while (engine.Frame()) { }
