namespace Core.Common;

public class CallbackAction(Action? doneCallback = null)
{
    public void Done() => doneCallback?.Invoke();
}
