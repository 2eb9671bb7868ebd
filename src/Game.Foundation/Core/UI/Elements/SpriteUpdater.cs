using Services.SpritesProvision;

namespace Core.UI.Elements;

/// <summary>Fetches a sprite by its key for the template.</summary>
public sealed class SpriteUpdater : Component
{
    /// <summary>Null when there is no such sprite.</summary>
    public EngineEventSprite SpriteChanged { get; } = new();

    public void SetSpriteId(string key) => GlobalRegs.Regs.Resolve<ISpriteAssetsService>()?.TryGetSprite(key, SpriteChanged.Invoke);
}
