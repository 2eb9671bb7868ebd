namespace Engine;

public interface IRenderer
{
    /// <summary>Draws the world through the active camera and the canvases over it, and shows the picture.</summary>
    void Draw(WorldView world, IReadOnlyList<Canvas> canvases);

    /// <summary>Waits as long as a frame takes, but draws nothing: nobody would see it.</summary>
    void Skip();

    /// <summary>Takes photographs of models for the interface. A sprite of <see cref="Sprites"/> that lacks one gets it when it is first drawn.</summary>
    void TakePictures(IReadOnlyList<SpriteModel> models);

    /// <summary>Forgets all photographs, and whatever else it has drawn and kept.</summary>
    void Forget();

    /// <summary>Makes a sprite of a PNG or JPEG file. Throws when it is none.</summary>
    Sprite ReadPicture(string name, byte[] file);

    /// <summary>Writes the next frame to a PNG file.</summary>
    void SavePicture(string path);
}
