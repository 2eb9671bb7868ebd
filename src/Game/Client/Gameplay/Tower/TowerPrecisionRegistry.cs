using System.Globalization;
using Services.Profile;

namespace Client.Gameplay.Tower;

/// <summary>The average precision of the run, and the best one of all runs.</summary>
public sealed class TowerPrecisionRegistry(IProfileService profileService)
{
    const string Record = nameof(RegistryKeyEnum.TowerPrecisionMaxFloat);

    float _sum;
    int _count;

    public event Action? Changed;

    public string PercentString => Percent(Average);
    public string MaxRecordString => Percent(Registry.GetFloat(Record, 0));

    float Average => _count == 0 ? 1 : _sum / _count;
    RegistryProfileComponent Registry => profileService.GetProfileComponent<RegistryProfileComponent>();

    public void Start()
    {
        (_sum, _count) = (0, 0);
        Changed?.Invoke();
    }

    public void AddMeasurement(float value)
    {
        _sum += value;
        _count++;
        Changed?.Invoke();
    }

    public void Save()
    {
        if (_count > 0 && Registry.GetFloat(Record, 0) < Average) Registry.SetFloat(Record, Average);
    }

    static string Percent(float share) => string.Format(CultureInfo.CurrentCulture, "{0:P}", share);
}
