using Client.Startup;
using Content;
using Core.Registry;
using Core.ServiceFramework;
using Engine;
using Services.AppLinks;
using Services.Profile;

namespace Game.Tests.Client.Startup;

public sealed class ColdStartTests : IDisposable
{
    readonly TestHost _host = new();
    readonly List<string> _errors = [];

    public ColdStartTests()
    {
        GameContent.Register();
        QuietStart.Prepare(_host.Platform.Data);
        _host.Platform.Network.IsReachable = false;
        EngineConsole.Written += (level, text) =>
        {
            if (level == ConsoleLevel.Error) _errors.Add(text);
        };
    }

    public void Dispose() => _host.Dispose();

    [Fact]
    public void TheProfileIsThereByTheTenthFrameWithoutANetwork()
    {
        Start();
        var controller = GlobalRegs.Regs.Need<IServicesController>();
        foreach (string type in (string[])["LocalDatabase", "EngineServicesCore", "Auth", "RemoteConfig", "ProjectConfig", "RemoteProfile", "Profile"])
            Assert.True(controller.TryGetService(type, out var service) && service.IsReady, $"{type} is not ready.\n{controller.CurrentServicesStatesReport}");
        Assert.Equal(0, GlobalRegs.Regs.Need<IProfileService>().GetProfileComponent<RegistryProfileComponent>().Ints["ExpLevelInt"]);
        Assert.Empty(_errors);
    }

    [Fact]
    public void AFileInTheFolderReplacesADefaultAndABrokenOneDoesNot()
    {
        var folder = _host.Platform.Data.Folder("remoteconfig");
        folder.Write("AppLinksConfig.json", """{"termsOfUseUrlThis":"https://example.com/new"}"""u8);
        folder.Write("Economy_ProfileDefault.json", "{"u8);
        Start();
        Assert.Equal("https://example.com/new", GlobalRegs.Regs.Need<IUrlService>().TermsOfUseUrlThis);
        Assert.True(GlobalRegs.Regs.Need<IProfileService>().GetProfileComponent<RegistryProfileComponent>().Ints.ContainsKey("ExpLevelInt"));
        Assert.Contains("Economy_ProfileDefault.json", Assert.Single(_errors));
    }

    [Fact]
    public void AListOfFilesThatCannotBeFollowedOnlyDelaysTheProfile()
    {
        _host.Platform.Data.WriteConfig("arootconfig", """{"keysByVersion":{"newer":null}}""");
        Start();
        _host.Run(3);
        Assert.True(GlobalRegs.Regs.Need<IProfileService>().IsReady);
        Assert.Equal(3, _errors.Count(static error => error.Contains("Invalid version condition format.")));
    }

    void Start()
    {
        new SceneObject("bootstrap").Add<Bootstrapper>();
        _host.Frames(10);
    }
}
