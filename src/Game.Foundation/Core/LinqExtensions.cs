using System.Diagnostics.CodeAnalysis;
using System.Numerics;
using System.Text;
using Core.CoreMath;

namespace Core;

public static class LinqExtensions
{
    /// <summary>The elements' texts, each followed by the divider, the last one too. Null for a null sequence.</summary>
    [return: NotNullIfNotNull(nameof(list))]
    public static string? AsString<T>(this IEnumerable<T>? list, Func<T, string?>? lookup = null, string? divider = "  |  ") =>
        list.AsStringWithIndex(lookup is null ? null : (_, item) => lookup(item), divider);

    /// <inheritdoc cref="AsString{T}"/>
    [return: NotNullIfNotNull(nameof(list))]
    public static string? AsStringWithIndex<T>(this IEnumerable<T>? list, Func<int, T, string?>? lookup = null, string? divider = "  |  ")
    {
        if (list is null) return null;
        var text = new StringBuilder();
        int index = 0;
        foreach (var item in list) text.Append(lookup is null ? item?.ToString() : lookup(index++, item)).Append(divider);
        return text.ToString();
    }

    public static string AsString(this Vector2 coords) => $"{coords.X}:{coords.Y}";
    public static string AsString(this Vector3 coords) => $"{coords.X}:{coords.Y}:{coords.Z}";

    /// <summary>Size and centre, as seen along the z axis.</summary>
    public static string AsString(this BoundsEx bounds) =>
        $"[{bounds.MaxX - bounds.MinX}:{bounds.MaxY - bounds.MinY}|{bounds.Center.X}:{bounds.Center.Y}]";

    /// <summary>"1203" as 1, 2, 0, 3; any other character is a format error.</summary>
    public static int[] AsDigits(this string numberStr) =>
        [.. numberStr.Select(static digit => char.IsAsciiDigit(digit) ? digit - '0' : throw new FormatException($"\"{digit}\" is no digit."))];

    /// <summary>The first element of each key, in their order.</summary>
    public static IEnumerable<T> Distinct<T, TKey>(this IEnumerable<T> list, Func<T, TKey> lookup) =>
        list.Distinct(new StructEqualityComparer<T, TKey>(lookup));

    /// <inheritdoc cref="Distinct{T, TKey}"/>
    public static IEnumerable<T> DistinctBy<T, TKey>(IEnumerable<T> items, Func<T, TKey> property) => Enumerable.DistinctBy(items, property);

    /// <summary>For an index outside the sequence it throws an <see cref="InvalidOperationException"/>; a list throws its own exception.</summary>
    public static T ElementAtFast<T>(this IEnumerable<T> collection, int index)
    {
        if (collection is IList<T> list) return list[index];
        int place = 0;
        foreach (var item in collection)
            if (place++ == index) return item;
        throw new InvalidOperationException("Index out of bounds");
    }

    /// <summary>A random element, or the default if there is none.</summary>
    public static T? Random<T>(this IEnumerable<T>? input)
    {
        var items = input as IReadOnlyList<T> ?? [.. input ?? []];
        return items.Count == 0 ? default : items[RandomSource.Int(0, items.Count)];
    }

    /// <summary>A shuffled copy.</summary>
    public static List<T> Randomize<T>(this IEnumerable<T> source)
    {
        List<T> copy = [.. source];
        copy.Shuffle();
        return copy;
    }

    /// <summary>Shuffles the list itself.</summary>
    public static void Shuffle<T>(this IList<T> list)
    {
        for (int n = list.Count - 1; n > 0; n--)
        {
            int k = RandomSource.Int(0, n + 1);
            (list[k], list[n]) = (list[n], list[k]);
        }
    }

    /// <summary>Compares elements by a key.</summary>
    public sealed class StructEqualityComparer<T, TKey>(Func<T, TKey> lookup) : IEqualityComparer<T>
    {
        public bool Equals(T? x, T? y) => EqualityComparer<TKey>.Default.Equals(lookup(x!), lookup(y!));
        public int GetHashCode(T obj) => lookup(obj)?.GetHashCode() ?? 0;
    }
}
