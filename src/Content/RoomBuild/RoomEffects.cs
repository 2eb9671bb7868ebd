using Content.Models;

namespace Content.RoomBuild;

/// <summary>Dust where something old goes, confetti where something new comes.</summary>
static class RoomEffects
{
    public const string Dust = "fx_room_dust", Confetti = "fx_room_confetti";

    public static void Register(Catalogue catalogue)
    {
        catalogue.AddTemplate("fx", Dust, () => new SceneObject(Dust).With(new Particles
        {
            Models = [Forms.Ball(0.5f).Paint(0xCDBFC6, 0).ToModel()],
            Burst = 12, Size = new(0.5f, 1.1f), Speed = new(4, 8), Gravity = 9, Life = new(0.3f, 0.55f), Box = new(2.4f, 1, 2.4f),
        }), "fx");
        catalogue.AddTemplate("fx", Confetti, static () => new SceneObject(Confetti).With(Burst()), "fx");
    }

    /// <summary>Bursts out of one thing.</summary>
    public static Particles Burst() => new()
    {
        Models = [Scrap()], Tints = Palette.Party,
        Burst = 18, Size = new(0.5f, 0.9f), Speed = new(7, 12), Gravity = 14, Life = new(0.7f, 1.1f), Box = new(1.5f, 1, 1.5f),
    };

    /// <summary>All over the room.</summary>
    public static Particles Rain() => new()
    {
        Models = [Scrap()], Tints = Palette.Party, Burst = 40, Rate = 40,
        Size = new(0.5f, 0.9f), Speed = new(4, 14), Gravity = 9, Life = new(1.4f, 2.4f), Box = new(16, 2, 16),
    };

    static Model Scrap() => Forms.Box(0.8f, 0.16f, 0.8f, 0).Paint(0xFFFFFF, 0.3f).ToModel();
}
