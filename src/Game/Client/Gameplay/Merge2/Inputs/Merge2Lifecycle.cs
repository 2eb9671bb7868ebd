using Core.Input;

namespace Client.Gameplay.Merge2.Lifecycle;

/// <summary>The merge board's frame, in this order.</summary>
public interface IMerge2Lifecycle
{
    event Action<InputData>? InputTick;
    event Action<float>? CommandsTick;
    event Action<float>? AnimationTick;
    event Action<float>? RenderTick;

    /// <summary>Once all who listen are there. It ticks for the rest of the run, also while the board is not to be seen.</summary>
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
