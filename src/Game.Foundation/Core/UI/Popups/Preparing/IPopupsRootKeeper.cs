namespace Core.UI.Popups;

public interface IPopupsRootKeeper
{
    /// <summary>Under which every popup is placed; made on first use.</summary>
    Transform GetPopupsRoot();
}
