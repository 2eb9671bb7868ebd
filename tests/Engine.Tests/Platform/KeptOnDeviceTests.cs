namespace Engine.Tests;

public class KeptOnDeviceTests
{
    [Fact]
    public void TheNextStartFindsTheSameDeviceAndTheSavedSwitches()
    {
        var folder = new MemoryFolder();
        string id;
        using (new TestHost(folder: folder))
        {
            id = Device.Id;
            Preferences.SetInt("flag", 1);
            Preferences.SetString("name", "a=b\nc");
            Preferences.Save();
            Preferences.SetInt("flag", 2);
        }
        using (new TestHost(folder: folder))
            Assert.Equal((id, 1, "a=b c", 7), (Device.Id, Preferences.GetInt("flag"), Preferences.GetString("name"), Preferences.GetInt("name", 7)));
        using (new TestHost()) Assert.NotEqual(id, Device.Id);
    }
}
