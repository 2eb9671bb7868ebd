namespace Core.Common;

public interface IPresenter
{
    void Init();
    void Uninit();
}

public interface IPresenterDisposable : IPresenter, IDisposable;
