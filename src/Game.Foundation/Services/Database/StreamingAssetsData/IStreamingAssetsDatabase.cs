namespace Services.Database.StreamingAssetsData;

/// <summary>Plain files that come with the program.</summary>
public interface IStreamingAssetsDatabase
{
    string GetText(string fileName);
    byte[] GetBytes(string fileName);
    string GetFullPath(string fileName);
}
