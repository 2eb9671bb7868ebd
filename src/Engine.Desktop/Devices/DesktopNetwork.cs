using System.Net.NetworkInformation;

namespace Engine.Desktop;

/// <summary>Asks the system once and listens for changes from then on.</summary>
sealed class DesktopNetwork : INetwork, IDisposable
{
    volatile bool _isReachable;

    public DesktopNetwork()
    {
        try
        {
            _isReachable = NetworkInterface.GetIsNetworkAvailable();
            NetworkChange.NetworkAvailabilityChanged += OnChanged;
        }
        catch (NetworkInformationException)
        {
            // A sandbox may forbid programs to ask. The game can do without the answer.
        }
    }

    public bool IsReachable => _isReachable;

    void OnChanged(object? sender, NetworkAvailabilityEventArgs change) => _isReachable = change.IsAvailable;

    public void Dispose() => NetworkChange.NetworkAvailabilityChanged -= OnChanged;
}
