using Core.Common;
using Engine;

namespace Game.Tests.Core.Common;

public sealed class ClientConfigTests : IDisposable
{
    readonly TestHost _host = new();

    [Theory]
    [InlineData("""{"appTag":"TAG","appVersion":{"values":{"Desktop":"1.2"},"defaultValue":"0.1"}}""", "TAG", "1.2")]
    [InlineData("""{"appVersion":{"values":{"Elsewhere":"1.2"},"defaultValue":"0.1"}}""", "QV", "0.1")]
    [InlineData("""{"appTag":null,"appId":null,"appVersion":{"values":null}}""", "QV", "")]
    [InlineData("""{"appTag":""", "QV", "")]
    [InlineData(null, "QV", "")]
    public void WhateverTheResourceHoldsTheGameHasANameAndAVersion(string? json, string tag, string version)
    {
        Resources.Register(nameof(ClientConfig), () => json!);
        Assert.Equal((tag, version, ""), (ClientConfigUtils.APP_TAG, ClientConfigUtils.APP_VERSION, ClientConfigUtils.APP_ID));
    }

    public void Dispose()
    {
        Resources.Register(nameof(ClientConfig), () => null!);
        _host.Dispose();
    }
}
