using Services.JsonSerialization;

namespace Gameplay.Conditions.Kinds;

/// <summary>Joins conditions of any kind, also combined ones.</summary>
public sealed class CombinedConditionConfig(GameConditionConfig[] conditions, CombineTypeEnum combineType, BaseConditionParams? baseArgs = null)
    : GameConditionConfig(nameof(GameConditionTypeEnum.Combined), baseArgs)
{
    public CombinedConditionConfig() : this([], CombineTypeEnum.NONE) { }

    [JsonMember("combineType")] string? CombineTypeName { get; set; } = combineType.ToString();

    public CombineTypeEnum CombineType => ParseName<CombineTypeEnum>(CombineTypeName);
    public GameConditionConfig[] Conditions { get; private set; } = conditions;
}

public enum CombineTypeEnum
{
    NONE = 0,
    OR = 2,
    AND = 4,
}

/// <summary>
/// Owns its parts. Whenever it is found to pass, it resets them: counters count from zero, intervals run again. Its own limit of pass events
/// is not used, those of the parts are.
/// </summary>
public sealed class CombinedConditionRuntime : ConditionRuntime
{
    readonly CombineTypeEnum _combineType;
    readonly ILogsService _logsService;
    readonly ConditionRuntime[] _runtimeConditions;

    public CombinedConditionRuntime(CombinedConditionConfig config, IRuntimeConditionsFactory conditionsFactory, ILogsService logsService) : base(config)
    {
        (_combineType, _logsService) = (config.CombineType, logsService);
        if (_combineType == CombineTypeEnum.NONE) logsService.Error($"{config} has no way to combine its conditions, and never passes.");
        _runtimeConditions = [.. config.Conditions.Select(part => conditionsFactory.GetRuntimeCondition(() => part))];
        foreach (var part in _runtimeConditions)
        {
            part.ConditionPassed += OnPartPassed;
            part.Checked += DoOnChecked;
        }
    }

    public override bool IsPassed
    {
        get
        {
            if (!ArePartsPassed()) return false;
            _logsService.Verbose($"[_runtimeConditions = {string.Join('\n', _runtimeConditions.Select(part => part.GetReport()))}]");
            AfterReset();
            return true;
        }
    }

    public override T? GetCondition<T>() where T : class =>
        _runtimeConditions.Select(part => part.GetCondition<T>()).FirstOrDefault(found => found is not null);

    protected override void AfterReset()
    {
        foreach (var part in _runtimeConditions) part.TryReset();
    }

    protected override void OnDispose()
    {
        foreach (var part in _runtimeConditions)
        {
            part.ConditionPassed -= OnPartPassed;
            part.Checked -= DoOnChecked;
            part.Dispose();
        }
    }

    bool ArePartsPassed() => _combineType switch
    {
        CombineTypeEnum.AND => Array.TrueForAll(_runtimeConditions, static part => part.IsPassed),
        CombineTypeEnum.OR => Array.Exists(_runtimeConditions, static part => part.IsPassed),
        _ => false,
    };

    void OnPartPassed()
    {
        if (IsPassed) Ready();
        DoOnChecked();
    }
}

public sealed class CombinedConditionFactory(IRuntimeConditionsFactory conditionsFactory, ILogsService logsService)
    : ConditionRuntimeFactory<CombinedConditionConfig>(config => new CombinedConditionRuntime(config, conditionsFactory, logsService));
