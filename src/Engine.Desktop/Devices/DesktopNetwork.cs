using System.Net.NetworkInformation;

namespace Engine.Desktop;

/// <summary>Asks the system once and listens for changes from then on.</summary>
sealed class DesktopNetwork : INetwork, IDisposable
{
    volatile bool _isReachable = NetworkInterface.GetIsNetworkAvailable();

    public DesktopNetwork() => NetworkChange.NetworkAvailabilityChanged += OnChanged;

    public bool IsReachable => _isReachable;

    void OnChanged(object? sender, NetworkAvailabilityEventArgs change) => _isReachable = change.IsAvailable;

    public void Dispose() => NetworkChange.NetworkAvailabilityChanged -= OnChanged;
}
