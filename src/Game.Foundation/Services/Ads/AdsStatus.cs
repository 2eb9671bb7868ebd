using Gameplay.Conditions;
using Services.JsonSerialization;
using Services.Profile;

namespace Services.Ads;

[Flags]
[JsonByName]
public enum AdsStatusEnum
{
    None = 1,
    RemovedByIAP = 2,
}

/// <summary>Whether the player has paid to remove the banners.</summary>
public sealed class AdsProfileComponent() : ProfileComponent(ProfileComponentTypeEnum.Ads)
{
    [JsonMember("adsStatus")] AdsStatusEnum _adsStatus = AdsStatusEnum.None;

    public event Action<AdsStatusEnum>? AdsStatusChanged;

    public AdsStatusEnum AdsStatus
    {
        get => _adsStatus;
        set
        {
            _adsStatus = value;
            AdsStatusChanged?.Invoke(value);
            IncrementRevision();
        }
    }

    /// <summary>A purchase on any of the player's devices removes the banners for good.</summary>
    protected override ProfileComponent MergeData(ProfileComponentMergeParams args) => new AdsProfileComponent
    {
        _adsStatus = (AdsStatusEnum)Math.Max((int)((AdsProfileComponent)args.ComponentA)._adsStatus, (int)((AdsProfileComponent)args.ComponentB)._adsStatus),
    };

    protected override void ReplaceData(ProfileComponent otherComponent)
    {
        if (otherComponent is AdsProfileComponent other) _adsStatus = other._adsStatus;
    }

    public override string ToString() => $"{nameof(AdsProfileComponent)}: [AdsStatus: {AdsStatus} {base.ToString()}]";
}

public interface IAdsStatusService
{
    AdsStatusEnum AdsStatus { get; }
    bool IsAdsRemoved { get; }
    event Action? AdsStatusChanged;
}

public sealed class AdsStatusService : IAdsStatusService
{
    readonly IProfileService _profileService;

    public AdsStatusService(IProfileService profileService)
    {
        _profileService = profileService;
        Saved.AdsStatusChanged += _ => AdsStatusChanged?.Invoke();
    }

    public event Action? AdsStatusChanged;

    public AdsStatusEnum AdsStatus => Saved.AdsStatus;
    public bool IsAdsRemoved => AdsStatus != AdsStatusEnum.None;

    AdsProfileComponent Saved => _profileService.GetProfileComponent<AdsProfileComponent>();
}

/// <summary>Passes only for exactly this status: a combination of flags doesn't match one of its flags.</summary>
public sealed class AdsStatusConditionConfig(AdsStatusEnum status, BaseConditionParams? baseArgs = null)
    : GameConditionConfig(nameof(GlobalConditionTypeEnum.AdsStatus), baseArgs)
{
    public AdsStatusConditionConfig() : this(AdsStatusEnum.None) { }

    public AdsStatusEnum Status { get; private set; } = status;
}

public sealed class AdsStatusConditionRuntime(AdsStatusConditionConfig config, IProfileService profileService, ILogsService logsService)
    : ConditionRuntime(config, logsService)
{
    AdsProfileComponent Saved => profileService.GetProfileComponent<AdsProfileComponent>();

    protected internal override void OnStart()
    {
        Watch(h => Saved.AdsStatusChanged += h, h => Saved.AdsStatusChanged -= h, (AdsStatusEnum _) => CheckIfReady());
        CheckIfReady();
    }

    protected override bool Evaluate() => Saved.AdsStatus == config.Status;
}

public sealed class AdsStatusConditionRuntimeFactory(IProfileService profileService, ILogsService logsService)
    : ConditionRuntimeFactory<AdsStatusConditionConfig>(config => new AdsStatusConditionRuntime(config, profileService, logsService));
