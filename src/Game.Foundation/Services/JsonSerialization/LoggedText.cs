namespace Services.JsonSerialization;

/// <summary>Saves and remote values appear in the log of development builds only.</summary>
static class LoggedText
{
    public static object? Of(object? data)
    {
#if DEBUG
        return data;
#else
        return data is string text ? $"({text.Length} characters)" : data?.GetType().Name;
#endif
    }
}
