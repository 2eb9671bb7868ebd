namespace Core.UI.Buttons;

/// <summary>What a click on a button does.</summary>
public abstract class ButtonPresenter(IButtonView view) : IPresenterDisposable
{
    protected IButtonView View { get; } = view;

    public virtual void Init() => View.Clicked += ButtonClickImplementation;
    public virtual void Uninit() => View.Clicked -= ButtonClickImplementation;
    public virtual void Dispose() => GC.SuppressFinalize(this);

    protected abstract void ButtonClickImplementation();
}
