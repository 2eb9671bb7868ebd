using Core.Audio;
using Core.Events;
using Core.Logging;
using Engine;
using Game.Tests.Services;
using Services.Database.DbContext.ContentCatalogWrapper;
using Services.Storage.LocalDatabase;

namespace Game.Tests.Core.Audio;

public sealed class AudioServiceTests : IDisposable
{
    const AudioStateSetByEnum Player = AudioStateSetByEnum.BySettings;

    readonly TestHost _host = new();
    readonly RecordedLogs _logs = new();
    readonly EventBus _bus = new();
    readonly AudioService _audio;

    public AudioServiceTests()
    {
        foreach (string name in new[] { "forest", "city", "bell", "low", "middle", "high" })
            _host.Engine.Catalogue.Add(new($"sounds/{name}", ["audio"], typeof(SoundClip), () => new SoundClip(name, 1, () => [])));
        _audio = Start();
    }

    public void Dispose() => _host.Dispose();

    [Fact]
    public void MusicFadesAndComesBackAtTheVolumeItHad()
    {
        _audio.PlayMusic("forest");
        Assert.Equal(("forest", 0), Heard());
        _host.Run(0.25f);
        Assert.InRange(Heard().Volume, 0.2f, 0.3f);
        _host.Run(0.5f);
        Assert.Equal(("forest", 0.5f), Heard());

        _audio.SetMusicMutedBy(true, Player);
        _host.Run(0.25f);
        Assert.InRange(Heard().Volume, 0.2f, 0.3f);
        _audio.SetMusicMutedBy(false, Player);
        _host.Run(0.6f);
        Assert.Equal(("forest", 0.5f), Heard());

        _audio.PauseMusic();
        _host.Run(2.1f);
        Assert.Equal(("forest", 0), Heard());
        _audio.ResumeMusic();
        _host.Run(2.1f);
        Assert.Equal(("forest", 0.5f), Heard());
        Assert.True(Sources().Single().Loop);
    }

    [Fact]
    public void ANewTrackReplacesTheOldOneAndKeepsSilentWhileMusicIsOff()
    {
        _audio.PlayMusic("forest");
        _host.Run(1);
        _audio.PlayMusic("forest");
        Assert.Single(Sources());
        _audio.SetMusicMutedBy(true, Player);
        _host.Run(1);
        _audio.PlayMusic("city");
        for (int i = 0; i < 60; i++)
        {
            Assert.All(Sources(), static source => Assert.Equal(0, source.Volume));
            _host.Frame();
        }
        Assert.Single(Sources());
        _audio.SetMusicMutedBy(false, Player);
        _host.Run(0.6f);
        Assert.Equal(("city", 1), Heard());
        _audio.StopMusic();
        _host.Run(2.1f);
        Assert.Empty(Sources());
    }

    [Fact]
    public void ASoundStartsAnewUnlessItHasOnlyJustBegun()
    {
        _audio.PlaySound("bell");
        _host.Run(0.05f);
        _audio.PlaySound("bell");
        Assert.Equal(0.05f, Sources().Single().Time, 0.01f);
        _host.Run(0.2f);
        _audio.PlaySound("bell");
        Assert.Equal(0, Sources().Single().Time);
        _host.Run(1.1f);
        Assert.False(Sources().Single().IsPlaying);
    }

    [Fact]
    public void SwitchedOffSoundsEndOrFadeAndNoNewOnesBegin()
    {
        _audio.PlaySound("bell", new(Volume: 0.4f));
        _bus.Fire(new AudioGameEvents.PlaySoundByKeyEvent("steps", isLooped: true));
        var (bell, steps) = (Sources()[0], Sources()[1]);
        _audio.SetSfxMutedBy(true, Player);
        _host.Run(0.6f);
        Assert.Equal((0.4f, 0f), (bell.Volume, steps.Volume));
        _audio.PlaySound("forest");
        Assert.Equal(2, Sources().Count);
        _audio.SetSfxMutedBy(false, Player);
        _host.Run(0.6f);
        Assert.Equal(0.7f, steps.Volume);
        _bus.Fire(new AudioGameEvents.StopSoundByKeyEvent("steps"));
        _host.Run(0.6f);
        Assert.False(steps.IsPlaying);
    }

