namespace Gameplay.Rewards.Popup;

/// <param name="PrecisionGroup">Decimals of a shortened count: 1500 reads "+1.5K". Without one it would promise 2000.</param>
public readonly record struct RewardItemViewModel(RewardEntity? Reward, float ItemScaleMultiplier = 1, int PrecisionGroup = 1)
{
    public string RewardSpriteAssetName => Reward?.SpriteAssetName ?? "";
    public string CountString => Reward?.ToBeautyStringWithPrecision(PrecisionGroup) ?? "";
}
