namespace Services.Database.StreamingAssetsData;

/// <summary>Plain files that come with the program.</summary>
public interface IStreamingAssetsDatabase
{
    string GetText(string fileName);
    byte[] GetBytes(string fileName);
    string GetFullPath(string fileName);
}

public sealed class StreamingAssetsDatabase : IStreamingAssetsDatabase
{
    static readonly string Folder = Path.Combine(AppContext.BaseDirectory, "StreamingAssets") + Path.DirectorySeparatorChar;

    public string GetText(string fileName) => File.ReadAllText(GetFullPath(fileName));
    public byte[] GetBytes(string fileName) => File.ReadAllBytes(GetFullPath(fileName));

    /// <summary>Loads a PNG or JPEG file.</summary>
    public Sprite LoadTexture(string fileName) => EngineHost.Current.Platform.Renderer.ReadPicture(fileName, GetBytes(fileName));

    /// <summary>Refuses a name that leads out of the folder.</summary>
    public string GetFullPath(string fileName)
    {
        string path = Path.GetFullPath(fileName, Folder);
        return path.StartsWith(Folder, StringComparison.Ordinal) ? path : throw new ArgumentException($"\"{fileName}\" lies outside the program's files.");
    }
}
