namespace Content;

/// <summary>The lists that the game reads by path.</summary>
public static class BuiltInTexts
{
    public static void Register() => Resources.Register("Currencies/all_currencies_list", static () => """
        dice
        gold
        key
        exp
        task
        ads
        """);
}
