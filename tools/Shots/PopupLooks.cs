using Core.Registry;
using Core.UI.Popups;
using Engine;

namespace Shots;

/// <summary>Windows whose logic is not there yet: only their looks are shown.</summary>
static class PopupLooks
{
    /// <summary>As a template makes it: nothing of it runs before all of it stands.</summary>
    public static T Show<T>(Func<T> build, Func<T, PopupView, SceneObject> make) where T : class
    {
        T? window = null;
        var popup = new Template("window", () => make(window = build(), new NoView())).Make();
        Canvas.Make("windows", 150).Holding(popup);
        popup.Get<Animator>()!.Play("Appear");
        return window!;
    }

    sealed class NoView : PopupView
    {
        protected override PopupViewModel CreateViewModel(PopupContainerViewModel container, IRegs regs) => throw new NotSupportedException();
    }
}
