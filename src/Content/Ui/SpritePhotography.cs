namespace Content.Ui;

/// <summary>
/// A sprite is photographed when it is first shown. This does it earlier, little by little while the player already looks at the board, so that no
/// window has to wait for its pictures.
/// </summary>
static class SpritePhotography
{
    /// <summary>Frames from one picture to the next, so that the game stays smooth.</summary>
    const int Pause = 2;

    /// <summary>Seconds that the board gets to arrive.</summary>
    const float Delay = 2;

    /// <summary>Takes all now, and again whenever they have got lost.</summary>
    public static void Begin()
    {
        EngineHost.Current.Sprites.Lost += TakeAll;
        TakeAll();

        static void TakeAll() => TakeAllAsync().Forget();
    }

    static async Task TakeAllAsync()
    {
        await MainLoop.Seconds(Delay);
        var engine = EngineHost.Current;
        // By size: the small ones are needed first, and at each change of size the renderer needs new memory.
        foreach (var order in engine.Sprites.All.OrderBy(static order => order.Pixels))
        {
            if (order.Sprite.IsTaken) continue;
            var model = await Task.Run(order.Make);
            if (!order.Sprite.IsTaken) engine.Platform.Renderer.TakePictures([order with { Make = () => model }]);
            await MainLoop.Frames(Pause);
        }
        // Hundreds of models are garbage now. This gives their memory back to the system.
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
    }
}
