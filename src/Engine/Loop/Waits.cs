namespace Engine;

/// <summary>Tasks that end with a frame or a moment of scaled time.</summary>
sealed class Waits(FrameClock time)
{
    readonly List<Wait> _waiting = [], _due = [];

    public Task Frames(int count) => Add(new() { Frame = time.Frame + count });
    public Task Seconds(float seconds) => Add(new() { Frame = time.Frame + 1, Time = time.Now + seconds });

    Task Add(Wait wait)
    {
        _waiting.Add(wait);
        return wait.Task;
    }

    public void Run()
    {
        if (_waiting.Count == 0) return;
        for (int i = 0; i < _waiting.Count; i++)
            if (_waiting[i].Frame <= time.Frame && _waiting[i].Time <= time.Now) _due.Add(_waiting[i]);
        if (_due.Count == 0) return;
        _waiting.RemoveAll(_due.Contains);
        foreach (var wait in _due) wait.SetResult();
        _due.Clear();
    }

    sealed class Wait : TaskCompletionSource
    {
        public int Frame;
        public double Time;
    }
}
