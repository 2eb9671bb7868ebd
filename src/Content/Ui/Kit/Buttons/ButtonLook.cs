namespace Content.Ui.Kit;

/// <summary>Lets a button light up under the pointer, give way under the finger, go grey when it is off, and click.</summary>
public sealed class ButtonLook : Component, IPointerEnter, IPointerExit
{
    static readonly Color Lit = new(1.09f, 1.09f, 1.09f), Dim = new(0.76f, 0.7f, 0.78f);

    readonly List<Label> _texts = [];
    Tween? _sinking;
    Tone? _shown;

    public required ButtonShape Shape { get; init; }
    public required Tone Tone { get; init; }
    public required Panel Edge { get; init; }
    public required Panel Face { get; init; }

    /// <summary>Empty for a silent button.</summary>
    public string ClickSound { get; set; } = "button";

    /// <summary>Whether the button turns grey when it can't be pressed.</summary>
    public bool GreysOut { get; set; } = true;

    /// <summary>Stays down without a finger on it, while what it started goes on.</summary>
    public bool IsHeldDown
    {
        get;
        set
        {
            field = value;
            Rise();
        }
    }

    /// <summary>The button is busy, and darker because it would ignore a press.</summary>
    public bool IsDim
    {
        get;
        set
        {
            field = value;
            Face.Color = RestColor;
        }
    }

    /// <summary>Another colour, also around its texts.</summary>
    public void Show(Tone tone)
    {
        _texts.Clear();
        Face.SceneObject.GetAllInChildren(_texts, includeInactive: true);
        foreach (var text in _texts)
            if (text.Style.OutlineColor == Color.Of((_shown ?? Tone).Outline)) text.Style = text.Style with { OutlineColor = Color.Of(tone.Outline) };
        _shown = tone;
        Edge.Style = EdgeOf(Shape, tone);
        Face.Style = FaceOf(Shape, tone);
    }

    public void OnPointerEnter(PointerEvent pointer)
    {
        if (!IsDim && SceneObject.Button().IsInteractive) Face.Color = Lit;
    }

    public void OnPointerExit(PointerEvent pointer) => Face.Color = RestColor;

    internal const float Frame = 6;

    internal static PlateStyle EdgeOf(ButtonShape shape, Tone tone) => new()
    {
        Radius = shape.Radius, Top = Color.Of(tone.Edge), Bottom = Color.Of(tone.Edge), RimWidth = Frame, Shadow = 0.34f,
    };

    internal static PlateStyle FaceOf(ButtonShape shape, Tone tone) => Plates.Lit(tone, shape.Radius - Frame) with
    {
        Rim = Color.Of(Palette.Mix(tone.Light, Palette.White, 0.45f)),
        RimWidth = 3.5f,
    };

    protected override void OnCreated()
    {
        var button = SceneObject.Button();
        button.PointerDownEvent.AddListener(() => Sink(Depth, 0.06f, Ease.OutQuad));
        button.PointerUpEvent.AddListener(Rise);
        button.PointerExitEvent.AddListener(Rise);
        button.BecameNonInteractive.AddListener(() =>
        {
            Rise();
            Face.Color = RestColor;
        });
        if (GreysOut)
        {
            button.BecameInteractive.AddListener(() => Show(Tone));
            button.BecameNonInteractive.AddListener(() => Show(Palette.NotAvailable));
        }
        if (ClickSound.Length > 0) button.ClickEvent.AddListener(Sound.Of(ClickSound));
    }

    /// <summary>A button that was hidden while it was pressed must not come back pressed.</summary>
    protected override void OnDisabled()
    {
        _sinking?.Kill();
        Face.Color = RestColor;
        Face.RectTransform!.AnchoredPosition = new(0, -Rest);
    }

    Color RestColor => IsDim ? Dim : Color.White;
    float Depth => 0.7f * Shape.Edge;
    float Rest => IsHeldDown ? Depth : 0;

    void Rise()
    {
        // A motion that has only just begun must stop too, although the button has not moved yet.
        _sinking?.Kill();
        if (Face.RectTransform!.AnchoredPosition.Y != -Rest) Sink(Rest, 0.14f, Ease.OutBack);
    }

    void Sink(float depth, float seconds, Ease ease)
    {
        _sinking?.Kill();
        _sinking = Face.RectTransform!.SlideTo(new(0, -depth), seconds).SetEase(ease);
    }
}
