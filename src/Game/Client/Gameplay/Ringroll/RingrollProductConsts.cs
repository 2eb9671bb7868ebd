namespace Client.Gameplay.Ringroll;

/// <summary>What the board sells for game currency.</summary>
public static class RingrollProductConsts
{
    public const string PRODUCT_ID_CATAPULTSKIP = "product_catapultskip";
    public const string PRODUCT_ID_JAILPENALTY = "product_jailpenalty";
    public const string PRODUCT_ID_PLAYERLEVEL = "product_playerlevel";
    public const string PRODUCT_ID_ROLLDICE = "product_roll";
    public const string PRODUCT_ID_PENALTY_SLOT = "product_penalty_slot";
}
