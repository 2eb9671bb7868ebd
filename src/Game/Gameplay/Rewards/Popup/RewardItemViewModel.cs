namespace Gameplay.Rewards.Popup;

/// <param name="PrecisionGroup">Decimals of a shortened count.</param>
public readonly record struct RewardItemViewModel(RewardEntity? Reward, float ItemScaleMultiplier, int PrecisionGroup)
{
    public string RewardSpriteAssetName => Reward?.SpriteAssetName ?? "";
    public string CountString => Reward?.ToBeautyStringWithPrecision(PrecisionGroup) ?? "";
}
