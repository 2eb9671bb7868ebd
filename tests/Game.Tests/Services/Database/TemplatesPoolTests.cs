using System.Numerics;
using Core.Logging;
using Engine;
using Services.Database.DbContext.ContentCatalogWrapper;
using Services.Database.PooledTemplates;
using Services.Database.PooledTemplates.Lifecycle;

namespace Game.Tests.Services.Database;

public sealed class TemplatesPoolTests : IDisposable
{
    readonly TestHost _host = new();
    readonly RecordedLogs _logs = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void InstancesAreMadeOnceAndUsedAgain()
    {
        var pool = Pool();
        var first = pool.GetInstanceAsync("Coin");
        var second = pool.GetInstanceAsync("coin");
        Assert.False(first.IsCompleted || second.IsCompleted);
        _host.Frame();
        var coin = Got(first);
        Assert.NotSame(coin, Got(second));
        Assert.Equal("coin", coin!.Name);

        pool.ReturnInstanceToPool(coin);
        pool.ReturnInstanceToPool(coin);
        Assert.True(coin.Transform.Position.Y > 100000);
        Assert.Same(coin, Got(pool.GetInstanceAsync("COIN")));
        Assert.False(pool.GetInstanceAsync("coin").IsCompleted);

        pool.ReturnInstanceToPool(coin);
        coin.Destroy();
        Assert.NotSame(coin, Get(pool, "coin"));
    }

    [Theory]
    [InlineData("")]
    [InlineData("unknown")]
    [InlineData("broken")]
    public void WhatCannotBeMadeIsNothing(string name)
    {
        var pool = Pool();
        Assert.Null(Get(pool, name));
        Assert.NotNull(Get(pool, "coin"));
        Assert.Equal(name == "broken" ? 1 : 0, _logs.At(LogslevelEnum.Exception).Count());
    }

    [Fact]
    public void LifecyclesParkAndRevive()
    {
        var hidden = Pool(new DisablePoolObjectLifecycle());
        var coin = Get(hidden, "coin")!;
        hidden.ReturnInstanceToPool(coin);
        Assert.False(coin.ActiveSelf);
        Assert.True(Get(hidden, "coin")!.ActiveSelf);

        var shrunk = Pool(new MoveAndScalePoolObjectLifecycle());
        coin = Get(shrunk, "coin")!;
        Assert.Equal(Vector3.One, coin.Transform.LocalScale);
        shrunk.ReturnInstanceToPool(coin);
        Assert.Equal(Vector3.Zero, coin.Transform.LocalScale);
    }

    ContentCatalogTemplatesPool Pool(IPoolObjectLifecycle? lifecycle = null)
    {
        var catalogue = _host.Engine.Catalogue;
        catalogue.AddTemplate("things", "Coin", () => new("template") { Transform = { LocalScale = new(2) } }, "things");
        catalogue.AddTemplate("things", "broken", () => throw new InvalidOperationException("broken"), "things");
        return new(new(1, 1, ["things"], "Intersection", lifecycle), new ContentCatalogDatabase(_logs, new ResourceEqualityComparer()), _logs);
    }

    SceneObject? Get(ContentCatalogTemplatesPool pool, string name)
    {
        var task = pool.GetInstanceAsync(name);
        _host.Frame();
        return Got(task);
    }

    static SceneObject? Got(Task<SceneObject?> task)
    {
        Assert.True(task.IsCompletedSuccessfully);
        return task.GetAwaiter().GetResult();
    }
}
