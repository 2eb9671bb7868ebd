using System.Numerics;
using Core.Animations.State;
using Core.Patterns.Pools;
using Core.UI;
using Core.UI.Texts;

namespace Gameplay.Rewards.Popup;

/// <param name="PrecisionGroup">Decimals of a shortened count: 1500 becomes "+1.5K". Without decimals it would be rounded up to 2000.</param>
public readonly record struct RewardItemViewModel(RewardEntity? Reward, float ItemScaleMultiplier = 1, int PrecisionGroup = 1)
{
    public string RewardSpriteAssetName => Reward?.SpriteAssetName ?? "";
    public string CountString => Reward?.ToBeautyStringWithPrecision(PrecisionGroup) ?? "";
}

/// <summary>A cell that shows a reward: its icon and its count.</summary>
public interface IRewardItemView : IPoolableObject
{
    void Setup(RewardItemViewModel viewModel, bool isHidden);

    /// <summary>Shows the reward.</summary>
    void SetOpened();

    void SetPreviewState();
    void SetScale(float scale);
    void SetIconId(string iconId);
    void SetCount(string text);
}

public class RewardItemView : SceneBehaviourEx, IRewardItemView
{
    const string Hidden = "Hidden", Open = "Open", Done = "Done", Preview = "Preview";

    /// <summary>Plays "Hidden", "Open", "Done" and "Preview". Null for a cell that isn't animated.</summary>
    public AnimatorProxy? Animator { get; init; }

    public TextProxy? CountText { get; init; }

    /// <summary>The part that appears and disappears: this object, unless the template names another one.</summary>
    public SceneObject Container { get => field ?? SceneObject; init; } = null!;

    // Outputs for the template.

    /// <summary>With the name of the icon.</summary>
    public EngineEventString IdChanged { get; } = new();

    public EngineEvent AppearRun { get; } = new();

    public virtual void Setup(RewardItemViewModel viewModel, bool isHidden)
    {
        Container.SetActive(true);
        SetScale(viewModel.ItemScaleMultiplier);
        SetIconId(viewModel.RewardSpriteAssetName);
        SetCount(viewModel.CountString);
        if (isHidden) SetHiddenState();
    }

    public virtual void SetOpened()
    {
        if (Animator is { IsActiveAndEnabled: true }) ShowEndOf(Done);
    }

    public virtual void SetPreviewState() => ShowEndOf(Preview);
    public virtual void SetHiddenState() => ShowEndOf(Hidden);
    public virtual void SetScale(float scale) => Container.Transform.LocalScale = new Vector3(scale);
    public virtual void SetIconId(string iconId) => IdChanged.Invoke(iconId);
    public virtual void SetCount(string text) => CountText?.SetText(text);

    public virtual void OnSpawned() => Container.SetActive(true);
    public virtual void OnReturnToPool() => Container.SetActive(false);
    public virtual void Disable() => Container.SetActive(false);

    public void RunAppearAnimation()
    {
        AppearRun.Invoke();
        Animator?.Play(Open);
    }

    /// <summary>For a cell that is in view. <see cref="SetHiddenState"/> hides it at once.</summary>
    public void RunHideAnimation() => Animator?.Play(Hidden);

    void ShowEndOf(string state) => Animator?.Play(new AnimationRunParams(state, 0, 1, 1));
}
