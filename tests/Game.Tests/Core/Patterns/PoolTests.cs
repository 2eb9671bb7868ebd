using Core.Patterns.Pools;
using Core.Patterns.Pools.EnginePools;
using Core.UI;
using Engine;

namespace Game.Tests.Core.Patterns;

public sealed class PoolTests : IDisposable
{
    readonly TestHost _host = new();

    [Fact]
    public void EntriesAreHandedOutByKeyAndTakenBack()
    {
        var (a, b, c) = (Make("a"), Make("b"), Make("c"));
        var pool = new LocalPool<int, View>([a, b, null, c]);
        Assert.Equal([c, b, c, a, null], new[] { pool.GetById(1), pool.GetById(2), pool.GetById(1), pool.GetById(3), pool.GetById(4) });
        Assert.Equal((1, 1), (c.Spawns, c.Returns));

        Assert.True(pool.ReturnToPoolById(2));
        Assert.False(pool.ReturnToPoolById(2));
        Assert.Same(b, pool.GetById(5));

        pool.ReturnAllToPool();
        Assert.Empty(pool.ActiveInstances);
        Assert.False(pool.TrySearchForAlreadyActiveView(1, out _));

        var growing = new LocalPool<string, View>(null, () => Make("made"));
        Assert.NotSame(growing.GetById("x"), growing.GetById("y"));
    }

    [Fact]
    public async Task APoolKeepsOnlySoManyIdleObjects()
    {
        int made = 0;
        var pool = new SceneObjectPool(new(PoolType.Stack, 1, 0, () => new SceneObject($"{++made}"))).Pool!;
        var (first, second) = (await pool.GetAsync(), await pool.GetAsync());
        pool.Release(first);
        pool.Release(first);
        pool.Release(second);
        Assert.Equal((1, false, true), (pool.CountInactive, first.IsDestroyed, second.IsDestroyed));
        Assert.False(first.ActiveSelf);
        Assert.Same(first, await pool.GetAsync());
        Assert.True(first.ActiveSelf);
        Assert.Equal(2, made);
    }

    static View Make(string name) => new SceneObject(name).Add<View>();

    public void Dispose() => _host.Dispose();

    sealed class View : SceneBehaviourEx, IPoolableObject
    {
        public int Spawns, Returns;
        public void OnSpawned() => Spawns++;
        public void OnReturnToPool() => Returns++;
    }
}
