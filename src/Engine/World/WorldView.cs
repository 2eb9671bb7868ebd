namespace Engine;

/// <summary>What there is to see in the world at this moment, for whoever draws it. Components enter and leave by themselves.</summary>
public sealed class WorldView
{
    internal List<Camera> Cameras { get; } = [];
    internal List<BoxCollider> Colliders { get; } = [];
    internal List<ModelView> ModelList { get; } = [];
    internal List<WorldLabel> LabelList { get; } = [];
    internal List<WorldPicture> PictureList { get; } = [];
    internal List<Particles> ParticleList { get; } = [];
    internal List<WorldLight> Lights { get; } = [];

    public Camera? Camera => Cameras.Count > 0 ? Cameras[^1] : null;
    public WorldLight? Light => Lights.Count > 0 ? Lights[^1] : null;
    public IReadOnlyList<ModelView> Models => ModelList;
    public IReadOnlyList<WorldLabel> Labels => LabelList;
    public IReadOnlyList<WorldPicture> Pictures => PictureList;
    public IReadOnlyList<Particles> Particles => ParticleList;

    /// <summary>Increases when something that stands still comes, goes or changes: then the joined mesh and its shading must be made anew.</summary>
    public int StillVersion { get; internal set; }
}
