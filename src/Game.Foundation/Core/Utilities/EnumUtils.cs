using System.Runtime.CompilerServices;

namespace Core.Utilities;

/// <summary>For enums that are based on int, as all enums of the game are. Lists are in ascending order of value.</summary>
public static class EnumUtils
{
    public static T[] GetTypes<T>() where T : struct, Enum => Enum.GetValues<T>();

    public static T GetRandom<T>() where T : struct, Enum => RandomSource.Current.GetItems(Enum.GetValues<T>(), 1)[0];

    /// <summary>The next value; the last one is followed by the first. 0 if the current value is undefined.</summary>
    public static T GetNext<T>(T current) where T : struct, Enum
    {
        var values = Enum.GetValues<T>();
        int index = Array.IndexOf(values, current);
        return index < 0 ? default : values[(index + 1) % values.Length];
    }

    /// <summary>The place in the list, or -1.</summary>
    public static int GetIndex<T>(T value) where T : struct, Enum => Array.IndexOf(Enum.GetValues<T>(), value);

    /// <summary>0 for the first value, 1 for the last.</summary>
    public static float GetNormalizedValue<T>(T value) where T : struct, Enum => (float)GetIndex(value) / (Enum.GetValues<T>().Length - 1);

    public static bool HasFlag<T>(T state, T value) where T : struct, Enum => (ToInt(state) & ToInt(value)) == ToInt(value);
    public static T AddFlag<T>(T state, T value) where T : struct, Enum => FromInt<T>(ToInt(state) | ToInt(value));
    public static T RemoveFlag<T>(T state, T value) where T : struct, Enum => FromInt<T>(ToInt(state) & ~ToInt(value));
    public static T ToggleFlag<T>(T state, T value) where T : struct, Enum => HasFlag(state, value) ? RemoveFlag(state, value) : AddFlag(state, value);

    /// <summary>The value of this number, or the default when none has it.</summary>
    public static T SafeCast<T>(int intValue, T defaultValue) where T : struct, Enum =>
        Enum.IsDefined(FromInt<T>(intValue)) ? FromInt<T>(intValue) : defaultValue;

    static int ToInt<T>(T value) where T : struct, Enum => Unsafe.BitCast<T, int>(value);
    static T FromInt<T>(int value) where T : struct, Enum => Unsafe.BitCast<int, T>(value);
}
