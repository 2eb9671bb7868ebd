namespace Core.Modes;

/// <summary>The one component of its type in the scene, made when it is first asked for.</summary>
public abstract class Singleton<T> : Component
    where T : Singleton<T>, new()
{
    static readonly Lock Sync = new();
    static T? _instance;

    static Singleton() => TestReset.Register(() => _instance = null);

    public static T Instance
    {
        get
        {
            lock (Sync)
            {
                if (_instance.Exists())
                    return _instance;
                return _instance = Find() ?? Create();
            }
        }
    }

    static T? Find()
    {
        var found = new List<T>();
        EngineHost.Current.Scene.FindAll(found);
        if (found.Count > 1)
            EngineConsole.Error("[Singleton error]");
        return found.FirstOrDefault();
    }

    static T Create() => new SceneObject("s_" + typeof(T).Name).Add<T>();

    protected override void OnCreated() => DoOnAwake();
    protected override void OnUpdate(float delta) => DoOnUpdate();

    protected virtual void DoOnAwake() { }

    protected virtual void DoOnUpdate() { }
}
