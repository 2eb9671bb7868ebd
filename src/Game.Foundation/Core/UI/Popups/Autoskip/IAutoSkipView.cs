namespace Core.UI.Popups.Autoskip;

public interface IAutoSkipView
{
    /// <summary>Shows a countdown, in place of the one before.</summary>
    void Run(AutoskipModel model);

    void SetEnabled(bool isEnabled);
}

/// <summary>A popup that can go on by itself.</summary>
public interface IAutoSkipPopup
{
    IAutoSkipView AutoskipView { get; }
}
