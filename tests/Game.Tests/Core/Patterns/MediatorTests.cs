using Core.Patterns.Mediators;
using Core.UI.Buttons;
using Core.UI.Texts;
using Engine;

namespace Game.Tests.Core.Patterns;

public sealed class MediatorTests : IMediator, IDisposable
{
    readonly TestHost _host = new();
    readonly List<string> _heard = [];

    [Fact]
    public void AButtonReportsUnderTheIdItWasGivenAndOnlyWhileEnabled()
    {
        var button = new TestButton();
        var component = new ButtonMediatorComponent { ComponentStringId = MediatorConsts.GoToBuildButtonId };
        SceneObject.Ui("button").With(button, component);
        button.Press();
        component.Init(this, null);
        button.Press();
        component.Init(this, new(7));
        button.Press();
        component.Enabled = false;
        button.Press();
        Assert.Equal(["ButtonClicked go_build 0", "ButtonClicked  7"], _heard);
    }

    [Fact]
    public void ANewTextIsReportedWithoutAnId()
    {
        var component = new TextMediatorComponent { ComponentStringId = "name" };
        SceneObject.Ui("text").With(new Label(), new TextProxy(), component);
        component.Init(this, null);
        component.SetText("hello");
        Assert.Equal(["TextChanged hello"], _heard);
    }

    [Fact]
    public void TheSameRequestToShowIsCarriedOutOnce()
    {
        var component = SceneObject.Ui("panel").Add(new ButtonMediatorComponent());
        Assert.False(component.IsVisible);
        Assert.Equal((true, false, true), (component.TrySetVisible(true), component.TrySetVisible(true), component.IsVisible));
    }

    void IMediator.Notify(IMediatorComponent component, MediatorCommand data, MediatorComponentId? componentId) =>
        _heard.Add(data is TextChangeMediatorCommand text
            ? $"{data.CommandType} {text.NewText}{componentId}"
            : $"{data.CommandType} {componentId?.StringId} {componentId?.IntId}");

    public void Dispose() => _host.Dispose();

    sealed class TestButton : BaseButtonEx
    {
        public new void Press() => Click();
    }
}
