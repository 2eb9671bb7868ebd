using Gameplay.Conditions;

namespace Client.Gameplay.Merge2.GameConditions;

/// <summary>The selected cell holds an item.</summary>
public sealed class M2ContentSelectedConditionConfig(bool isIgnoreBlocked, BaseConditionParams? baseConditionArgs = null)
    : GameConditionConfig(nameof(GlobalConditionTypeEnum.M2ContentSelected), baseConditionArgs)
{
    public M2ContentSelectedConditionConfig() : this(false) { }

    /// <summary>Items under blocks don't count.</summary>
    public bool IsIgnoreBlocked { get; private set; } = isIgnoreBlocked;
}

/// <summary>The selected cell holds an item with a discovery reward to claim.</summary>
public sealed class M2HasNewContentDiscoveredConditionConfig() : GameConditionConfig(nameof(GlobalConditionTypeEnum.M2HasNewContentDiscovered), null);
