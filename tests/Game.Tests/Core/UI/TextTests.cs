using System.Text.RegularExpressions;
using Core.UI.Texts;
using Engine;

namespace Game.Tests.Core.UI;

public sealed class TextTests : IDisposable
{
    readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void AProxyWritesOnlyWhatIsNew()
    {
        var heard = new List<string>();
        var proxy = Put(new TextProxy { Replaced = new Regex("a"), Replacement = "b" });
        proxy.TextChanged.AddListener(text => heard.Add(text));
        proxy.Changed += heard.Add;
        proxy.SetText("banana");
        proxy.SetText("bbnbnb");
        Assert.Equal(["banana", "bbnbnb"], heard);
        Assert.Equal("bbnbnb", proxy.GetText());
        Assert.Equal("<sprite name=dice>", TextSpriteConsts.ToTextSpriteTag("Dice"));
    }

    [Fact]
    public void ATagGoesWithAllOthers()
    {
        var proxy = Put(new TextProxy());
        var animation = proxy.SceneObject.Add(new TextAnimation { Text = proxy, Settings = new("b", [Color.Of(0xFF0000), Color.White], [new(0.1f), default]) });
        proxy.SetText("<color=#ffffff>Hi</color>");
        animation.SwitchTag(true);
        Assert.Equal("<b><color=#ffffff>Hi</color></b>", proxy.GetText());
        animation.SwitchColor(true);
        Assert.Equal((Color.Of(0xFF0000), 0.1f), (proxy.Label!.Color, proxy.Label.Style.Outline));
        animation.Enabled = false;
        Assert.Equal("Hi", proxy.GetText());
    }

    [Theory]
    [InlineData("one two three four five six seven", 45, "one two...")]
    [InlineData("onetwothree", 20, "...")]
    public void ALongTextLosesItsLastWords(string text, float height, string shown)
    {
        var proxy = Put(new TextProxy());
        proxy.Label!.Wraps = true;
        proxy.SetText(text);
        proxy.SceneObject.Add(new TextTruncateEllipsis { Text = proxy, MaxHeight = height });
        _host.Frames(12);
        Assert.Equal(shown, proxy.GetText());
    }

    [Fact]
    public void ALinkLightsUpUnderThePointer()
    {
        string? clicked = null;
        var proxy = Put(new TextProxy { AreHyperlinksAllowed = true });
        proxy.SetText("<link=terms>Terms</link>");
        var link = proxy.SceneObject.Get<TextHyperlink>()!;
        link.LinkClicked.AddListener(id => clicked = id);
        _host.Frame();
        Assert.Equal(link.NormalColor, proxy.Label!.Layout.Pieces[0].Color);
        _host.Tap("text");
        Assert.Equal(("terms", true, link.HoverColor), (clicked, link.IsLinkHighlighted, proxy.Label.Layout.Pieces[0].Color));
    }

    [Fact]
    public void ADropdownTellsWhatWasPicked()
    {
        var heard = new List<int>();
        var list = SceneObject.Ui("list").With(new VerticalLayout());
        var row = SceneObject.Repeatable(() => SceneObject.Ui("row").With(new Label { IsPointerTarget = true }));
        var dropdown = new Dropdown { Caption = new Label(), List = list.Holding(row), Row = row };
        Canvas.Make("canvas").Holding(SceneObject.Ui("choice").With(new TouchArea(), dropdown, dropdown.Caption), list);
        var control = list.Add(new DropdownControl { Dropdown = dropdown });
        control.AddOnValueChange(heard.Add);
        control.AssignItems(["small", "large"]);
        control.SetItem("large");
        _host.Tap("choice");
        Assert.True(dropdown.IsOpen);
        _host.Tap("row");
        Assert.Equal([1, 0], heard);
        Assert.Equal(("small", "small", false), (control.GetSelectedItemName(), dropdown.Caption.Text, dropdown.IsOpen));
    }

    static TextProxy Put(TextProxy proxy)
    {
        var text = SceneObject.Ui("text").With(new Label { Size = 40 }, proxy);
        text.RectTransform!.Place(0.5f, 0.5f, 0, 0, 200, 60);
        Canvas.Make("canvas").Holding(text);
        return proxy;
    }
}
