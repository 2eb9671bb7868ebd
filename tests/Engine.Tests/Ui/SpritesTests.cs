namespace Engine.Tests;

public class SpritesTests
{
    [Fact]
    public void WhatIsMissingIsSaidOnce()
    {
        using var host = new TestHost();
        var said = new List<string>();
        EngineConsole.Written += (_, text) => said.Add(text);
        for (int i = 0; i < 2; i++) Assert.Null(host.Engine.Sprites.Find("unicorn"));
        Assert.Null(host.Engine.Sprites.Find(""));
        Assert.Equal(["There is no picture \"unicorn\"."], said);
        Assert.Equal(said, MissingContent.All);
    }
}
