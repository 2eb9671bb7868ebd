namespace Client.Gameplay.Merge2;

/// <summary>The merge board's counters and flags in the profile.</summary>
public enum M2RegistryKeyEnum
{
    M2EnabledBool,
    M2EntersInt,
    M2OrdersDoneInt,
    M2MergesDoneInt,
    M2LevelsDoneInt,
}
