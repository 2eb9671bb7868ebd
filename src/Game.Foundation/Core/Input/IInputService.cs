namespace Core.Input;

/// <summary>The one source of the player's input for the game world.</summary>
public interface IInputService : IService
{
    /// <summary>Told by the gameplay hub; input goes on whatever it says.</summary>
    bool IsEnabled { get; set; }

    ICameraInputDataCollector CameraInputDataCollector { get; }

    /// <summary>Each frame.</summary>
    event Action<InputData>? InputTick;

    /// <summary>The last frame's.</summary>
    InputData GetInputData();
}
