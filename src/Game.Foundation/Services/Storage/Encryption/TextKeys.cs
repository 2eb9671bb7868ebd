using System.Security.Cryptography;
using System.Text;

namespace Services.Storage.Encryption;

/// <summary>AES keys made from key texts. Making one takes time, so each is made once.</summary>
sealed class TextKeys
{
    const int Iterations = 10000, KeyBytes = 32;

    readonly Dictionary<string, byte[]> _keys = [];

    public byte[] this[string text]
    {
        get
        {
            if (!_keys.TryGetValue(text, out byte[]? key))
                _keys[text] = key = Rfc2898DeriveBytes.Pbkdf2(text, Encoding.UTF8.GetBytes(SaveKeys.TextSalt), Iterations, HashAlgorithmName.SHA1, KeyBytes);
            return key;
        }
    }
}
