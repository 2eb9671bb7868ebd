namespace Core.Utilities;

/// <summary>For files that people should find, such as reports for developers. Saved data belongs in the engine's data folder.</summary>
public static class FileUtils
{
    public static string GetExtension(string filePath) => Path.GetExtension(filePath);

    /// <summary>A path inside the folder. Names that lead out of it are refused: some come from configurations.</summary>
    public static string CombinePath(string folder, params ReadOnlySpan<string> names)
    {
        string root = Path.GetFullPath(folder);
        // "/" already ends with one.
        if (!Path.EndsInDirectorySeparator(root)) root += Path.DirectorySeparatorChar;
        string path = Path.GetFullPath(Path.Combine([root, .. names]));
        return path.StartsWith(root, StringComparison.Ordinal)
            ? path
            : throw new ArgumentException($"\"{string.Join('/', names!)}\" leads out of its folder.", nameof(names));
    }

    /// <summary>Creates the folder if it doesn't exist, and returns its path.</summary>
    public static string CreateFolder(string folderPath, string folderName) => Directory.CreateDirectory(CombinePath(folderPath, folderName)).FullName;

    public static string[] GetAllFilesInFolder(string path) => Directory.GetFiles(path);

    /// <summary>An existing target is an error.</summary>
    public static void CopyFile(string from, string to) => File.Copy(from, to);

    public static bool FileExist(string targetPath) => File.Exists(targetPath);
    public static void WriteAllText(string path, string data) => File.WriteAllText(path, data);

    /// <summary>What stands before the last separator; empty without one.</summary>
    public static string GetFolderPath(string filePath) => filePath[..Math.Max(0, LastSeparator(filePath))];

    /// <summary>The file's name up to its first dot.</summary>
    public static string GetFileName(string fullFilePath) => fullFilePath[(LastSeparator(fullFilePath) + 1)..].Split('.')[0];

    public static string GetProjectRootFileNameFromFullPath(string fullProjectPath) => fullProjectPath.Split(Path.DirectorySeparatorChar)[^1];

    /// <summary>The folder that the file is in, or null.</summary>
    public static string? GetProjectNameFromFullPath(string fullProjectPath) =>
        fullProjectPath.Split(Path.DirectorySeparatorChar) is [.., var folder, _] ? folder : null;

    static int LastSeparator(string path) => path.LastIndexOfAny(['/', Path.DirectorySeparatorChar]);
}

public static class AudioUtils
{
    /// <summary>Knows ".ogg", ".mp3" and ".wav", in lower case only.</summary>
    public static AudioType GetAudioTypeByExtension(string? audioExtension) => audioExtension switch
    {
        ".ogg" => AudioType.OggVorbis,
        ".mp3" => AudioType.Mpeg,
        ".wav" => AudioType.Wav,
        _ => AudioType.Unknown,
    };

    public static AudioType GetAudioTypeByUrl(string url) => GetAudioTypeByExtension(FileUtils.GetExtension(url));
}

public enum AudioType
{
    Unknown,
    OggVorbis,
    Mpeg,
    Wav,
}
