using Core.UI;
using Core.UI.Buttons;

namespace Features.Consent;

/// <summary>Asks for the player's consent. It is seen from the moment it is made.</summary>
public interface IGDPRWindowView
{
    /// <summary>The player has agreed, and the window is gone.</summary>
    event Action? OnClosed;

    void ShowConsentDialog(Action showPrivacyPolicy, Action showTerms);
}

public sealed class TermsAndPolicyGDPRWindowView : SceneBehaviourEx, IGDPRWindowView
{
    public event Action? OnClosed;

    public required BaseButtonEx TermsButton { get; init; }
    public required BaseButtonEx PrivacyButton { get; init; }
    public required BaseButtonEx ContinueButton { get; init; }

    public void ShowConsentDialog(Action showPrivacyPolicy, Action showTerms)
    {
        TermsButton.Clicked += showTerms;
        PrivacyButton.Clicked += showPrivacyPolicy;
        ContinueButton.Clicked += Close;
    }

    void Close()
    {
        ContinueButton.Clicked -= Close;
        SceneObject.Destroy();
        OnClosed?.Invoke();
    }
}
