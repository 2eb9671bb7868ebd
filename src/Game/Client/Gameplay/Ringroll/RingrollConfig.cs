using System.Numerics;
using Client.Gameplay.Ringroll.Field.Slots;

namespace Client.Gameplay.Ringroll;

public sealed record RingrollConfig
{
    /// <summary>The board's place while it starts.</summary>
    public Vector3 ContainerCoords { get; init; }

    /// <summary>How far a slot gives way under the token, and for how long.</summary>
    public float SlotPushDepth { get; init; }
    public float SlotPushLengthSec { get; init; }

    public string TableViewName { get; init; } = "";

    /// <summary>Kinds of slot on which the token lands so heavily that the ring shakes.</summary>
    public HashSet<SlotTypeEnum> ShockWaveSlots { get; init; } = [];

    public bool IsShockWaveSlot(SlotTypeEnum slotType) => ShockWaveSlots.Contains(slotType);
}

/// <summary>What the board sells for game currency.</summary>
public static class RingrollProductConsts
{
    public const string PRODUCT_ID_CATAPULTSKIP = "product_catapultskip";
    public const string PRODUCT_ID_JAILPENALTY = "product_jailpenalty";
    public const string PRODUCT_ID_PLAYERLEVEL = "product_playerlevel";
    public const string PRODUCT_ID_ROLLDICE = "product_roll";
    public const string PRODUCT_ID_PENALTY_SLOT = "product_penalty_slot";
}
