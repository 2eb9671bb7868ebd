namespace Gameplay.Conditions;

public interface IGameConditionsService : IService
{
    /// <summary>The condition that the project configuration holds under that key. The caller disposes it.</summary>
    ConditionRuntime CreateConditionByConfigName(string configName);

    /// <summary>A missing configuration gives a condition that always passes. The caller disposes it.</summary>
    ConditionRuntime CreateConditionModel(GameConditionConfig? config);

    /// <param name="func">The current alternatives, each naming a configuration key.</param>
    /// <param name="eventWrapper">Raised when the alternatives have changed.</param>
    /// <param name="rollbackConfigName">Holds until an alternative passes.</param>
    ConditionedConfigModel<T> GetConditionedConfigModel<T>(Func<ConditionedValue<string>[]> func, EventWrapper eventWrapper, string rollbackConfigName);

    /// <inheritdoc cref="GetConditionedConfigModel{T}"/>
    ConditionedValueModel<T> GetConditionedValueModel<T>(Func<ConditionedValue<T>[]> func, EventWrapper eventWrapper, T rollbackValue);

    /// <summary>Answers once and keeps nothing alive.</summary>
    bool CheckConditionIdPassed(GameConditionConfig? configCondition);

    void RegisterConditionFactory(string conditionType, IConditionRuntimeFactory conditionFactory);
}
