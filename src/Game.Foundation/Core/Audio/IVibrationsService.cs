namespace Core.Audio;

public interface IVibrationsService : IService
{
    bool IsAvailable { get; }
    void SetVibrationsOn(bool isOn);
}
