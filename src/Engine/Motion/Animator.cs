using System.Numerics;

namespace Engine;

/// <summary>
/// Plays named clips, one at a time on each layer. When a clip ends, its state is exited and the pose stays; a loop never ends by itself.
/// Playing a state that doesn't exist does nothing, so a template may leave out what it doesn't show.
/// </summary>
public sealed class Animator : Component, IMoving
{
    readonly List<Layer> _layers = [new()];
    readonly Dictionary<string, Action> _triggers = [];
    readonly Dictionary<string, Action<bool>> _switches = [];
    readonly List<AnimationClip> _clips = [];

    // Not plain events: after a listener that throws, the next one must still hear that its state has ended.
    readonly EngineEvent<int, string> _entered = new(), _exited = new(), _updated = new();

    /// <summary>With layer and name of the state.</summary>
    public event Action<int, string> StateEntered { add => _entered.AddListener(value); remove => _entered.RemoveListener(value); }

    /// <inheritdoc cref="StateEntered"/>
    public event Action<int, string> StateExited { add => _exited.AddListener(value); remove => _exited.RemoveListener(value); }

    /// <summary>Raised in every frame in which a state advances, with its layer and name.</summary>
    public event Action<int, string> StateUpdated { add => _updated.AddListener(value); remove => _updated.RemoveListener(value); }

    /// <summary>Of the whole animator; 0 holds it.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>All clips, in the order in which they were added.</summary>
    public IReadOnlyList<AnimationClip> Clips => _clips;

    /// <summary>The names of its triggers, then of its switches.</summary>
    public IEnumerable<string> Parameters => _triggers.Keys.Concat(_switches.Keys);

    public bool IsInitialized => Created;

    /// <summary>Adds a state to a layer. The layer's default state plays from the start.</summary>
    public Animator State(AnimationClip clip, int layer = 0, bool isDefault = false)
    {
        while (_layers.Count <= layer) _layers.Add(new());
        _layers[layer].States[clip.Name] = clip;
        if (isDefault) _layers[layer].Default = clip.Name;
        _clips.Add(clip);
        return this;
    }

    public bool HasState(string name, int layer = 0) => layer >= 0 && layer < _layers.Count && _layers[layer].States.ContainsKey(name);

    /// <summary>The state that was played last on this layer; null when none was.</summary>
    public string? CurrentState(int layer = 0) => layer >= 0 && layer < _layers.Count ? _layers[layer].Clip?.Name : null;

    /// <summary>Plays a state; false when the animator lacks it.</summary>
    /// <param name="start">The share of the clip to begin at; 1 shows its end pose and leaves it at once.</param>
    /// <param name="length">Seconds that the whole clip takes; its own length when not given.</param>
    public bool Play(string name, int layer = 0, float start = 0, float? length = null)
    {
        if (!HasState(name, layer)) return false;
        var place = _layers[layer];
        var clip = place.States[name];
        bool replayed = place is { IsRunning: true } && place.Clip == clip;
        if (place.IsRunning && !replayed) Leave(layer);
        place.Clip = clip;
        place.IsRunning = true;
        place.BegunIn = EngineTime.Frame;
        place.Length = MathF.Max(0, length ?? clip.Length);
        place.Time = Math.Clamp(start, 0, 1);
        place.Blend = 0;
        int play = ++place.Play;
        if (!replayed) _entered.Invoke(layer, name);
        if (place.Play != play) return true;
        Show(clip, start > 0 ? start : -1, place.Time);
        if (place.Play == play && place.Time >= 1 && !clip.IsLoop) Leave(layer);
        return true;
    }

    /// <summary>Plays a state and blends into it from the present pose, over this share of its length.</summary>
    public bool CrossFade(string name, float share, int layer = 0)
    {
        if (!HasState(name, layer)) return false;
        var place = _layers[layer];
        place.Pose.Clear();
        foreach (var moved in place.States[name].Moved) place.Pose.Add((moved, moved.LocalPosition, moved.LocalRotation, moved.LocalScale));
        Play(name, layer);
        place.Blend = Math.Clamp(share, 0, 1);
        place.BlendPose();
        return true;
    }

