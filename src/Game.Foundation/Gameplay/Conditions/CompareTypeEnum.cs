using Services.JsonSerialization;

namespace Gameplay.Conditions;

/// <summary>How the observed value must stand to the configured target.</summary>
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
