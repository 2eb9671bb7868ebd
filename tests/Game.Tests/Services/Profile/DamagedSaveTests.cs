using System.Text.RegularExpressions;
using Core.Logging;
using Engine;
using Services.Profile;

namespace Game.Tests.Services.Profile;

/// <summary>Whatever has happened to the file: the newest whole copy is found, nothing is overwritten unseen, and the game can be played.</summary>
public sealed class DamagedSaveTests : IDisposable
{
    readonly string _path = Directory.CreateTempSubdirectory("quorin").FullName;

    string SaveFile => Path.Combine(_path, SavedGame.FileName);

    [Fact]
    public void AWriteCutAtAnyStageLeavesAWholeSave()
    {
        byte[][] copies = [.. Enumerable.Range(1, 3).Select(SaveStep)];
        byte[] current = copies[1], next = copies[2];
        (string Stage, byte[]? New, byte[]? Previous, byte[]? Current, int Expected)[] stages =
        [
            ("begun", [], copies[0], current, 2),
            ("half written", next[..(next.Length / 2)], copies[0], current, 2),
            ("written", next, copies[0], current, 2),
            ("older copy dropped", next, null, current, 2),
            ("current copy kept", next, current, current, 2),
            ("current copy moved away", next, current, null, 2),
            ("in place", null, current, next, 3),
        ];
        foreach (var (stage, unfinished, previous, now, expected) in stages)
        {
            Put(".new", unfinished);
            Put(".previous", previous);
            Put("", now);
            for (int start = 0; start < 2; start++)
            {
                using var game = new SavedGame(new DiskFolder(_path));
                Assert.True(expected == game.Registry.GetInt("step", 0), stage);
                game.Save(SaveProfileLocationEnum.AppPaused);
            }
        }
        Assert.Empty(Directory.GetFiles(_path, "*.damaged*"));

        void Put(string ending, byte[]? bytes)
        {
            if (bytes is null) File.Delete(SaveFile + ending);
            else File.WriteAllBytes(SaveFile + ending, bytes);
        }
    }

    [Theory]
    [InlineData(SaveProfileLocationEnum.AppPaused)]
    [InlineData(SaveProfileLocationEnum.AppQuit)]
    [InlineData(SaveProfileLocationEnum.IAPPurchaseSuccess)]
    public void WhatMustNotBeLostLiesOnTheDiskBeforeTheGameGoesOn(SaveProfileLocationEnum location)
    {
        using var game = new SavedGame(new DiskFolder(_path));
        game.Registry.SetInt("step", 7);
        game.Save(location);
        Assert.Contains("\"step\":7", SavedGame.Decrypt(File.ReadAllBytes(SaveFile)));
    }

    [Fact]
    public void ATruncatedFileIsSetAsideAndTheCopyBeforeItIsUsed()
    {
        SaveStep(1);
        byte[] whole = SaveStep(2), before = File.ReadAllBytes(SaveFile + ".previous");
        foreach (int length in (int[])[0, 3, 4, 19, 20, 21, 36, whole.Length / 2 / 16 * 16 + 4, whole.Length - 16, whole.Length - 1])
        {
            File.WriteAllBytes(SaveFile, whole[..length]);
            File.WriteAllBytes(SaveFile + ".previous", before);
            using var game = new SavedGame(new DiskFolder(_path));
            Assert.True(game.Registry.GetInt("step", 0) == 1, $"{length} of {whole.Length} bytes");
            Assert.Contains(game.Logs.At(LogslevelEnum.Error), line => line.StartsWith($"{SavedGame.FileName} is damaged"));
            string aside = Assert.Single(Directory.GetFiles(_path, "*.damaged*"));
            Assert.Equal(length, new FileInfo(aside).Length);
            File.Delete(aside);
        }
    }

    [Theory]
    [InlineData("")]
    [InlineData("not ours at all")]
    [InlineData("""{"hello":1}""")]
    [InlineData("[1,2]")]
    [InlineData("""{"components":5}""")]
    [InlineData("""{"components":{"Registry":""")]
    public void AForeignFileIsKeptAndANewGameBegins(string text)
    {
        File.WriteAllText(SaveFile, text);
        using (var game = new SavedGame(new DiskFolder(_path)))
        {
            Assert.Equal((1, 1), ((int)game.Inventory.GetCount("x2"), game.Sessions));
            game.Save(SaveProfileLocationEnum.AppPaused);
        }
        Assert.Equal(text, File.ReadAllText(Assert.Single(Directory.GetFiles(_path, "*.damaged*"))));
        using var next = new SavedGame(new DiskFolder(_path));
        Assert.Equal(2, next.Sessions);
    }

