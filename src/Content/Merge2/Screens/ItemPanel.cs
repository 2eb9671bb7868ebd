using Client.Gameplay.Merge2.UIs;
using Content.Ui.Kit;

namespace Content.Merge2.Screens;

/// <summary>The item in the selected cell, and what can be done with it.</summary>
public sealed class ItemPanel
{
    readonly Image _picture = new();
    readonly Label _name = Texts.Ink(44), _level = Texts.Ink(34, Palette.InkSoft);
    readonly SceneObject _hint = Texts.Fixed("M2_ITEM_HINT", Texts.Ink(40, Palette.InkSoft)).Filling(40, 0, 40), _item;

    public ItemPanel()
    {
        _name.Align = _level.Align = TextAlign.Left;
        Info = Buttons.Make("item_info", new(108, 92, 36, 12, 46), Palette.Go, Pictures.Of("info").At(0, 1, 62, 62))
            .Holding(Buttons.Whole(-12, -20, -16, -24));
        Sell = Action("item_sell", "M2_SELL", Palette.Gold, "gold");
        Store = Action("item_store", "M2_REMOVE", Palette.Merge, "box");
        _item = SceneObject.Ui("item").Filling().Holding(
            SceneObject.Ui("picture").With(_picture).At(0, 0.5f, 82, 6, 132, 132),
            Texts.Open("name", _name).At(0, 0.5f, 306, 18, 290, 54), Texts.Open("level", _level).At(0, 0.5f, 306, -28, 290, 42));
        Element = SceneObject.Ui("item panel").With(new Panel { Style = Plates.Paper with { Radius = 46, RimWidth = 6, Shadow = 0.3f } }).Holding(
            _hint, _item,
            SceneObject.Ui("actions").With(new HorizontalLayout { Spacing = new(16, 0), Align = new(1, 0.5f) }).Filling(460, 8, 22, 0)
                .Holding(Info, Sell, Store));
        Show(null);
        foreach (var action in (SceneObject[])[Info, Sell, Store]) action.SetActive(false);
    }

    public SceneObject Element { get; }

    public SceneObject Info { get; }
    public SceneObject Sell { get; }
    public SceneObject Store { get; }

    public void Show(SelectedItemInfo? item)
    {
        _hint.SetActive(item is null);
        _item.SetActive(item is not null);
        if (item is null) return;
        _picture.Sprite = EngineHost.Current.Sprites.Find(item.SpriteId);
        (_name.Text, _level.Text) = (item.Name, item.Level);
    }

    static SceneObject Action(string name, string textKey, Tone tone, string picture) => Buttons.Make(
        name, new(200, 92, 36, 12, 46), tone, Texts.Fixed(textKey, Texts.White(46, tone.Outline)).Filling(76, 0, 12),
        Pictures.Of(picture).At(0, 0.5f, 38, 6, 84, 84)).Holding(Buttons.Whole(-8, -22, -8, -14));
}
