using Services.JsonSerialization;

namespace Features.Cutscenes;

public enum CutscenesProjectConfigKeyEnum
{
    Cutscenes = 0,
}

/// <param name="DatabaseLabels">What the templates of the cutscenes are labelled with.</param>
public sealed record CutscenesConfig(string[] DatabaseLabels);

public static class CutscenesConsts
{
    public static Dictionary<string, object?> DEFAULT_CONFIGS => new()
    {
        [nameof(CutscenesProjectConfigKeyEnum.Cutscenes)] = new CutscenesConfig(["cutscene_slide_view"]),
    };
}

/// <summary>Each is the name of a template. The story's steps bear the same names.</summary>
[JsonByName]
public enum CutsceneIdEnum
{
    CutsceneIntro = 10,
    CutsceneIndianEnter = 12,
    CutsceneMedievalRoomStart = 14,
    CutsceneVintageRoomStart = 16,
    CutsceneNewyorkEnter = 18,
    CutsceneSimEnter = 20,
    CutsceneBarEnter = 24,
    CutsceneChristmasEnter = 28,
    CutsceneBeachEnter = 32,
    CutsceneRecordEnter = 36,
}
