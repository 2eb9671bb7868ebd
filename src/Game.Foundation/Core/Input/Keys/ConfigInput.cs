namespace Core.Input.Keys;

public enum InputEventType
{
    None = 0,
    ButtonDown0 = 1,
    ButtonUp0 = 2,
    ButtonDown1 = 3,
    ButtonUp1 = 4,
}

public static class ConfigInput
{
    public static readonly IReadOnlyList<Key> INPUT_ALL_POSSIBLE_KEYCODES = Enum.GetValues<Key>();
    public static readonly IReadOnlyList<Key> KEYCODES_COPY = [];
    public static readonly IReadOnlyList<Key> KEYCODES_PASTE = [];
}
