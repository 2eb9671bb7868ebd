using System.Security.Cryptography;

namespace Services.Storage.Encryption;

public interface IEncryptionKeyService
{
    string GetEncryptionKey();
}

/// <summary>One key text for the whole process, made from the password of this game.</summary>
public sealed class ConstantEncryptionKeyService : IEncryptionKeyService
{
    const int Iterations = 10000, KeyBytes = 32;

    static readonly string EncryptionKey = Convert.ToBase64String(
        Rfc2898DeriveBytes.Pbkdf2(SaveKeys.Password, SaveKeys.PasswordSalt, Iterations, HashAlgorithmName.SHA1, KeyBytes));

    public string GetEncryptionKey() => EncryptionKey;
}

/// <summary>The values of <c>saves.keys</c>, which lies beside the program and is the same in every build.</summary>
static class SaveKeys
{
    const string FileName = "saves.keys";

    static readonly Lazy<Dictionary<string, string>> Values = new(Read);

    /// <summary>The key of all saved files.</summary>
    public static byte[] Key => field ??= Convert.FromBase64String(Get("key"));

    public static string Password => Get("password");
    public static byte[] PasswordSalt => Convert.FromBase64String(Get("password-salt"));

    /// <summary>For keys that are made from a text.</summary>
    public static string TextSalt => Get("text-salt");

    // Without the keys, the game would take every save for damaged and set it aside. So it must not go on.
    static string Get(string name) => Values.Value.GetValueOrDefault(name) ?? throw new InvalidDataException(
        $"{FileName} beside the program has no \"{name}\", and saved games can't be read without it. Install the game again: your saves are safe.");

    static Dictionary<string, string> Read()
    {
        string path = Path.Combine(AppContext.BaseDirectory, FileName);
        return (File.Exists(path) ? File.ReadAllLines(path) : []).Select(line => line.Split('=', 2)).Where(pair => pair.Length == 2)
            .ToDictionary(pair => pair[0].Trim(), pair => pair[1].Trim());
    }
}
