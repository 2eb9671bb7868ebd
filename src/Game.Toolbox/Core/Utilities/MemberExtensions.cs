using System.Reflection;

namespace Core.Utilities;

/// <summary>Methods that work on the members of any object.</summary>
public static class MemberExtensions
{
    // These identify an object instead of describing it.
    static readonly HashSet<string> NeverCopied = new(StringComparer.OrdinalIgnoreCase)
    {
        "name", "parent", "parentInternal", "tag", "hideFlags", nameof(Component.SceneObject), nameof(EngineObject.IsDestroyed), "Created", "Started",
    };

    /// <summary>Copies the writable properties between two objects of the same class.</summary>
    /// <param name="source">Where the values come from.</param>
    /// <param name="target">Where they go.</param>
    /// <param name="isSearchInBaseClass">Also those that only a base class can write.</param>
    /// <param name="exclusiveList">If not empty, only these are copied, even if they are otherwise never copied.</param>
    /// <param name="flags">Which properties count.</param>
    public static void CopyFieldsAndPropertiesTo<T>(
        this T? source, T? target, bool isSearchInBaseClass = false, IReadOnlyCollection<string>? exclusiveList = null,
        BindingFlags flags = BindingFlags.Instance | BindingFlags.Public) where T : class
    {
        if (source is null || target is null || source.GetType() != target.GetType()) return;
        var type = source.GetType();
        if (exclusiveList is { Count: > 0 })
        {
            foreach (string name in exclusiveList) Copy(type.GetProperty(name, flags));
            return;
        }
        for (var place = type; place is not null; place = isSearchInBaseClass ? place.BaseType : null)
            foreach (var property in place.GetProperties(flags))
                if (!NeverCopied.Contains(property.Name)) Copy(property);

        void Copy(PropertyInfo? property)
        {
            if (property is { CanRead: true, CanWrite: true } && property.GetIndexParameters().Length == 0)
                property.SetValue(target, property.GetValue(source));
        }
    }

    /// <summary>Calls the action for every public field that holds a plain value, also within the objects that the model holds.</summary>
    public static void ProcessFieldInfos(this object? model, Action<object, FieldInfo> actionOnFieldInfo) => Walk(
        model, static type => type.GetFields(), static (field, owner) => (field.FieldType, field.GetValue(owner)), actionOnFieldInfo,
        new(ReferenceEqualityComparer.Instance));

    /// <summary>Calls the action for every public property that holds a plain value, also within the objects and texts that the model holds.</summary>
    public static void ProcessPropertyInfos(this object? model, Action<object, PropertyInfo> actionOnFieldInfo) => Walk(
        model, static type => Array.FindAll(type.GetProperties(), static property => property.CanRead),
        static (property, owner) => (property.PropertyType, property.GetIndexParameters().Length == 0 ? property.GetValue(owner) : null),
        actionOnFieldInfo, new(ReferenceEqualityComparer.Instance));

    static void Walk<TMember>(
        object? model, Func<Type, TMember[]> membersOf, Func<TMember, object, (Type Type, object? Value)> read, Action<object, TMember> action,
        HashSet<object> seen)
    {
        if (model is null || !seen.Add(model)) return;
        foreach (var member in membersOf(model.GetType()))
        {
            var (type, value) = read(member, model);
            if (type.IsValueType) action(model, member);
            else if (type.IsClass && (type != typeof(string) || member is PropertyInfo)) Walk(value, membersOf, read, action, seen);
        }
    }
}