    /// <summary>Holds every layer where it is, without leaving its state.</summary>
    public void Stop()
    {
        foreach (var layer in _layers) layer.IsRunning = false;
    }

    /// <summary>What a trigger does, usually to play a state.</summary>
    public Animator Trigger(string name, Action action)
    {
        _triggers[name] = action;
        return this;
    }

    /// <summary>Pulls a trigger. If there is none of this name, plays the state of this name, if that exists.</summary>
    public void SetTrigger(string name)
    {
        if (_triggers.TryGetValue(name, out var action)) action();
        else Play(name);
    }

    /// <summary>What happens when a switch of this name is set.</summary>
    public Animator Switch(string name, Action<bool> changed)
    {
        _switches[name] = changed;
        return this;
    }

    /// <summary>Sets a switch; an unknown one is ignored.</summary>
    public void SetBool(string name, bool value)
    {
        if (_switches.TryGetValue(name, out var changed)) changed(value);
    }

    protected override void OnCreated() => EngineHost.Current.Motions.Add(this);

    protected override void OnEnabled()
    {
        for (int i = 0; i < _layers.Count; i++)
            if (_layers[i] is { Clip: null, Default: { } state }) Play(state, i);
    }

    protected override void OnDestroyed() => EngineHost.Current.Motions.Remove(this);

    bool IMoving.IsMoving => IsActiveAndEnabled;

    void IMoving.Advance(float delta)
    {
        for (int i = 0; i < _layers.Count; i++)
        {
            var layer = _layers[i];
            if (!layer.IsRunning || layer.Clip is not { } clip || layer.BegunIn == EngineTime.Frame) continue;
            float from = layer.Time, to = layer.Length <= 0 ? 1 : from + delta * Speed / layer.Length;
            int play = layer.Play;
            if (clip.IsLoop && to >= 1)
            {
                Show(clip, from, 1);
                (from, to, layer.Blend) = (-1, to % 1, 0);
            }
            layer.Time = MathF.Min(to, 1);
            Show(clip, from, layer.Time);
            if (layer.Play != play) continue;
            layer.BlendPose();
            _updated.Invoke(i, clip.Name);
            if (layer.Play == play && layer.Time >= 1 && !clip.IsLoop) Leave(i);
        }
    }

    /// <summary>A clip with an error goes on all the same: others wait for the end of its state.</summary>
    void Show(AnimationClip clip, float from, float to)
    {
        try { clip.Show(from, to); }
        catch (Exception error) { EngineConsole.Error($"\"{SceneObject.Name}\" could not show its state \"{clip.Name}\".", error); }
    }

    void Leave(int layer)
    {
        _layers[layer].IsRunning = false;
        _exited.Invoke(layer, _layers[layer].Clip!.Name);
    }

    sealed class Layer
    {
        public readonly Dictionary<string, AnimationClip> States = [];
        public string? Default;
        public AnimationClip? Clip;
        public bool IsRunning;
        public float Time, Length, Blend;
        public int Play, BegunIn;
        public readonly List<(Transform Moved, Vector3 Position, Quaternion Rotation, Vector3 Scale)> Pose = [];

        /// <summary>Mixes the pose that was there before into the one just shown.</summary>
        public void BlendPose()
        {
            if (Time >= Blend) return;
            float share = Time / Blend;
            foreach (var (moved, position, rotation, scale) in Pose)
            {
                moved.LocalPosition = Vector3.Lerp(position, moved.LocalPosition, share);
                moved.LocalRotation = Quaternion.Slerp(rotation, moved.LocalRotation, share);
                moved.LocalScale = Vector3.Lerp(scale, moved.LocalScale, share);
            }
        }
    }
}
