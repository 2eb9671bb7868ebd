using Core.Events;
using Engine;
using ExecutionContext = Core.Events.ExecutionContext;

namespace Game.Tests.Core.Events;

public sealed class EventBusTests : IDisposable
{
    readonly TestHost _host = new();
    readonly EventBus _bus = new();
    readonly List<string> _heard = [];

    [Fact]
    public void HandlersRunInOrderOfSubscriptionWhateverHappensToTheOthers()
    {
        var first = _bus.Subscribe<Ping>(_ => _heard.Add("first"));
        SubscriptionToken last = default;
        _bus.Subscribe<Ping>(_ =>
        {
            _heard.Add("failing");
            _bus.Unsubscribe(last);
            _bus.Subscribe<Ping>(_ => _heard.Add("new"));
            throw new InvalidOperationException();
        });
        last = _bus.Subscribe<Ping>(_ => _heard.Add("last"));

        _bus.Fire(new Ping());
        Assert.Equal(["first", "failing", "last"], _heard);

        _heard.Clear();
        _bus.Unsubscribe(first);
        _bus.Unsubscribe(first);
        _bus.Fire(new Ping());
        Assert.Equal(["failing", "new"], _heard);
    }

    [Fact]
    public void OnlyTheNamedTypeIsReached()
    {
        _bus.Subscribe<Ping>(_ => _heard.Add("base"));
        _bus.Subscribe<LoudPing>(_ => _heard.Add("derived"));
        _bus.Fire(new LoudPing());
        _bus.Fire<Ping>(new LoudPing());
        Assert.Equal(["derived", "base"], _heard);
    }

    [Fact]
    public void TheMainThreadDeliversInItsNextFrameByPriority()
    {
        var dispatcher = MainThreadDispatcher.Instance;
        _host.Frame();
        _bus.Subscribe<Ping>(_ => _heard.Add("event"));
        _bus.Fire(new Ping(), ExecutionContext.MainThread);
        dispatcher.Enqueue(() => _heard.Add("5"), 5);
        dispatcher.Enqueue(() =>
        {
            _heard.Add("10");
            dispatcher.Enqueue(() => _heard.Add("later"), 10);
            dispatcher.Enqueue(() => _heard.Add("regular"));
            throw new InvalidOperationException();
        }, 10);
        Assert.Empty(_heard);

        _host.Frame();
        Assert.Equal(["10", "5", "event", "regular"], _heard);
        _host.Frame();
        Assert.Equal("later", _heard[^1]);
    }

    [Fact]
    public void TheHighestPriorityComesOutFirst()
    {
        var queue = new PriorityQueue<char>();
        foreach (var (item, priority) in new[] { ('a', 3), ('b', 1), ('c', 3), ('d', 3) }) queue.Enqueue(item, priority);
        string order = "";
        while (queue.TryDequeue(out char item)) order += item;
        Assert.Equal("adcb", order);
    }

    public void Dispose() => _host.Dispose();

    class Ping : GameEvent;

    sealed class LoudPing : Ping;
}
