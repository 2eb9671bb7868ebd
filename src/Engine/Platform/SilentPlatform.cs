namespace Engine;

/// <summary>A machine without window, speakers or disk, for tests.</summary>
public sealed class SilentPlatform : IPlatform
{
    public SilentWindow Window { get; } = new();
    public ScriptedDevices Devices { get; } = new();
    public SilentRenderer Renderer { get; } = new();
    public ISpeakers Speakers { get; init; } = new SilentSpeakers();
    public IDataFolder Data { get; init; } = new MemoryFolder();
    public IClipboard Clipboard { get; } = new MemoryClipboard();
    public ILinks Links { get; } = new RecordedLinks();
    public SwitchedNetwork Network { get; } = new();
    public RecordedMessages Messages { get; } = new();

    IWindow IPlatform.Window => Window;
    IDevices IPlatform.Devices => Devices;
    IRenderer IPlatform.Renderer => Renderer;
    INetwork IPlatform.Network => Network;
    IMessages IPlatform.Messages => Messages;

    public void Dispose() { }
}

public sealed class SilentWindow : IWindow
{
    public Vector2Int Size { get; set; } = new(540, 960);
    public bool IsFocused { get; set; } = true;
    public bool IsMinimised { get; set; }
    public bool IsCloseRequested { get; set; }
    public int FrameLimit { get; set; }
}

/// <summary>Devices that a test moves.</summary>
public sealed class ScriptedDevices : IDevices
{
    public DeviceState Next { get; } = new();
    public bool HasTouchscreen { get; set; }

    /// <summary>The left button goes down where the pointer is.</summary>
    public void Press() => Next.Buttons.Enqueue(new(0, true, Next.Pointer));

    public void Release() => Next.Buttons.Enqueue(new(0, false, Next.Pointer));

    public void Sample(DeviceState state)
    {
        state.Pointer = Next.Pointer;
        while (Next.Buttons.TryDequeue(out var change)) state.Buttons.Enqueue(change);
        (state.Wheel, state.Control) = (Next.Wheel, Next.Control);
        state.Typed.AddRange(Next.Typed);
        state.Pressed.AddRange(Next.Pressed);
        state.Touches.AddRange(Next.Touches);
        Next.Wheel = 0;
        Next.Typed.Clear();
        Next.Pressed.Clear();
    }
}

public sealed class SilentRenderer : IRenderer
{
    /// <summary>How many frames a real renderer would have drawn.</summary>
    public int Pictures { get; private set; }

    public void Draw(WorldView world, IReadOnlyList<Canvas> canvases) => Pictures++;
    public void Skip() { }

    public void TakePictures(IReadOnlyList<SpriteModel> models)
    {
        foreach (var model in models) model.Sprite.Texture = model;
    }

    public void Forget() { }
    public Sprite ReadPicture(string name, byte[] file) => new(name, default);
    public void SavePicture(string path) => throw new InvalidOperationException("Nothing is drawn without a window.");
}

public sealed class SilentSpeakers : ISpeakers
{
    public void Prepare(SoundClip clip) { }
    public IVoice? Play(SoundClip clip, float volume, float pitch, bool loop) => null;
    public void Update(bool isHeard) { }
}

public sealed class MemoryClipboard : IClipboard
{
    public string Text { get; set; } = "";
}

public sealed class RecordedLinks : ILinks
{
    public List<string> Opened { get; } = [];

    public bool Open(string address)
    {
        if (!WebAddress.IsAllowed(address)) return false;
        Opened.Add(address);
        return true;
    }
}

public sealed class SwitchedNetwork : INetwork
{
    public bool IsReachable { get; set; } = true;
}

public sealed class RecordedMessages : IMessages
{
    public List<(string Title, string Body)> Shown { get; } = [];

    /// <summary>False for a machine whose system has no notifications.</summary>
    public bool IsAvailable { get; set; } = true;

    public Task<bool> ShowAsync(string title, string body)
    {
        if (IsAvailable) Shown.Add((title, body));
        return Task.FromResult(IsAvailable);
    }
}