    [Fact]
    public void AChannelSoundsOnlyWhenNobodyMutesItAndTheDeviceRemembers()
    {
        Assert.True(_audio is { IsMusicOn: true, IsSoundOn: true });
        _audio.SetSfxMutedBy(true, Player);
        _audio.SetSfxMutedBy(true, AudioStateSetByEnum.ByAppFocusOff);
        _audio.SetSfxMutedBy(false, AudioStateSetByEnum.ByAppFocusOff);
        Assert.False(_audio.IsSoundOn);
        var restarted = Start();
        Assert.True(restarted is { IsMusicOn: true, IsSoundOn: false });
    }

    [Fact]
    public void QuickStepsClimbTheScaleAndAPauseBringsThemDown()
    {
        List<string> played = [];
        foreach (float pause in new[] { 0.2f, 0.2f, 0.2f, 2, 0 })
        {
            _audio.PlaySound("steps", new(Callback: new(helper => played.Add(helper.Id!))));
            _host.Run(pause);
        }
        Assert.Equal(["low", "middle", "high", "high", "low"], played);
        _audio.PlaySound("steps", new(ClipIndex: 1, Callback: new(helper => played.Add(helper.Id!))));
        Assert.Equal("middle", played[^1]);
    }

    [Theory]
    [InlineData("coins", "low", "middle", "high")]
    [InlineData("drops", "low", "low", "low")]
    public void NotesThatCrowdAreLeftOutAndOnlyTheHeardOnesClimb(string key, params string[] heard)
    {
        List<string> played = [];
        for (int note = 0; note < 6; note++)
        {
            _audio.PlaySound(key, new(Callback: new(helper => played.Add(helper.Id!))));
            _host.Run(0.05f);
        }
        Assert.Equal(heard, played);
    }

    [Fact]
    public void MusicStepsBackWhileAFanfarePlays()
    {
        _audio.PlayMusic("city");
        _host.Run(1);
        _audio.PlaySound("fanfare");
        _host.Run(0.7f);
        Assert.Equal(0.5f, Music().Volume);
        _audio.PlaySound("fanfare");
        _host.Run(0.9f);
        Assert.Equal(0.5f, Music().Volume);
        _host.Run(0.7f);
        Assert.Equal(1, Music().Volume);

        _audio.PlaySound("fanfare");
        _audio.SetMusicMutedBy(true, Player);
        _host.Run(2);
        Assert.Equal(0, Music().Volume);

        SoundSource Music() => Sources().Single(static source => source.Clip!.Name == "city");
    }

    [Fact]
    public void WhatIsMissingIsLoggedOnceAndPlaysNothing()
    {
        _audio.PlaySound("");
        _audio.PlaySound("unknown");
        _audio.PlaySound("broken");
        _host.Frames(3);
        Assert.Empty(Sources());
        Assert.Equal(["Audio key is empty", "Audio preset with key unknown not found"], _logs.At(LogslevelEnum.Warning));
        Assert.Equal(["[lost have not been found]"], _logs.At(LogslevelEnum.Error));
    }

    AudioService Start()
    {
        var settings = new AudioSettings(new AudioPresetCollection("all",
        [
            new("forest", "forest") { VolumeRange = new(0.5f, 0.5f) }, new("city", "city"), new("bell", "bell"), new("broken", "lost"),
            new("steps", "low", "middle", "high") { IsClimbing = true, VolumeRange = new(0.7f, 0.7f) },
            new("coins", "low", "middle", "high") { IsClimbing = true, LeastPause = 0.09f }, new("drops", "low") { LeastPause = 0.09f },
            new("fanfare", "bell") { HushesMusic = true },
        ]));
        var template = new Template("audiohelper", static () => new SceneObject("audiohelper").With(new SoundSource(), new AudioHelper()));
        return new(
            new PreferencesLocalDatabaseService(null!, null, _logs),
            _logs,
            new DatabaseAudioClipsProvider(new ContentCatalogDatabase(_logs, new ResourceEqualityComparer()), ["audio"], _logs),
            new StandardAudioHelpersProvider(new AudioHelperFactory(template)),
            _bus,
            settings,
            null);
    }

    (string? Clip, float Volume) Heard() =>
        Sources().Where(static source => source.IsPlaying).Select(static source => (source.Clip?.Name, source.Volume)).Single();

    List<SoundSource> Sources()
    {
        var found = new List<SoundSource>();
        _host.Scene.FindAll(found);
        return found;
    }
}
