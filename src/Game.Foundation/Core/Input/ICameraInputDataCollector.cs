namespace Core.Input;

/// <summary>Finds what the pointer means in the world.</summary>
public interface ICameraInputDataCollector
{
    Func<Camera?>? CameraGetter { set; }

    CameraBasedInput GetCameraInput(DeviceInputData deviceInput, float holdTime);
}
