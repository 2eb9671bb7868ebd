namespace Gameplay.Conditions;

public enum CombineTypeEnum
{
    NONE = 0,
    OR = 2,
    AND = 4,
}
