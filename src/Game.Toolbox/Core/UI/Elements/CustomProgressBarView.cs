namespace Core.UI.Elements;

/// <summary>A bar made of steps.</summary>
public sealed class CustomProgressBarView(params CustomProgressBarView.Step[] steps) : SceneBehaviourEx
{
    public sealed class Step(int index)
    {
        public int Index { get; } = index;
        public EngineEvent Shown { get; } = new();
        public EngineEvent Hidden { get; } = new();
    }

    /// <summary>Shows all steps up to this index.</summary>
    public void SetProgress(int index)
    {
        foreach (var step in steps) (index < step.Index ? step.Hidden : step.Shown).Invoke();
    }
}
