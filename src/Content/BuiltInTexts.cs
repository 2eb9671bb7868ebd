using Core.Common;

namespace Content;

/// <summary>The short texts that the game reads by path, most of them before anything else.</summary>
public static class BuiltInTexts
{
    public static void Register()
    {
        // The version stands in Directory.Build.props.
        Resources.Register("ClientConfig", static () => $$"""
            {
              "appTag": "QV",
              "appId": { "values": { "Desktop": "com.varnholtgames.quorin" } },
              "appVersion": { "values": { "Desktop": "{{typeof(BuiltInTexts).Assembly.GetName().Version!.ToString(3)}}" } }
            }
            """);
        // If this is false, the whole start is logged, and F9 saves a picture of the screen.
        Resources.Register(nameof(BuildConfig), static () => new BuildConfig(IsRelease: true));
        Resources.Register("build_info_android", static () => """{ "buildNumber": 1, "buildCode": 1 }""");
        Resources.Register("Currencies/all_currencies_list", static () => """
            dice
            gold
            key
            exp
            task
            ads
            """);
    }
}
