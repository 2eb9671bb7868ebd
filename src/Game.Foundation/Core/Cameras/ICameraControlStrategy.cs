namespace Core.Cameras;

/// <summary>Turns touches into motion of the camera while it is entered.</summary>
public interface ICameraControlStrategy : IDisposable
{
    void Enter(CameraStrategyParams? args);
    void Exit();
}
