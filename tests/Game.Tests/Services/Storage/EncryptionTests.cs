using System.Security.Cryptography;
using System.Text;
using Engine;
using Services.Storage.Encryption;

namespace Game.Tests.Services.Storage;

public class EncryptionTests
{
    readonly PreDerivedKeyAesEncryptionService _service = new();

    [Theory]
    [InlineData("", 0)]
    [InlineData("a", 36)]
    [InlineData("0123456789abcdef", 52)]
    [InlineData("Größe ⚄", 36)]
    public void ABlobHasItsExactLengthAndReadsBack(string text, int length)
    {
        byte[] blob = _service.Encrypt(text, "one key"), again = _service.Encrypt(text, null);
        Assert.Equal(length, blob.Length);
        Assert.Equal(text, _service.Decrypt(blob, "another key"));
        if (length == 0) return;
        Assert.Equal([0xDE, 0xAD, 0xBE, 0xEF], blob[..4]);
        Assert.NotEqual(blob[4..20], again[4..20]);
    }

    /// <summary>Written by an earlier build. If this fails, players lose their games.</summary>
    [Fact]
    public void FilesOfEarlierBuildsCanBeRead() =>
        Assert.Equal("""{"components":{}}""",
            _service.Decrypt(Convert.FromBase64String("3q2+7wABAgMEBQYHCAkKCwwNDg95CFI6koUUHuyQjrhZJesZS9H4rkv44L+TFaAKx8OMdw=="), null));

    [Fact]
    public void WhatIsNoBlobReadsAsNothingAndADamagedOneFails()
    {
        byte[] blob = _service.Encrypt("some text of two blocks", null);
        Assert.False(_service.IsDataEncrypted(blob[..3]) || _service.IsDataEncrypted("{}"u8.ToArray()) || _service.IsDataEncrypted(null));
        Assert.Equal("", _service.Decrypt(blob[..19], null));
        Assert.Equal("", _service.Decrypt(new byte[40], null));
        Assert.Throws<CryptographicException>(() => _service.Decrypt(blob[..^1], null));
    }

    [Fact]
    public async Task SpreadOverFramesTheBlobIsTheSame()
    {
        using var host = new TestHost();
        string text = new('x', 40);
        var chunks = _service.EncryptInChunksAsync(text);
        host.Until(() => chunks.IsCompleted, "the text is not encrypted");
        byte[] blob = await chunks;
        Assert.Equal((68, text), (blob.Length, _service.Decrypt(blob, null)));
    }

    [Fact]
    public async Task KeyTextsMakeKeysThatBothAesServicesShare()
    {
        var (plain, fast) = (new AesEncryptionService(), new FastAesEncryptionService());
        Assert.Equal("text", fast.Decrypt(plain.Encrypt("text", "key"), "key"));
        Assert.Equal("text", plain.Decrypt(fast.Encrypt("text", "key"), "key"));
        Assert.ThrowsAny<CryptographicException>(() => plain.Encrypt("text", ""));
        Assert.Equal("Cipher text too short", Assert.Throws<ArgumentException>(() => fast.Decrypt(new byte[10], "key")).Message);
        Assert.Equal("Data not encrypted with this service", Assert.Throws<ArgumentException>(() => fast.Decrypt(new byte[40], "key")).Message);
        Assert.Equal("", await fast.DecryptAsync(new byte[10], "key"));
    }

    [Fact]
    public void ObfuscationMixesTheKeyIn()
    {
        var (fast, pooled) = (new FastEncryptionService(), new HighPerformanceEncryptionService());
        byte[] blob = fast.Encrypt("abc", "XY");
        Assert.Equal([0xFA, 0xE5, 0xC7, 0xB9, 'a' ^ 'X', 'b' ^ 'Y', 'c' ^ 'X'], blob);
        Assert.Equal(("abc", "abc"), (fast.Decrypt(blob, "XY"), pooled.Decrypt(blob, "XY")));
        Assert.Equal("abc", Encoding.UTF8.GetString(pooled.Encrypt("abc", null)[4..]));
        Assert.Equal("abc", pooled.Decrypt(pooled.Encrypt("abc", ""), null));
        Assert.True(pooled.IsDataEncrypted(blob) && !_service.IsDataEncrypted(blob) && !fast.IsDataEncrypted(_service.Encrypt("abc", null)));
        Assert.Equal("", pooled.Decrypt(blob[..4], "XY"));
    }
}
