namespace Core.UI.Texts;

/// <summary>Colours the links of the text on the same object while the pointer is over them, and tells of clicks.</summary>
public sealed class TextHyperlink : Component, IPointerClick
{
    Label? _text;
    string? _currentLink;
    Color? _colorBefore;

    public bool DoesColorChangeOnHover { get; set; } = true;
    public Color HoverColor { get; set; } = new(0, 1, 1);
    public Color NormalColor { get; set; } = new(0, 0, 1);

    public bool IsLinkHighlighted => _currentLink is not null;

    /// <summary>With the id of the link.</summary>
    public EngineEventString LinkClicked { get; } = new();

    public void OnPointerClick(PointerEvent pointer)
    {
        if (_text?.LinkAt(pointer.Position) is { } link) LinkClicked.Invoke(link);
    }

    protected override void OnCreated() => _text = SceneObject.Get<Label>();

    protected override void OnLateUpdate(float delta)
    {
        if (!_text.Exists()) return;
        var pointer = EngineHost.Current.Input.Pointer;
        if (RectTransform!.ScreenRect.Contains(pointer)) Highlight(_text, _text.LinkAt(pointer));
        else PaintAllNormal(_text);
    }

    void Highlight(Label text, string? link)
    {
        if (_currentLink is not null && _currentLink != link)
        {
            text.SetLinkColor(_currentLink, _colorBefore);
            _currentLink = null;
        }
        if (link is null || link == _currentLink) return;
        _currentLink = link;
        _colorBefore = text.LinkColor(link);
        if (DoesColorChangeOnHover) text.SetLinkColor(link, HoverColor);
    }

    void PaintAllNormal(Label text)
    {
        var pieces = text.Layout.Pieces;
        for (int i = 0; i < pieces.Length; i++)
            if (pieces[i].Link is { } link && (i == 0 || pieces[i - 1].Link != link)) text.SetLinkColor(link, NormalColor);
    }
}
