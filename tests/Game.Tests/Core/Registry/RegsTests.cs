using Core.Registry;

namespace Game.Tests.Core.Registry;

public sealed class RegsTests
{
    readonly RegsContainer _regs = new("Test");

    [Fact]
    public void TheLastBindingWinsAndEveryDisposableIsDisposedOnce()
    {
        Thing first = new(), second = new();
        _regs.Bind<IThing>(first);
        _regs.Bind<IThing>(second);
        _regs.Bind(second);
        Assert.Same(second, _regs.Resolve<IThing>());

        _regs.Dispose();
        Assert.Equal((1, 1), (first.Disposals, second.Disposals));
        Assert.Null(_regs.Resolve<IThing>());
    }

    [Fact]
    public void WhatIsMissingIsLookedForByMappingThenInTheParent()
    {
        var parent = new RegsContainer("Parent", (typeof(IThing), new Thing()));
        _regs.SetParentDeps(parent);
        _regs.RegisterType<IThing, Thing>();
        Assert.Same(parent.Resolve<IThing>(), _regs.Resolve<IThing>());
        Assert.False(_regs.IsBound<IThing>());

        var own = new Thing();
        _regs.Bind(own);
        Assert.Same(own, _regs.Resolve<IThing>());
        Assert.True(_regs.IsBound<IThing>());

        _regs.Bind<IThing>(null);
        Assert.Null(_regs.Resolve<IThing>());

        var strict = new RegsContainer("Strict");
        strict.SetThrowOnResolveFail(true);
        var error = Assert.Throws<KeyNotFoundException>(() => strict.Resolve<IThing>());
        Assert.Equal("Could not resolve type IThing in container Strict", error.Message);
    }

    [Fact]
    public void WhatIsNeededAndMissingIsNamedWithWhoNeedsIt()
    {
        var error = Assert.Throws<InvalidOperationException>(() => _regs.Need<IThing>());
        Assert.Matches(@"^RegsTests\.cs:\d+ needs IThing, and nothing has bound it yet$", error.Message);
        error = Assert.Throws<InvalidOperationException>(() => _regs.Config<Thing>("thing"));
        Assert.Matches(@"^RegsTests\.cs:\d+ needs IProjectConfigService, ", error.Message);
    }

    [Fact]
    public void ALazyHandleTellsOnceWhenItsTypeIsBoundAndKeepsThatValue()
    {
        var lazy = _regs.ResolveLazy<IThing>();
        int found = 0;
        lazy.ValueFound += () => found++;
        _regs.Bind("something else");
        Assert.Null(lazy.Value);

        var thing = new Thing();
        _regs.Bind<IThing>(thing);
        _regs.Bind<IThing>(new Thing());
        Assert.Equal(1, found);
        Assert.Same(thing, lazy.Value);
        Assert.Same(lazy, _regs.ResolveLazy<IThing>());
    }

    interface IThing;

    sealed class Thing : IThing, IDisposable
    {
        public int Disposals;
        public void Dispose() => Disposals++;
    }
}
