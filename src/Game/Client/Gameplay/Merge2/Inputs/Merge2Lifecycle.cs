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

/// <summary>Ticks for the rest of the run, also while the board is not to be seen.</summary>
public sealed class Merge2Lifecycle : IMerge2Lifecycle
{
    readonly IInputService _inputService;

    public Merge2Lifecycle(IEngineLifecycle engineLifecycle, IInputService inputService)
    {
        _inputService = inputService;
        engineLifecycle.FrameTick2 += OnFrame;
    }

    public event Action<InputData>? InputTick;
    public event Action<float>? CommandsTick;
    public event Action<float>? AnimationTick;
    public event Action<float>? RenderTick;

    void OnFrame(float delta)
    {
        InputTick?.Invoke(_inputService.GetInputData());
        CommandsTick?.Invoke(delta);
        AnimationTick?.Invoke(delta);
        RenderTick?.Invoke(delta);
    }
}
