namespace Services.JsonSerialization;

/// <summary>Saves and remote values appear in the log of development builds only; players' logs get their length.</summary>
static class LoggedText
{
    public static string Of(string? text)
    {
#if DEBUG
        return text ?? "";
#else
        return $"({text?.Length ?? 0} characters)";
#endif
    }
}
