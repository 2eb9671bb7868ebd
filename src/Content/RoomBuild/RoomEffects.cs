using Content.Models;

namespace Content.RoomBuild;

/// <summary>Dust where something old goes, confetti where something new comes.</summary>
static class RoomEffects
{
    public const string Dust = "fx_room_dust", Confetti = "fx_room_confetti";

    static readonly Color[] Party = [Color.Of(0xF2638C), Color.Of(0xFFC231), Color.Of(0x5CC8F0), Color.Of(0x7BD95A), Color.Of(0xB98CF5)];

    public static void Register(Catalogue catalogue)
    {
        catalogue.AddTemplate("fx", Dust, () => new SceneObject(Dust).With(new Particles
        {
            Models = [Forms.Ball(0.5f).Paint(0xCDBFC6, 0).ToModel()], Burst = 10, Size = new(0.4f, 0.8f), Speed = new(2, 4), Gravity = 4, Box = new(2, 0.6f, 2),
        }), "fx");
        catalogue.AddTemplate("fx", Confetti, () => new SceneObject(Confetti).With(new Particles
        {
            Models = [Scrap()], Tints = Party, Burst = 14, Size = new(0.3f, 0.5f), Speed = new(5, 9), Gravity = 12, Life = new(0.7f, 1.1f), Box = new(1.5f, 1, 1.5f),
        }), "fx");
    }

    /// <summary>All over the room.</summary>
    public static Particles Rain() => new()
    {
        Models = [Scrap()], Tints = Party, Burst = 70, Size = new(0.35f, 0.6f), Speed = new(4, 12), Gravity = 9, Life = new(1.4f, 2.4f), Box = new(16, 2, 16),
    };

    static Model Scrap() => Forms.Box(0.8f, 0.16f, 0.8f, 0).Paint(0xFFFFFF, 0.3f).ToModel();
}
