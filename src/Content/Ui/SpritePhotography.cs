namespace Content.Ui;

/// <summary>Photographs all sprites while the loading picture stands: a few in each frame, so that it keeps moving. It goes when all are taken.</summary>
public sealed class SpritePhotography : Component
{
    /// <summary>Seconds of each frame: while the game is put together, and when it only waits for this.</summary>
    const double Share = 0.03, LastShare = 0.2;

    const string Name = "sprite_photography";

    static int _taken;

    /// <summary>Other cores make the models, in their order and ahead of the photographs.</summary>
    readonly IEnumerator<SpriteModel> _made = EngineHost.Current.Sprites.All.AsParallel().AsOrdered().WithMergeOptions(ParallelMergeOptions.NotBuffered)
        .Select(static order =>
        {
            var model = order.Make();
            return order with { Make = () => model };
        }).GetEnumerator();

    bool _isPictureShown;

    static SpritePhotography() => TestReset.Register(static () => _taken = 0);

    /// <summary>0 to 1.</summary>
    public static float Progress => EngineHost.Current.Sprites.All.Count is var all and > 0 ? (float)_taken / all : 1;

    /// <param name="first">Needed at once.</param>
    public static void Begin(IEnumerable<string> first)
    {
        foreach (string name in first) Take(name);
        new SceneObject(Name).Add<SpritePhotography>();
    }

    /// <summary>For what is seen before all are taken.</summary>
    public static void Take(string name)
    {
        if (EngineHost.Current.Sprites.All.FirstOrDefault(model => model.Sprite.Name == name) is { Sprite.Texture: null } model) Take(model);
    }

    /// <summary>Everything else is ready. False as long as some are missing.</summary>
    public static bool TakeMore()
    {
        EngineHost.Current.Scene.Find(Name)?.Get<SpritePhotography>()!.TakeFor(LastShare);
        return EngineHost.Current.Scene.Find(Name) is null;
    }

    protected override void OnUpdate(float delta)
    {
        // The other cores begin after the first picture: it would come later for them.
        if (_isPictureShown) TakeFor(Share);
        _isPictureShown = true;
    }

    void TakeFor(double seconds)
    {
        var all = EngineHost.Current.Sprites.All;
        for (double end = EngineTime.RealNow + seconds; _taken < all.Count && EngineTime.RealNow < end; _taken++)
            if (_made.MoveNext() && _made.Current.Sprite.Texture is null) Take(_made.Current);
        if (_taken >= all.Count) SceneObject.Destroy();
    }

    protected override void OnDestroyed()
    {
        _made.Dispose();
        // Hundreds of models are waste now, and nobody sees this moment: the memory goes back to the system.
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
    }

    static void Take(SpriteModel model) => EngineHost.Current.Platform.Renderer.TakePictures([model]);
}
