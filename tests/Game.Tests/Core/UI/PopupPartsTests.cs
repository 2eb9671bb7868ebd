using Core.UI.Popups;
using Engine;
using Services.Database.PooledTemplates;

namespace Game.Tests.Core.UI;

/// <summary>What a popup can be put together from.</summary>
public sealed class PopupPartsTests : IDisposable
{
    readonly TestHost _host = new();
    readonly SlowPool _pool = new();
    readonly List<string> _heard = [];

    public void Dispose() => _host.Dispose();

    [Fact]
    public async Task APopupShowsOnlyTheInnerViewThatWasAskedForLast()
    {
        var root = new SceneObject("content").Transform;
        var inner = new PopupNestedViewModel(_pool, root, static view => view.SetActive(false));
        Task first = inner.CreateViewAsync("first", () => _heard.Add("first")), second = inner.CreateViewAsync("second", () => _heard.Add("second"));
        _pool.Deliver("second");
        _pool.Deliver("first");
        await Task.WhenAll(first, second);
        Assert.Equal("second", inner.CurrentView?.Name);
        Assert.Same(root, inner.CurrentView!.Transform.Parent);

        // It is there already.
        await inner.CreateViewAsync("second", () => _heard.Add("again"));
        Assert.Equal(["second", "again"], _heard);

        // Closed before the next one came.
        var third = inner.CreateViewAsync("third", () => _heard.Add("third"));
        inner.Hide();
        _pool.Deliver("third");
        await third;
        Assert.Null(inner.CurrentView);
        Assert.Equal(["first", "second", "third"], _pool.Returned);
    }

    [Fact]
    public void AMultiEventTellsTheFirstBeforeTheLast()
    {
        var opened = new MultiEvent<int>();
        opened.Call(0);
        opened.After += value => _heard.Add($"after {value}");
        opened.On += value => _heard.Add($"on {value}");
        opened.Before += value => _heard.Add($"before {value}");
        opened.Call(1);
        Assert.Equal(["before 1", "on 1", "after 1"], _heard);
    }

    sealed class SlowPool : ITemplatesPool
    {
        readonly Dictionary<string, TaskCompletionSource<SceneObject?>> _awaited = [];

        public List<string> Returned { get; } = [];

        public Task<SceneObject?> GetInstanceAsync(string? templateName) => (_awaited[templateName!] = new()).Task;

        public void Deliver(string name) => _awaited[name].SetResult(new(name));

        public void ReturnInstanceToPool(SceneObject? instance)
        {
            if (instance is not null) Returned.Add(instance.Name);
        }
    }
}
