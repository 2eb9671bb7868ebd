using Core.Utilities;

namespace Core.Audio;

public enum SfxPlayModeEnum
{
    None = 0,
    PlayOnEnable = 1,
    PlayOnDisable = 2,
}

/// <summary>Plays a sound when its object appears or vanishes.</summary>
public sealed class SfxPlayComponent(string clipId, SfxPlayModeEnum playMode) : AudioComponent
{
    protected override void OnEnabled()
    {
        if (EnumUtils.HasFlag(playMode, SfxPlayModeEnum.PlayOnEnable)) PlaySound(clipId);
    }

    protected override void OnDisabled()
    {
        if (EnumUtils.HasFlag(playMode, SfxPlayModeEnum.PlayOnDisable)) PlaySound(clipId);
    }
}
