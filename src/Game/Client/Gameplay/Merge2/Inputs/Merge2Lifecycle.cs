using Core.Input;

namespace Client.Gameplay.Merge2.Lifecycle;

/// <summary>The steps of a frame on the merge board, in this order.</summary>
public interface IMerge2Lifecycle
{
    event Action<InputData>? InputTick;
    event Action<float>? CommandsTick;
    event Action<float>? AnimationTick;
    event Action<float>? RenderTick;

    /// <summary>To be called once all listeners have subscribed. The events are raised until the game ends, even while the board is hidden.</summary>
    void Start();
}

public sealed class Merge2Lifecycle(IEngineLifecycle engineLifecycle, IInputService inputService) : IMerge2Lifecycle
{
    public event Action<InputData>? InputTick;
    public event Action<float>? CommandsTick;
    public event Action<float>? AnimationTick;
    public event Action<float>? RenderTick;

    public void Start() => engineLifecycle.FrameTick2 += OnFrame;

    void OnFrame(float delta)
    {
        InputTick?.Invoke(inputService.GetInputData());
        CommandsTick?.Invoke(delta);
        AnimationTick?.Invoke(delta);
        RenderTick?.Invoke(delta);
    }
}
