using System.Numerics;
using Core.Animations.State;
using Services.Database.PooledTemplates;
using Services.Profile;
using Services.Profile.Inventory;

namespace Client.Gameplay.Ringroll.Actor;

/// <summary>The token.</summary>
public interface IRingrollActorController : IActorViewCoordsProvider
{
    /// <summary>Null until its template has arrived.</summary>
    IRingrollActorView? ActorView { get; }

    IActorContainerView ActorContainerView { get; }
    Quaternion ActorRotation { get; set; }
    int CurrentSlotIndex { get; set; }

    void PlayAnimation(AnimationRunParams animation);
    void DoActorJumpAnimation(float jumpHeight, float duration);
    void PlayContainerAnimation(string animationName, float duration);
    void SetActorVisible(bool isVisible);
}

public interface IActorViewCoordsProvider
{
    Vector3 ActorWorldCoords { get; set; }

    /// <summary>What the camera follows.</summary>
    Vector3 ActorCoordsZeroY { get; }
}

/// <summary>The token: shows its saved look where the board puts it, and stands on springs while the player holds a speed-up.</summary>
public sealed class RingrollActorViewController : IRingrollActorController
{
    const string JumperTemplate = "jumper_gold";

    readonly RingrollActorProfileComponent _component;
    readonly ITemplatesPool _templates;
    readonly IInventoryService _inventory;
    IRingrollActorJumperView? _jumper;
    Sequence? _jump;
    bool _isJumperComing, _isVisible = true;

    public RingrollActorViewController(
        IProfileService profileService, ITemplatesPool templates, IInventoryService inventory, IActorContainerView containerView)
    {
        (_templates, _inventory, ActorContainerView) = (templates, inventory, containerView);
        _component = profileService.GetProfileComponent<RingrollActorProfileComponent>();
        _component.ActorTypeChanged += look => UpdateViewAsync(look).Forget();
        _component.CoordsChanged += coords => Root.LocalPosition = coords;
        _component.RotationChanged += rotation => Root.LocalRotation = rotation;
        _component.AnimationStarted += animation => ActorView?.StartAnimation(animation);
        _component.SlotIndexChanged += index => CurrentSlotIndex = index;
        inventory.Changed += (_, change) =>
        {
            if (change.ChangedItem?.ItemTypeParsed == InventoryItemTypeEnum.speedup) ActualizeJumper();
        };
        ActualizeJumper();
        UpdateViewAsync(_component.Variant).Forget();
        Root.LocalPosition = _component.Coords;
    }

    public IRingrollActorView? ActorView { get; private set; }
    public IActorContainerView ActorContainerView { get; }
    public int CurrentSlotIndex { get; set; }

    public Vector3 ActorWorldCoords
    {
        get => _component.Coords;
        set => _component.Coords = value;
    }

    public Vector3 ActorCoordsZeroY => ActorWorldCoords with { Y = 0 };

    public Quaternion ActorRotation
    {
        get => _component.Rotation;
        set => _component.Rotation = value;
    }

    Transform Root => ActorContainerView.ThisTransform!;

    // ---- motion ----------------------------------------------------------------------------

    public void PlayAnimation(AnimationRunParams animation) => ActorView?.PlayAnimation(animation.ToString());

    public void PlayContainerAnimation(string animationName, float duration) =>
        ActorContainerView.Animator.Play(new AnimationRunParams(animationName, duration));

    public void DoActorJumpAnimation(float jumpHeight, float duration)
    {
        _jump?.Kill();
        var jumping = ActorContainerView.ParametricContainer;
        _jump = new Sequence(jumping)
            .Append(jumping.MoveLocalYTo(jumpHeight, duration * 0.5f).SetEase(Ease.OutCubic))
            .Append(jumping.MoveLocalYTo(0, duration * 0.5f).SetEase(Ease.InCubic));
    }

    public void SetActorVisible(bool isVisible)
    {
        _isVisible = isVisible;
        ActorView?.SetVisible(isVisible);
        _jumper?.SetVisible(isVisible);
    }

    // ---- look ------------------------------------------------------------------------------

    async Task UpdateViewAsync(ActorVariantEnum look)
    {
        RemoveView();
        var instance = look == ActorVariantEnum.none ? null : await _templates.GetInstanceAsync(look.ToString());
        if (!instance.Exists()) return;
        if (look != _component.Variant || instance.Get<IRingrollActorView>() is not { } view)
        {
            _templates.ReturnInstanceToPool(instance);
            return;
        }
        RemoveView();
        ActorView = view;
        PutIntoContainer(instance);
        view.Init(this);
        view.SetVisible(_isVisible);
    }

    void RemoveView()
    {
        if (ActorView is not { } view) return;
        ActorView = null;
        view.Dispose();
        _templates.ReturnInstanceToPool(view.ThisSceneObject);
    }

    // ---- springs ---------------------------------------------------------------------------

    bool IsInHurry => _inventory.GetCount(nameof(InventoryItemTypeEnum.speedup)) > 0;

    void ActualizeJumper()
    {
        if (IsInHurry) CreateJumperAsync().Forget();
        else RemoveJumper();
    }

    async Task CreateJumperAsync()
    {
        if (_jumper is not null || _isJumperComing) return;
        _isJumperComing = true;
        try
        {
            var instance = await _templates.GetInstanceAsync(JumperTemplate);
            if (!instance.Exists()) return;
            _jumper = instance.Get<IRingrollActorJumperView>();
            PutIntoContainer(instance);
            _jumper?.SetVisible(_isVisible);
        }
        finally
        {
            _isJumperComing = false;
        }
        if (!IsInHurry) RemoveJumper();
    }

    void RemoveJumper()
    {
        if (_jumper is not { } jumper) return;
        _jumper = null;
        _templates.ReturnInstanceToPool(jumper.ThisSceneObject);
        UpdateViewPositions();
    }

    // ---- stack -----------------------------------------------------------------------------

    void PutIntoContainer(SceneObject instance)
    {
        instance.Transform.SetParent(ActorContainerView.CenterContainer);
        instance.Transform.LocalRotation = Quaternion.Identity;
        UpdateViewPositions();
    }

    /// <summary>The look stands on the springs, and the container turns about the middle of both.</summary>
    void UpdateViewPositions()
    {
        float jumperHeight = _jumper?.Height ?? 0, half = ((ActorView?.Height ?? 0) + jumperHeight) * 0.5f;
        ActorContainerView.CenterContainer.LocalPosition = Vector3.UnitY * half;
        ActorView?.ThisTransform?.LocalPosition = Vector3.UnitY * (jumperHeight - half);
        _jumper?.ThisTransform?.LocalPosition = Vector3.UnitY * -half;
    }
}
