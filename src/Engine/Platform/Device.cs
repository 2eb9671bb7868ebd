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
            if (_id is not null) return _id;
            _id = ReadId() ?? Guid.NewGuid().ToString("N");
            Keep();
            return _id;
        }
    }

    public static string Name => Environment.MachineName;

    /// <summary>Writes the id's file if it is not there; somebody may have removed it while the game ran.</summary>
    internal static void Keep()
    {
        try
        {
            if (_id is not null && ReadId() != _id) EngineHost.Current.Platform.Data.Write(IdFile, Encoding.UTF8.GetBytes(_id));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            EngineConsole.Error("This device's id lasts only until the game ends.", error);
        }
    }

    static string? ReadId() =>
        Guid.TryParse(Encoding.UTF8.GetString(EngineHost.Current.Platform.Data.Read(IdFile) ?? []), out var kept) ? kept.ToString("N") : null;
}
