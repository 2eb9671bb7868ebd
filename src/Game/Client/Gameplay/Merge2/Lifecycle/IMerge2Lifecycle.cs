using Core.Input;

namespace Client.Gameplay.Merge2.Lifecycle;

/// <summary>The merge board's frame, in this order.</summary>
public interface IMerge2Lifecycle
{
    event Action<InputData>? InputTick;
    event Action<float>? CommandsTick;
    event Action<float>? AnimationTick;
    event Action<float>? RenderTick;
}
