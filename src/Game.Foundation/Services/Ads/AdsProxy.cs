using System.Numerics;

namespace Services.Ads;

/// <summary>A supplier of advertisements.</summary>
public interface IAdsProxy
{
    /// <summary>In units of the canvas.</summary>
    Vector2 BannerSize { get; }

    void ShowAd(AdUnitTypeEnum adUnitType, AdArgs args);

    /// <summary>Raised when an advertisement that covered the whole screen has ended.</summary>
    event Action<IAdUnit>? FullscreenAdEnded;
}

public interface IAdUnit
{
    AdUnitTypeEnum UnitType { get; }
}

public interface IAdsInitializer
{
    void Init(AdsInitCallback callback);
}

public sealed class AdsInitCallback(Action<IAdsProxy>? success, Action<FailArgs>? error = null) : Callback<IAdsProxy>(success, error);

/// <summary>What a supplier may want to know.</summary>
public interface IAdsContext
{
    /// <summary>Location of the last advertisement.</summary>
    string LastAdPoint { set; }
}

public sealed class AdsContext(string appVersion, Func<string> getDeviceUid) : IAdsContext
{
    public string AppVersion => appVersion;
    public string DeviceUid => getDeviceUid();
    public string LastAdPoint { get; set; } = "";
}

/// <summary>Shows no advertisements, and gives the reward at once.</summary>
public sealed class PlaceholderAdsProxy : IAdsProxy
{
    public Vector2 BannerSize => Vector2.Zero;
    public event Action<IAdUnit>? FullscreenAdEnded { add { } remove { } }

    public void ShowAd(AdUnitTypeEnum adUnitType, AdArgs args)
    {
        args.Callback.Closed();
        args.Callback.RewardReceived();
    }
}

public sealed class PlaceholderAdsInitializer : IAdsInitializer
{
    public event Action? Inited;

    public bool IsInited { get; private set; }

    public void Init(AdsInitCallback callback)
    {
        IsInited = true;
        Inited?.Invoke();
        callback.Success(new PlaceholderAdsProxy());
    }
}
