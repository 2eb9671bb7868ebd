namespace Core.Startup;

/// <summary>A mark without behaviour.</summary>
public sealed class AutoJumpPlatform : Component;
