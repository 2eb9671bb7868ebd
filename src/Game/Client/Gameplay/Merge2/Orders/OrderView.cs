using Core.Patterns.Mediators;
using Core.Patterns.Pools;

namespace Client.Gameplay.Merge2.Orders;

/// <summary>What an order card says.</summary>
public sealed record OrderCardInfo(string CustomerIconId, int Index, string Rewards, IReadOnlyList<OrderTodoInfo> Todos);

/// <param name="IsReady">It lies on the field.</param>
public readonly record struct OrderTodoInfo(M2ContentEnum Item, bool IsReady);

/// <summary>One order card.</summary>
public sealed class OrderView : BaseMediatorComponent, IPoolableObject
{
    /// <summary>New customers slide in from this far above.</summary>
    const float ShowHeight = 320;

    /// <summary>Seconds in which a served customer receives the items and smiles, before the card goes.</summary>
    const float Smile = 1.2f;

    Tween? _motion;

    bool IsReady
    {
        get;
        set
        {
            field = value;
            (value ? ReadyToGetReward : NotReadyToGetReward).Invoke();
        }
    }

    /// <summary>Raised with the index of the item in the order.</summary>
    public event Action<int>? TodoClicked;

    /// <summary>The part of the card that slides in and shrinks away.</summary>
    public required Transform Body { get; init; }

    public required GetOrderRewardButtonMediatorComponent GetRewardButton { get; init; }

    // Outputs for the template.
    public EngineEvent<OrderCardInfo> InfoChanged { get; } = new();
    public EngineEvent ReadyToGetReward { get; } = new();
    public EngineEvent NotReadyToGetReward { get; } = new();
    public EngineEvent RewardTaken { get; } = new();

    public void Bind(int orderSequenceIndex, IMediator mediator)
    {
        Init(mediator, new(orderSequenceIndex));
        GetRewardButton.Init(mediator, new(orderSequenceIndex));
    }

    public void SetInfo(OrderCardInfo info) => InfoChanged.Invoke(info);

    /// <summary>Cards that are ready lead the row.</summary>
    public void SetReadyToTakeReward(bool isReady)
    {
        IsReady = isReady;
        if (isReady) Transform.SetAsFirstSibling();
        else if (Transform.Parent!.Children.LastOrDefault(static card => card.SceneObject.Get<OrderView>() is { IsReady: true }) is { } lastReady)
            Transform.SiblingIndex = Math.Max(Transform.SiblingIndex, lastReady.SiblingIndex);
    }

    public void SetTaken()
    {
        IsReady = false;
        RewardTaken.Invoke();
    }

    public void ClickTodo(int todoIndex) => TodoClicked?.Invoke(todoIndex);

    /// <param name="delay">Seconds, as is <paramref name="duration"/>.</param>
    /// <param name="duration">Of the way down.</param>
    /// <param name="callback">The card has come.</param>
    public void Show(float delay, float duration, Action callback)
    {
        _motion?.Kill();
        Body.LocalScale = System.Numerics.Vector3.One;
        Body.LocalPosition = new(0, ShowHeight, 0);
        _motion = new Sequence(Body).Insert(delay, Body.MoveLocalTo(default, duration).SetEase(Ease.InOutSine)).OnComplete(callback);
    }

    /// <summary>Returns how many seconds it takes.</summary>
    /// <param name="duration">Of the way out, in seconds.</param>
    /// <param name="isServed">Only then is there something to smile about.</param>
    public float Hide(float duration, bool isServed = true)
    {
        float smile = isServed ? Smile : 0;
        _motion?.Kill();
        _motion = new Sequence(Body).Insert(smile, Body.ScaleTo(0, duration).SetEase(Ease.InOutSine));
        return smile + duration;
    }

    public void OnSpawned()
    {
        SceneObject.SetActive(true);
        IsReady = false;
    }

    public void OnReturnToPool()
    {
        _motion?.Kill();
        SceneObject.SetActive(false);
    }
}

/// <summary>Hands an order in; its id is the order's number.</summary>
public sealed class GetOrderRewardButtonMediatorComponent : ButtonMediatorComponent;