    [Theory]
    [InlineData("a class that nobody has registered", "Offers", """{"type":"Offers","rev":7,"v":1,"cells":[1,"a",{"b":0.10}],"at":"2020-01-02T03:04:05Z"}""")]
    [InlineData("a name of the future", "Moon", """{"type":"Moon","rev":7,"v":1,"stones":3}""")]
    [InlineData("a deep nest", "Moon",
        """{"type":"Moon","in":[[[[[[[[[[[[[[[[[[[[[[[[[[[[[[[[[[[[[[[[[[[[[[[[[[[[[[[[[[[[[[[[[[[[[[1]]]]]]]]]]]]]]]]]]]]]]]]]]]]]]]]]]]]]]]]]]]]]]]]]]]]]]]]]]]]]]]]]]]]]]}""")]
    [InlineData("a version that never was", "Inventory", """{"type":"Inventory","rev":7,"v":0,"items":{}}""")]
    [InlineData("no type", "Inventory", """{"items":{}}""")]
    [InlineData("no component", "Inventory", "5")]
    public void OneUnreadableComponentCostsOnlyItselfAndIsKept(string what, string key, string component)
    {
        File.WriteAllText(SaveFile, $$$"""{"components":{"{{{key}}}":{{{component}}},"Common":{"type":"Common","sessionNumber":4},"Ads":null}}""");
        for (int start = 0; start < 2; start++)
        {
            using var game = new SavedGame(new DiskFolder(_path));
            Assert.True(game.Sessions == 5 + start, what);
            Assert.Contains(game.Logs.At(LogslevelEnum.Exception), line => line.Contains("can't be read and is kept as it is"));
            // What is missing or can't be read begins as for a new player.
            Assert.Equal(1, game.Inventory.GetCount("x2"));
            game.Inventory.TryChangeItemCount("x4", 1, out _, "test");
            game.Save(SaveProfileLocationEnum.AppPaused);
            Assert.Equal(1 + start, game.Inventory.GetCount("x4"));
        }
        Assert.Contains($"\"{key}\":{component.Replace("0.10", "0.1")}", SavedGame.Decrypt(File.ReadAllBytes(SaveFile)));
        Assert.Empty(Directory.GetFiles(_path, "*.damaged*"));
    }

    /// <summary>The save has 6 and 3, the copy before it 5 and 2.</summary>
    [Theory]
    [InlineData("\"count\":6", "\"count\":\"\"", 5, 3)]
    [InlineData("\"count\":6", "\"count\":null", 5, 3)]
    [InlineData("\"id\":\"x4\"", "\"id\":[[7]]", 6, 3)]
    [InlineData("{\"id\":\"x4\",\"count\":6}", "\"\"", 5, 3)]
    [InlineData("\"rev\":", "\"rev\":99999999999999999999", 6, 3)]
    [InlineData("\"type\":\"Inventory\"", "\"type\":\"Inventar\"", 6, 3)]
    [InlineData("\"items\":{", "\"items\":5,\"other\":{", 5, 2)]
    [InlineData("\"Inventory\":{", "\"Inventory\":null,\"Other\":{", 5, 2)]
    public void AWrongValueIsTakenFromTheCopyBeforeAndTheRestStays(string right, string wrong, int x4, int shield)
    {
        var folder = new MemoryFolder();
        using (var game = new SavedGame(folder))
        {
            game.Inventory.TryChangeItemCount("x4", 5, out _, "test");
            game.Inventory.TryChangeItemCount("shield", 2, out _, "test");
            game.Save(SaveProfileLocationEnum.AppPaused);
            game.Inventory.TryChangeItemCount("x4", 1, out _, "test");
            game.Inventory.TryChangeItemCount("shield", 1, out _, "test");

            string before = SavedGame.Decrypt(folder.Read(SavedGame.FileName));
            game.Save(SaveProfileLocationEnum.AppPaused);
            string text = SavedGame.Decrypt(folder.Read(SavedGame.FileName));
            int place = text.IndexOf(right, text.IndexOf("\"Inventory\":", StringComparison.Ordinal), StringComparison.Ordinal);
            folder.Write(SavedGame.FileName, SavedGame.Encrypt(before));
            folder.Write(SavedGame.FileName, SavedGame.Encrypt(text[..place] + wrong + text[(place + right.Length)..]));
        }
        for (int start = 0; start < 2; start++)
        {
            using var next = new SavedGame(folder);
            Assert.Equal((x4, shield), ((int)next.Inventory.GetCount("x4"), (int)next.Inventory.GetCount("shield")));
            next.Save(SaveProfileLocationEnum.AppPaused);
        }
    }

