using System.Text.RegularExpressions;

namespace Services.Database.DbContext.ContentCatalogWrapper;

/// <summary>Names made from catalogue keys, and sprites by name.</summary>
public static partial class ContentCatalogUtils
{
    const string TemplateExtension = ".object";

    [GeneratedRegex(@"\([Cc]lone\)")] private static partial Regex CloneMark { get; }
    [GeneratedRegex("[Ss]prite")] private static partial Regex SpriteMark { get; }

    public static string? GetAssetName(this AssetLocation location) => GetPrimaryKeyTemplateName(location.PrimaryKey);

    /// <summary>The file name without its ending. A key without a folder has none, so its asset is never found by name.</summary>
    public static string? GetPrimaryKeyTemplateName(string? primaryKey)
    {
        int slash = primaryKey?.LastIndexOf('/') ?? -1;
        string name = slash < 0 ? "" : Path.GetFileNameWithoutExtension(primaryKey![(slash + 1)..]);
        return name.Length > 0 ? name : null;
    }

    /// <summary>The file name of an object template without its ending; null for any other asset.</summary>
    public static string? GetTemplateName(string? path) =>
        path?.EndsWith(TemplateExtension, StringComparison.OrdinalIgnoreCase) == true ? GetPrimaryKeyTemplateName(path) : null;

    public static string RemoveCloneSuffix(string name) => CloneMark.Replace(name, "");
    public static string RemoveSpriteSuffix(string name) => SpriteMark.Replace(name, "");

    /// <summary>By their names without the word "sprite"; two of the same name are an error.</summary>
    public static Dictionary<string, Sprite> ToSprites(this IEnumerable<AssetHandle<Sprite>> handles) =>
        handles.Select(static handle => handle.Result).Distinct().ToDictionary(static sprite => RemoveSpriteSuffix(sprite.Name));

    /// <summary>Ends with the task, or as cancelled when the token comes first; the task itself goes on.</summary>
    public static Task<T> WithCancellation<T>(this Task<T> task, CancellationToken cancellationToken) => task.WaitAsync(cancellationToken);
}
