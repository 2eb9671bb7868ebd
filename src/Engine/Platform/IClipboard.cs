namespace Engine;

public interface IClipboard
{
    string Text { get; set; }
}
