namespace Content.Ui;

/// <summary>
/// Photographs all sprites while the loading picture stands: a few in each frame, so that it keeps moving. It destroys itself when all are taken.
/// </summary>
public sealed class SpritePhotography : Component
{
    /// <summary>Seconds spent on this in each frame: while the game is loading, and when everything else is ready.</summary>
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

    /// <summary>To be called in each frame when everything else is ready. Returns false as long as some sprites are missing.</summary>
    public static bool TakeMore()
    {
        EngineHost.Current.Scene.Find(Name)?.Get<SpritePhotography>()!.TakeFor(LastShare);
        return EngineHost.Current.Scene.Find(Name) is null;
    }

    protected override void OnUpdate(float delta)
    {
        // The other cores begin only after the first frame, as their work would delay the loading picture.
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
        // Hundreds of models are garbage now. A slow collection is not noticed at this moment, and gives the memory back to the system.
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
    }

    static void Take(SpriteModel model) => EngineHost.Current.Platform.Renderer.TakePictures([model]);
}
