using Client.Gameplay.Merge2.Merge2Field;
using Core.Utilities;

namespace Client.Gameplay.Merge2;

/// <summary>The rules of the items: three chains of twelve, in which two equal ones make the next.</summary>
public static class M2Utils
{
    const int ChainLength = 12;

    static readonly M2ContentEnum[] Bases = [M2ContentEnum.Cherry1, M2ContentEnum.Candy1, M2ContentEnum.Cookie1];

    public static IReadOnlyList<M2ContentEnum> MinContentTypes => Bases;
    public static IReadOnlyList<M2ContentEnum> MaxContentTypes { get; } = Array.ConvertAll(Bases, static item => item + ChainLength - 1);
    public static IReadOnlyList<M2ContentEnum> AllMerge2ContentTypes { get; } = Enum.GetValues<M2ContentEnum>();

    public static bool IsContentEmpty(M2ContentEnum item) => item == M2ContentEnum.None;
    public static bool IsBaseContent(M2ContentEnum item) => GetContentLevel(item) == 1;
    public static bool IsContentMaxedOut(M2ContentEnum item) => GetContentLevel(item) == ChainLength;

    /// <summary>What two of this item make.</summary>
    /// <exception cref="ArgumentException">The item is at the top of its chain, or none at all.</exception>
    public static M2ContentEnum MergeContent(M2ContentEnum item) => GetContentLevel(item) is > 0 and < ChainLength
        ? item + 1
        : throw new ArgumentException($"{item} can't be merged.", nameof(item));

    /// <summary>1 to 12; 0 for no item.</summary>
    public static int GetContentLevel(M2ContentEnum item) => Base(item) is { } first ? item - first + 1 : 0;

    /// <summary>The first item of the chain, or None if the item is the top of its chain.</summary>
    public static M2ContentEnum GetBaseContentType(M2ContentEnum item) => IsContentMaxedOut(item) ? M2ContentEnum.None : Base(item) ?? M2ContentEnum.None;

    /// <summary>The whole chain, or null for no item.</summary>
    public static M2ContentEnum[]? GetContentGroupTypes(M2ContentEnum item) =>
        Base(item) is { } first ? [.. Enumerable.Range(0, ChainLength).Select(i => first + i)] : null;

    /// <summary>An item of the chain by its place from 0; beyond the top it begins anew.</summary>
    public static M2ContentEnum GetContentByGroupAndIndex(M2ContentEnum baseItem, int index) => baseItem + index % ChainLength;

    /// <summary>The chain of every item, numbered from 1; 0 for no item.</summary>
    public static IReadOnlyDictionary<M2ContentEnum, int> AllContentGroups { get; } =
        AllMerge2ContentTypes.ToDictionary(static item => item, static item => Base(item) is { } first ? Array.IndexOf(Bases, first) + 1 : 0);

    public static int GetContentGroup(M2ContentEnum item) => AllContentGroups.GetValueOrDefault(item);

    public static bool ContentGroupsAreEqual(M2ContentEnum a, M2ContentEnum b) => GetContentGroup(a) == GetContentGroup(b);

    /// <summary>Whether the text names an item, in any letter case. "None" counts too.</summary>
    public static bool IsMerge2Item(string? text) => Enum.TryParse<M2ContentEnum>(text, ignoreCase: true, out var item) && Enum.IsDefined(item);

    /// <summary>Whether the text is an item's exact name, or "None".</summary>
    public static bool IsMerge2ContentType(string? text) => ToMerge2ContentType(text) != M2ContentEnum.None || text == nameof(M2ContentEnum.None);

    public static M2ContentEnum ToMerge2ContentType(string? text) =>
        Enum.TryParse<M2ContentEnum>(text, out var item) && item.ToString() == text ? item : M2ContentEnum.None;

    // ---- blocks ----------------------------------------------------------------------------

    public static bool IsBlockLevelBrakeable(M2CellBlockLevelEnum level) => level == M2CellBlockLevelEnum.WoodBox1;
    public static bool IsBlockStateBeenSet(M2CellBlockLevelEnum level) => level != M2CellBlockLevelEnum.Free;
    public static bool IsBlockMaxedOut(int level) => level == (int)M2CellBlockLevelEnum.WoodBox2;
    public static int IncrementBlockClamped(int level) => IsBlockMaxedOut(level) ? level : level + 1;

    // ---- configuration keys ----------------------------------------------------------------

    // {0}: the level.
    public const string M2LevelConfigNameLayout = $"{nameof(M2ProjectConfigKeyEnum.Economy_M2FieldLevels)}_{{0}}";
    public const string M2LevelOrdersConfigNameLayout = $"{nameof(M2ProjectConfigKeyEnum.Economy_M2OrderLevels)}_{{0}}";

    public static string GetM2LevelConfigName(int level) => M2LevelConfigNameLayout.FormatWith(level);
    public static string GetM2OrdersLevelConfigName(int level) => M2LevelOrdersConfigNameLayout.FormatWith(level);

    static M2ContentEnum? Base(M2ContentEnum item)
    {
        foreach (var first in Bases)
            if (item >= first && item < first + ChainLength) return first;
        return null;
    }
}
