namespace Core.Input;

public interface IInputDataCollector
{
    /// <summary>To be called exactly once a frame.</summary>
    DeviceInputData CollectDeviceInput();
}
