namespace Engine;

/// <summary>How a sprite is made: a model, photographed from the front in even light so that it fills the frame.</summary>
/// <param name="Make">Runs on any thread.</param>
/// <param name="Pixels">Edge length of the photograph.</param>
/// <param name="Fill">Share of the frame that the model takes up.</param>
public sealed record SpriteModel(Sprite Sprite, Func<Model> Make, int Pixels = 128, float Fill = 1);
