using Gameplay.Conditions;

namespace Client.Gameplay.Merge2.GameConditions;

/// <summary>The selected cell holds an item with a discovery reward to claim.</summary>
public sealed class M2HasNewContentDiscoveredConditionConfig() : GameConditionConfig(nameof(GlobalConditionTypeEnum.M2HasNewContentDiscovered), null);
