using System.Numerics;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>A pair of shaders and its values by name. A name that the shaders don't use is ignored.</summary>
sealed unsafe class GpuProgram(string vertex, string pixel)
{
    readonly Shader _shader = Raylib.LoadShaderFromMemory(vertex, pixel);
    readonly Dictionary<string, int> _places = [];

    public GpuProgram Use()
    {
        Rlgl.EnableShader(_shader.Id);
        return this;
    }

    public GpuProgram Set(string name, float value) => Set(name, &value, ShaderUniformDataType.Float);
    public GpuProgram Set(string name, Vector2 value) => Set(name, &value, ShaderUniformDataType.Vec2);
    public GpuProgram Set(string name, Vector3 value) => Set(name, &value, ShaderUniformDataType.Vec3);
    public GpuProgram Set(string name, Vector4 value) => Set(name, &value, ShaderUniformDataType.Vec4);

    public GpuProgram Set(string name, Matrix4x4 value)
    {
        // The library reads the memory as its own, transposed kind of matrix.
        if (Place(name) is var place and >= 0) Rlgl.SetUniformMatrix(place, Matrix4x4.Transpose(value));
        return this;
    }

    public GpuProgram Bind(string name, int slot, uint texture)
    {
        Rlgl.ActiveTextureSlot(slot);
        Rlgl.EnableTexture(texture);
        Rlgl.ActiveTextureSlot(0);
        return Set(name, &slot, ShaderUniformDataType.Int);
    }

    GpuProgram Set(string name, void* value, ShaderUniformDataType type)
    {
        if (Place(name) is var place and >= 0) Rlgl.SetUniform(place, value, (int)type, 1);
        return this;
    }

    int Place(string name)
    {
        if (!_places.TryGetValue(name, out int place)) _places[name] = place = Raylib.GetShaderLocation(_shader, name);
        return place;
    }
}
