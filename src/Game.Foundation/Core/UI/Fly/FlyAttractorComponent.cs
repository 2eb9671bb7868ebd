namespace Core.UI.Fly;

/// <summary>A counter that flying rewards go to.</summary>
public interface IFlyAttractor
{
    bool IsActive { get; }

    /// <summary>Its screen is there, whether it shows itself or not.</summary>
    bool IsOnScreen { get; }

    /// <summary>Name of a <see cref="FlyAttractorTypeEnum"/> value.</summary>
    string AttractorType { get; }

    string Id { get; }
    Transform? AttractorTransform { get; }
    void OnOneItemArrived(FlyItemArriveInfo info);

    /// <summary>The player already has so much more, but the counter shows it only when it flies here. A number below 0 takes that back.</summary>
    void HoldBack(int delta);

    /// <summary>The counter steps back by what is about to arrive.</summary>
    void DoBeforeFly(int count);

    void EndArrival();
}

/// <summary>Makes a counter the target of flying rewards.</summary>
public sealed class FlyAttractorComponent : SceneBehaviourEx, IFlyAttractor
{
    string _id = "";
    bool _isPlaced;

    public required FlyAttractorTypeEnum Type { get; init; }

    /// <summary>Where the icons go; the own object unless the template names another one.</summary>
    public Transform? Target { get; init; }

    public bool IsAutoRegister { get; init; } = true;

    /// <summary>The counter's own switch; one that is not shown is not active either.</summary>
    public bool IsSwitchedOn { get; set; } = true;

    // Outputs for the template.
    public EngineEvent FirstFlyObjectArrived { get; } = new();

    /// <summary>With the amount that one icon brought.</summary>
    public EngineEventInt CoinArrived { get; } = new();

    /// <summary>With the amount by which to step back unseen, below 0, or forward again.</summary>
    public EngineEventInt HeldBack { get; } = new();

    /// <summary>With the amount by which to step back: below 0.</summary>
    public EngineEventInt BeforeFly { get; } = new();

    public EngineEvent FlyEnd { get; } = new();

    public string AttractorType => Type.ToString();
    public Transform? AttractorTransform => IsDestroyed ? null : Target ?? Transform;
    public bool IsActive => IsSwitchedOn && ThisSceneObject is { ActiveInTree: true };

    public bool IsOnScreen => ThisSceneObject?.Transform.Parent is not { SceneObject.ActiveInTree: false };

    /// <summary>A new id is known from then on; the old one stays known too.</summary>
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

    /// <summary>Each time it is shown: several screens have a counter for gold, and the one in view is to be flown to.</summary>
    protected override void OnEnabled()
    {
        if (IsAutoRegister) Register();
    }

    void Register()
    {
        // A counter may stand before the service does.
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
