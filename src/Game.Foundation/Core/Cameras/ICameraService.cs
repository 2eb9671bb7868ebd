namespace Core.Cameras;

public interface ICameraService
{
    /// <summary>Null until the gameplay hub's start-up has set the camera up.</summary>
    ICameraFacade? ActiveCamera { get; set; }
}
