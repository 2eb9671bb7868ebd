namespace Core.UI.Fly;

/// <summary>A counter that flying rewards go to.</summary>
public interface IFlyAttractor
{
    bool IsActive { get; }

    /// <summary>Its screen is shown, even if the counter itself is hidden.</summary>
    bool IsOnScreen { get; }

    /// <summary>Name of a <see cref="FlyAttractorTypeEnum"/> value.</summary>
    string AttractorType { get; }

    string Id { get; }
    Transform? AttractorTransform { get; }
    void OnOneItemArrived(FlyItemArriveInfo info);

    /// <summary>The player already has this amount, but the counter must not show it until it flies here. A negative number undoes that.</summary>
    void HoldBack(int delta);

    /// <summary>Lowers the shown number by what is about to arrive, so that it can count up again.</summary>
    void DoBeforeFly(int count);

    void EndArrival();
}

/// <summary>Makes a counter the target of flying rewards.</summary>
public sealed class FlyAttractorComponent : SceneBehaviourEx, IFlyAttractor
{
    string _id = "";
    bool _isPlaced;

    public required FlyAttractorTypeEnum Type { get; init; }

    /// <summary>Where the icons fly to; the counter's own object, unless the template sets another.</summary>
    public Transform? Target { get; init; }

    public bool IsAutoRegister { get; init; } = true;

    /// <summary>The counter's own switch. A counter that is not shown is inactive in any case.</summary>
    public bool IsSwitchedOn { get; set; } = true;

    // Outputs for the template.
    public EngineEvent FirstFlyObjectArrived { get; } = new();

    /// <summary>With the amount that one icon brought.</summary>
    public EngineEventInt CoinArrived { get; } = new();

    /// <summary>With the amount by which the shown number changes, without an animation: below 0 when a reward is held back.</summary>
    public EngineEventInt HeldBack { get; } = new();

    /// <summary>With the amount by which the shown number is lowered: below 0.</summary>
    public EngineEventInt BeforeFly { get; } = new();

    public EngineEvent FlyEnd { get; } = new();

    public string AttractorType => Type.ToString();
    public Transform? AttractorTransform => IsDestroyed ? null : Target ?? Transform;
    public bool IsActive => IsSwitchedOn && ThisSceneObject is { ActiveInTree: true };

    public bool IsOnScreen => ThisSceneObject?.Transform.Parent is not { SceneObject.ActiveInTree: false };

    /// <summary>A new id is registered at once; the counter also stays registered under the old one.</summary>
    public string Id
    {
        get => _id;
        set
        {
            _id = value;
            if (_isPlaced) Register();
        }
    }

    public void HoldBack(int delta) => HeldBack.Invoke(-delta);
    public void DoBeforeFly(int count) => BeforeFly.Invoke(-count);

    public void OnOneItemArrived(FlyItemArriveInfo info)
    {
        if (info.ObjectIndex == 1) FirstFlyObjectArrived.Invoke();
        CoinArrived.Invoke(info.CountCarriedByOneFlyObject);
    }

    public void EndArrival() => FlyEnd.Invoke();

    protected override void OnCreated() => _isPlaced = true;

    /// <summary>Registers each time it is shown: several screens have a counter for gold, and rewards must fly to the one in view.</summary>
    protected override void OnEnabled()
    {
        if (IsAutoRegister) Register();
    }

    void Register()
    {
        // The counter may be created before the service.
        var service = GlobalRegs.Regs.ResolveLazy<IFlyService>();
        if (service.Value is { } fly) fly.Register(this);
        else service.ValueFound += () => service.Value!.Register(this);
    }
}

/// <summary>What a counter on screen collects. Requests name it by the value's name.</summary>
public enum FlyAttractorTypeEnum
{
    generic = 0,
    inventory = 4,
    inslotitem = 16,
    registryint = 32,
    gold = 1000,
    dice = 1002,
    cook = 1004,
    exp = 1008,
    key = 1012,
    task = 4003,
}

/// <param name="ObjectIndex">Number of the icon that arrived, from 1.</param>
/// <param name="AlreadyArrivedCount">The amount that has arrived so far, with this icon.</param>
/// <param name="CountCarriedByOneFlyObject">The amount this icon carried.</param>
public readonly record struct FlyItemArriveInfo(int ObjectIndex, int AlreadyArrivedCount, int CountCarriedByOneFlyObject, int TotalCountInReceiveAnimation)
{
    public int Elapsed => TotalCountInReceiveAnimation - AlreadyArrivedCount;
}
