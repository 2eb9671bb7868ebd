using System.Globalization;
using Core.Utilities;

namespace Services.Commands.Server;

/// <param name="commandName">A <see cref="GameCommandEnum"/> value's name.</param>
/// <param name="parameters">By the names of <see cref="CommandParamEnum"/> values.</param>
public abstract class ServerCommandRequest(
    string commandName, SingleCallback<CommandResult>? callback, IReadOnlyDictionary<string, object?>? parameters, CommandRunParams runArgs)
{
    static readonly Dictionary<string, object?> NoParameters = [];

    public string CommandName { get; } = commandName;
    public SingleCallback<CommandResult>? Callback { get; } = callback;
    public IReadOnlyDictionary<string, object?> Parameters { get; } = parameters ?? NoParameters;
    public CommandRunParams RunArgs { get; } = runArgs;
    public bool IsResponseReady { get; protected init; }

    /// <summary>The value itself; null when it is missing or of another type.</summary>
    public T? Get<T>(CommandParamEnum key) => Parameters.GetValueOrDefault(key.ToString()) is T value ? value : default;

    public string? GetText(CommandParamEnum key) =>
        Parameters.GetValueOrDefault(key.ToString()) is { } value ? Convert.ToString(value, CultureInfo.InvariantCulture) : null;

    /// <summary>0 when it is missing or no whole number.</summary>
    public int GetInt(CommandParamEnum key) => int.TryParse(GetText(key), CultureInfo.InvariantCulture, out int value) ? value : 0;

    /// <summary>0 when it is missing or no number.</summary>
    public float GetFloat(CommandParamEnum key) => GetText(key).ToFloat();

    public bool GetBool(CommandParamEnum key) => bool.TryParse(GetText(key), out bool value) && value;

    /// <summary>By name in exact letter case, or by number. The default value when it is missing or unknown.</summary>
    public T GetEnum<T>(CommandParamEnum key) where T : struct, Enum =>
        Enum.TryParse(GetText(key), out T value) && Enum.IsDefined(value) ? value : default;

    public override string ToString() => $"{CommandName} {string.Join(' ', Parameters)}";
}

public sealed class DefaultServerCommandRequest : ServerCommandRequest
{
    public DefaultServerCommandRequest(
        string commandName,
        CommandRunParams runArgs,
        SingleCallback<CommandResult>? callback = null,
        IReadOnlyDictionary<string, object?>? parameters = null) : base(commandName, callback, parameters, runArgs) => IsResponseReady = true;
}

/// <summary>The keys of a request's parameters. The end of most names tells the kind of the value.</summary>
public enum CommandParamEnum
{
    MultiplierInt = 1,
    PointString = 2,
    DialogIdString = 6,
    TutorialIdString = 8,
    TutorialTypeString = 9,
    TutorialShowPointString = 10,
    CutsceneIdString = 20,
    CommandIdString = 100,
    ControllerNameString = 110,
    ControllerIsOnBool = 111,
    CameraFocusTargetId = 112,
    CameraFocusDurationFloat = 113,
    PopupTypeString = 200,
    PopupOpenParamsObject = 202,
    PopupUidString = 204,
    RoomSwitchParamsObject = 300,
    HardPurchaseProductId = 400,
    HardPurchaseRequestPoint = 401,
}
