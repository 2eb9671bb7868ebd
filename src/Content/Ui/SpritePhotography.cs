namespace Content.Ui;

/// <summary>Photographs all sprites while the loading picture stands: a few in each frame, so that the picture keeps moving.</summary>
public sealed class SpritePhotography : Component
{
    /// <summary>Seconds of each frame.</summary>
    const double Share = 0.03;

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
        new SceneObject("sprite_photography").Add<SpritePhotography>();
    }

    /// <summary>For what is seen before all are taken.</summary>
    public static void Take(string name)
    {
        if (EngineHost.Current.Sprites.All.FirstOrDefault(model => model.Sprite.Name == name) is { Sprite.Texture: null } model) Take(model);
    }

    protected override void OnUpdate(float delta)
    {
        var all = EngineHost.Current.Sprites.All;
        // Once the game can be seen nothing may be missing in it.
        bool isCovered = EngineHost.Current.Scene.Find(LoadingPicture.Template.Name) != null;
        // The other cores begin after the first picture: it would come later for them.
        if (isCovered && !_isPictureShown)
        {
            _isPictureShown = true;
            return;
        }
        for (double end = isCovered ? EngineTime.RealNow + Share : double.MaxValue; _taken < all.Count && EngineTime.RealNow < end; _taken++)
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
