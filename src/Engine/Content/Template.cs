namespace Engine;

/// <summary>Makes scene objects of one kind. The name is what others ask for, in lower case.</summary>
public sealed class Template(string name, Func<SceneObject> build)
{
    public string Name { get; } = name.ToLowerInvariant();

    /// <summary>A new object, active and without a parent. Its components have been created, except those of parts that are switched off.</summary>
    public SceneObject Make()
    {
        var made = EngineHost.Current.Scene.Build(() => SceneObject.Repeatable(build));
        made.Name = Name;
        return made;
    }
}
