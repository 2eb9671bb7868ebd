namespace Core.UI.Popups;

/// <summary>The built-in resource "Popups/PopupsSettings".</summary>
public sealed record PopupsSettings(PopupsRootKeeper.Settings PopupsRootResolverSettings);
