using System.Numerics;
using Services.Storage.Session;

namespace Game.Tests.Services.Storage;

public class SessionDataStorageTests
{
    [Fact]
    public void EachKindOfValueHasItsOwnKeysSumsAndEvents()
    {
        var storage = new SessionDataStorage();
        var told = new List<string>();
        storage.IntChanged += (key, value) => told.Add($"{key}={value}");
        storage.StringChanged += (key, value) => told.Add($"{key}={value}");
        storage.BoolChanged += (key, value) => told.Add($"{key}={value}");

        storage.IncrementValue("k", 1, out _);
        storage.IncrementValue("k", 2, out object? sum);
        storage.SetValue("k", "a");
        storage.IncrementValue("k", "b", out object? text);
        storage.SetValue("k", true);
        storage.IncrementValue("k", false, out object? flag);
        storage.SetValue("k", new Vector3(1, 2, 3));
        storage.IncrementValue("k", Vector3.One, out object? vector);
        storage.SetValue("k", 5L);
        storage.IncrementValue("k", 5L, out object? nothing);

        Assert.Equal([3, "ab", true, new Vector3(2, 3, 4), null], [sum, text, flag, vector, nothing]);
        Assert.Equal(["k=1", "k=3", "k=a", "k=ab", "k=True", "k=True"], told);
        Assert.True(storage.TryGetValue("k", out bool read) && read && storage.TryGetInt("k", out int number) && number == 3);
        Assert.False(storage.TryGetFloat("k", out _) || storage.TryGetValue("k", out long _));
    }
}
