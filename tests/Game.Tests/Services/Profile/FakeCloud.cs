using Core.ServiceFramework;
using Infrastructure.EngineBAAS;
using Services.Authentication;
using Services.Connectivity;

namespace Game.Tests.Services.Profile;

/// <summary>A cloud that a test fills, cuts off or breaks.</summary>
sealed class FakeCloud() : Service(null, null), ICloudBackend, ICloudSave, IConnectivityService, IAuthService
{
    public Dictionary<string, string> Entries { get; } = [];
    public int Saves { get; private set; }
    public int Lists { get; private set; }
    public bool IsBroken { get; set; }

    /// <summary>If this is set, saves are held up until it ends.</summary>
    public TaskCompletionSource? SaveHeldUp { get; set; }

    public bool IsConnected { get; set; } = true;
    public bool IsAuthorized { get; set; } = true;

    public Task<IReadOnlyList<string>> ListKeysAsync()
    {
        Lists++;
        return IsBroken ? throw new CloudException("out of order", 500) : Task.FromResult<IReadOnlyList<string>>([.. Entries.Keys]);
    }

    public Task<IReadOnlyDictionary<string, string>> LoadAsync(IReadOnlyCollection<string> keys) =>
        Task.FromResult<IReadOnlyDictionary<string, string>>(Entries.Where(entry => keys.Contains(entry.Key)).ToDictionary());

    public async Task SaveAsync(IReadOnlyDictionary<string, string> values)
    {
        Saves++;
        if (SaveHeldUp is { } held) await held.Task;
        foreach (var (key, text) in values) Entries[key] = text;
    }

    protected override Task InitAsyncInternal() => Task.CompletedTask;

    public CloudInitStateEnum State => CloudInitStateEnum.Initialized;
    public Task InitializeAsync() => Task.CompletedTask;
    public ICloudSave Save => this;
    public ICloudSignIn SignIn => throw new NotSupportedException();
    public ICloudFunctions Functions => throw new NotSupportedException();
    public ICloudRemoteConfig RemoteConfig => throw new NotSupportedException();
    public ICloudAnalytics Analytics => throw new NotSupportedException();
    public IGamesService? GamesService => null;
    public AuthModeEnum AuthMode => default;
    public string PlayerIdentityName => "";
    public string PlayerId => "";
    public string AccessToken => "";
    public ConnectionInfo ConnectionInfo => new(IsConnected);
    public event Action? Changed { add { } remove { } }
    public event Action<ConnectionInfo>? ConnectionChanged { add { } remove { } }
}