    /// <summary>
    /// Saved three times, and each time less was left. The save is the third, the copy before it the second, the cloud's copy the third or the first.
    /// Each value must come from the newest copy in which it is whole: an older one would give back what was spent.
    /// </summary>
    [Theory]
    [InlineData(3, 3)]
    [InlineData(1, 1)]
    [InlineData(3, 1)] // The third was lost there, and the first came back.
    public void EachValueComesFromTheNewestCopyThatHasItWhole(int lastSavedToCloud, int inCloud)
    {
        var cloud = new FakeCloud();
        var folder = new MemoryFolder();
        var files = new string[4];
        var entries = new Dictionary<string, string>[4];
        using (var game = new SavedGame(folder, cloud))
        {
            game.Inventory.TryChangeItemCount("x4", 4, out _, "test");
            game.Inventory.TryChangeItemCount("shield", 4, out _, "test");
            for (int save = 1; save <= 3; save++)
            {
                game.Inventory.TryChangeItemCount("x4", -1, out _, "test");
                game.Inventory.TryChangeItemCount("shield", -1, out _, "test");
                game.Registry.SetInt("left", 4 - save);
                game.Save(save == 1 || save == lastSavedToCloud ? SaveProfileLocationEnum.ForceSave : SaveProfileLocationEnum.DiceRoll);
                game.Host.Frames(1);
                (files[save], entries[save]) = (SavedGame.Decrypt(folder.Read(SavedGame.FileName)), new(cloud.Entries));
            }
        }

        var states = Enum.GetValues<CopyState>();
        foreach (var ofSave in states)
            foreach (var ofBefore in states)
                foreach (var ofCloud in states) Check(ofSave, ofBefore, ofCloud);

        void Check(CopyState ofSave, CopyState ofBefore, CopyState ofCloud)
        {
            folder.Delete(SavedGame.FileName);
            foreach (string? file in (string?[])[Damage(files[2], ofBefore), Damage(files[3], ofSave)])
                if (file is not null) folder.Write(SavedGame.FileName, SavedGame.Encrypt(file));
            cloud.Entries.Clear();
            foreach (var (key, entry) in entries[inCloud])
                if (Damage(entry, ofCloud) is { } text) cloud.Entries[key] = text;

            (int Left, CopyState State)[] copies = [(1, ofSave), (2, ofBefore), (4 - inCloud, ofCloud)];
            int x4 = copies.Where(copy => copy.State == CopyState.Whole).Select(copy => copy.Left).DefaultIfEmpty().Min();
            int rest = copies.Where(copy => copy.State < CopyState.Unreadable).Select(copy => copy.Left).DefaultIfEmpty().Min();
            using var next = new SavedGame(folder, cloud, isReadEarly: true);
            Assert.True(
                (x4, rest, rest) == (next.Inventory.GetCount("x4"), next.Inventory.GetCount("shield"), next.Registry.GetInt("left", 0)),
                $"save {ofSave}, before {ofBefore}, cloud {ofCloud}");
        }

        static string? Damage(string text, CopyState state) => state switch
        {
            CopyState.Whole => text,
            CopyState.WithWrongValue => Regex.Replace(text, "\"x4\":{.*?}", "\"x4\":5"),
            CopyState.WithHole => Regex.Replace(text, "\"x4\":{.*?}", "\"x4\":null"),
            CopyState.Unreadable => "?",
            _ => null,
        };
    }

    enum CopyState { Whole, WithWrongValue, WithHole, Unreadable, Missing }

    [Fact]
    public void AnotherDevicesCopyHelpsWhereTheOwnIsDamagedAndOnlyThere()
    {
        var cloud = new FakeCloud();
        using (var other = new SavedGame(new MemoryFolder(), cloud))
        {
            other.Inventory.TryChangeItemCount("x4", 7, out _, "test");
            other.Inventory.TryChangeItemCount("shield", 7, out _, "test");
            other.Save(SaveProfileLocationEnum.ForceSave);
            other.Host.Frames(1);
        }
        File.WriteAllText(SaveFile, """
            {"components":{"Inventory":{"type":"Inventory","rev":900,"items":{"x4":{"id":"x4","count":""},"shield":{"id":"shield","count":2}}}}}
            """);
        using var game = new SavedGame(new DiskFolder(_path), cloud);
        Assert.Equal((7, 2), ((int)game.Inventory.GetCount("x4"), (int)game.Inventory.GetCount("shield")));
    }

    [Fact]
    public void WhatWasSetAsideComesBackWithTheBuildThatCanReadIt()
    {
        File.WriteAllText(SaveFile, """
            {"components":{"Inventory":{"type":"Inventory","rev":3,"items":{"x4":{"id":"x4","count":1}}}},
             "setAside":{"Inventory":{"type":"Inventory","rev":900,"items":{"x2":{"id":"x2","count":30}}}}}
            """);
        using var game = new SavedGame(new DiskFolder(_path));
        Assert.Equal(30, game.Inventory.GetCount("x2"));
        Assert.DoesNotContain("setAside", game.Profile.GetProfileJson());
    }

    [Fact]
    public void PlainJsonIsReadAndWrittenEncrypted()
    {
        var folder = new MemoryFolder();
        folder.Write(SavedGame.FileName, """{"components":{"Registry":{"TYPE":"registry","ints":{"step":9},"floats":{"f":0.5}}}}"""u8);
        using var game = new SavedGame(folder);
        Assert.Equal((9, 0.5f), (game.Registry.GetInt("step", 0), game.Registry.GetFloat("f", 0)));
        Assert.Equal([0xDE, 0xAD, 0xBE, 0xEF], folder.Read(SavedGame.FileName)![..4]);
    }

    public void Dispose() => Directory.Delete(_path, recursive: true);

    /// <summary>Saves a game that has come to this step, and returns the file.</summary>
    byte[] SaveStep(int step)
    {
        using var game = new SavedGame(new DiskFolder(_path));
        game.Registry.SetInt("step", step);
        game.Save(SaveProfileLocationEnum.AppPaused);
        return File.ReadAllBytes(SaveFile);
    }
}
