using Services.JsonSerialization;

namespace Gameplay.Conditions;

public static class ConditionUtils
{
    /// <param name="valueA">What is observed.</param>
    /// <param name="valueB">The configured target.</param>
    public static bool CheckComparisonIsPassed<T>(CompareTypeEnum compareType, T? valueA, T? valueB) where T : IComparable<T>
    {
        if (valueA is null || valueB is null)
        {
            bool bothMissing = valueA is null && valueB is null;
            return compareType switch
            {
                CompareTypeEnum.EQUAL => bothMissing,
                CompareTypeEnum.NOTEQUAL => !bothMissing,
                _ => false,
            };
        }

        int order = valueA.CompareTo(valueB);
        return compareType switch
        {
            CompareTypeEnum.GREATER => order > 0,
            CompareTypeEnum.GEQUAL => order >= 0,
            CompareTypeEnum.LESS => order < 0,
            CompareTypeEnum.LEQUAL => order <= 0,
            CompareTypeEnum.EQUAL => order == 0,
            CompareTypeEnum.NOTEQUAL => order != 0,
            _ => false,
        };
    }
}

/// <summary>How the observed value must compare to the configured target.</summary>
[JsonByName]
public enum CompareTypeEnum
{
    NONE = 0,
    GREATER = 2,
    GEQUAL = 4,
    LESS = 8,
    LEQUAL = 16,
    EQUAL = 32,
    NOTEQUAL = 64,
}
