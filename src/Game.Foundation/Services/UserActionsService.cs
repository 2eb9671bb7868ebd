using Core.Input;
using Services.Profile;

namespace Services.UserActions;

public interface IUserActionsService : IService;

/// <summary>Counts the player's presses and releases in the profile.</summary>
public sealed class UserActionsService : Service, IUserActionsService
{
    readonly IProfileService _profileService;
    RegistryProfileComponent? _registryProfileComponent;

    public UserActionsService(IProfileService profileService, IInputService inputService, ServiceInitParams serviceInitParams, ILogsService logsService)
        : base(serviceInitParams, logsService)
    {
        _profileService = profileService;
        inputService.InputTick += OnInput;
    }

    protected override Task InitAsyncInternal()
    {
        Ready();
        return Task.CompletedTask;
    }

    void OnInput(InputData input)
    {
        if (!input.AnyButtonDown && !input.AnyButtonUp) return;
        _registryProfileComponent ??= _profileService.GetProfileComponent<RegistryProfileComponent>();
        _registryProfileComponent.ChangeInt(nameof(RegistryKeyEnum.UserActionsCount), 1);
    }
}
