using System.Text;

namespace Engine;

/// <summary>What the game may know of the machine.</summary>
public static class Device
{
    const string IdFile = "device.txt";

    static string? _id;

    static Device() => TestReset.Register(() => _id = null);

    /// <summary>A random id of our own, made at the first start and kept with the player's files; it says nothing about the machine.</summary>
    public static string Id
    {
        get
        {
            if (_id != null) return _id;
            var data = EngineHost.Current.Platform.Data;
            if (Guid.TryParse(Encoding.UTF8.GetString(data.Read(IdFile) ?? []), out var kept)) return _id = kept.ToString("N");
            _id = Guid.NewGuid().ToString("N");
            try { data.Write(IdFile, Encoding.UTF8.GetBytes(_id)); }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException)
            {
                EngineConsole.Error("This device's id lasts only until the game ends.", e);
            }
            return _id;
        }
    }

    public static string Name => Environment.MachineName;
}
