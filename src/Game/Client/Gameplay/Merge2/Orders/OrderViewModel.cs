using Client.Gameplay.Merge2.UIs;
using Core.UI.Localization;
using Core.Utilities;

namespace Client.Gameplay.Merge2.Orders;

/// <summary>Keeps an order's card up to date.</summary>
public sealed class OrderViewModel
{
    readonly OrderModel _order;
    readonly OrderView _view;
    readonly IM2ActivityScreenController _screen;
    readonly ILocalizationService _localization;
    bool _isReadyToTakeReward;

    public OrderViewModel(OrderModel order, OrderView view, IM2ActivityScreenController screen, ILocalizationService localization)
    {
        (_order, _view, _screen, _localization) = (order, view, screen, localization);
        view.Bind(order.OrderSequenceIndex, screen);
        view.TodoClicked += OnTodoClicked;
        order.Updated += OnOrderModelUpdated;
        order.Disposed += OnDisposed;
        OnOrderModelUpdated(this, new(OrderChangeTypeEnum.Init));
    }

    /// <summary>Not cached: the rewards grow with the player's progress.</summary>
    string Rewards => _localization.Get("M2_ORDER_BUTTON_GET_REWARD").FormatSafely(
        string.Concat((_order.RewardsOrNull ?? []).Select(static reward => reward.ToBeautyString())));

    /// <param name="delay">Seconds, as is <paramref name="duration"/>.</param>
    /// <param name="duration">Of the way in.</param>
    public void Show(float delay, float duration) =>
        _view.Show(delay, duration, () => OnOrderModelUpdated(this, new(OrderChangeTypeEnum.AfterAppearEnd)));

    void OnOrderModelUpdated(object? sender, OrderChangeInfo change)
    {
        if (change.ChangeType == OrderChangeTypeEnum.Taken)
        {
            _view.SetTaken();
            return;
        }
        _view.SetInfo(new(_order.CustomerIconId, _order.OrderSequenceIndex, Rewards, [
            .. (_order.Todos ?? []).Select((item, index) => new OrderTodoInfo(item, _order.IsTodoReady(index)))]));
        if (_isReadyToTakeReward == _order.IsReadyToTakeReward) return;
        _isReadyToTakeReward = !_isReadyToTakeReward;
        _view.SetReadyToTakeReward(_isReadyToTakeReward);
    }

    void OnTodoClicked(int todoIndex)
    {
        if (_order.Todos?[todoIndex] is { } item) _screen.ShowContentInfoPanel(item);
    }

    void OnDisposed()
    {
        _view.TodoClicked -= OnTodoClicked;
        _order.Updated -= OnOrderModelUpdated;
        _order.Disposed -= OnDisposed;
    }
}
