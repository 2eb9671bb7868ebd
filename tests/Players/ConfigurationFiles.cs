using System.Text;
using Engine;

namespace Players;

public static class ConfigurationFiles
{
    /// <summary>Replaces one of the game's configurations from the next start on, as the player's own file does.</summary>
    public static void WriteConfig(this IDataFolder data, string key, string json) =>
        data.Folder("remoteconfig").Write($"{key}.json", Encoding.UTF8.GetBytes(json));
}
