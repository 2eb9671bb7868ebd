namespace Engine.Tests;

public sealed class SoundSourceTests
{
    [Fact]
    public void WhatEndsByItselfRingsOutBesideItsSuccessorAndALoopDoesNot()
    {
        var speakers = new HeardSpeakers();
        var clock = new ManualClock();
        using var engine = new EngineHost(new SilentPlatform { Speakers = speakers }, clock);
        var source = new SoundSource { Clip = new("bell", 1, static () => []) };
        _ = new SceneObject("source").With(source);
        engine.Frame();

        source.Play();
        source.Play();
        source.Loop = true;
        source.Play();
        source.Loop = false;
        source.Play();
        Assert.Equal("bell, bell, loop stopped, bell", speakers.ToString());

        clock.Advance(2);
        engine.Frame();
        Assert.False(source.IsPlaying);
        source.Play();
        source.Stop();
        Assert.Equal("bell, bell, loop stopped, bell, bell stopped", speakers.ToString());
    }

    [Fact]
    public void ALoopBeginsAnewWhenItsDeviceHasGone()
    {
        var speakers = new HeardSpeakers();
        using var engine = new EngineHost(new SilentPlatform { Speakers = speakers }, new ManualClock());
        var source = new SoundSource { Clip = new("waves", 1, static () => []), Loop = true };
        _ = new SceneObject("source").With(source);
        source.Play();
        engine.Frame();
        speakers.LoseDevice();
        engine.Frame();
        engine.Frame();
        Assert.Equal("loop stopped, loop", speakers.ToString());
    }

    sealed class HeardSpeakers : ISpeakers
    {
        readonly List<HeardVoice> _voices = [];

        public void Prepare(SoundClip clip) { }
        public void Update(bool isHeard) { }

        public IVoice Play(SoundClip clip, float volume, float pitch, bool loop)
        {
            var voice = new HeardVoice(loop ? "loop" : clip.Name);
            _voices.Add(voice);
            return voice;
        }

        public void LoseDevice() => _voices.ForEach(static voice => voice.Stop());

        public override string ToString() => string.Join(", ", _voices);
    }

    sealed class HeardVoice(string name) : IVoice
    {
        public bool IsPlaying { get; private set; } = true;
        public float Volume { set { } }
        public float Pitch { set { } }
        public void Stop() => IsPlaying = false;
        public override string ToString() => IsPlaying ? name : $"{name} stopped";
    }
}
