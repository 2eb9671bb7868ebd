using Raylib_cs;

namespace Engine.Desktop;

/// <summary>A long or endless sound, which the device's thread hands over piece by piece.</summary>
sealed unsafe class StreamVoice : Voice
{
    /// <summary>Samples of a piece. Two pieces are kept ahead.</summary>
    public const int PieceLength = SoundClip.Rate / 2;

    readonly SoundClip _clip;
    readonly bool _isLoop;
    readonly SoundDevice _device;
    readonly AudioStream _stream;
    readonly short[] _piece;
    int _next;
    volatile int _emptyPieces;

    public StreamVoice(SoundClip clip, bool isLoop, SoundDevice device)
    {
        (_clip, _isLoop, _device) = (clip, isLoop, device);
        _stream = Raylib.LoadAudioStream(SoundClip.Rate, 16, (uint)clip.Channels);
        _piece = new short[PieceLength * clip.Channels];
    }

    public override void Start()
    {
        Feed();
        Raylib.PlayAudioStream(_stream);
        _device.Add(this);
    }

    /// <summary>False when no piece was wanted.</summary>
    public bool Feed()
    {
        bool isWanted = false;
        for (; Raylib.IsAudioStreamProcessed(_stream); isWanted = true)
        {
            FillPiece();
            fixed (short* data = _piece) Raylib.UpdateAudioStream(_stream, data, PieceLength);
        }
        return isWanted;
    }

    /// <summary>When the first empty piece is handed over, the last notes may still have to be played.</summary>
    protected override bool IsSounding => _emptyPieces < 3;

    protected override void SetVolume(float volume) => Raylib.SetAudioStreamVolume(_stream, volume);
    protected override void SetPitch(float pitch) => Raylib.SetAudioStreamPitch(_stream, pitch);

    protected override void Release()
    {
        _device.Remove(this);
        Raylib.UnloadAudioStream(_stream);
    }

    void FillPiece()
    {
        for (int filled = 0; filled < _piece.Length;)
        {
            if (_isLoop && _next == _clip.Samples.Length) _next = 0;
            int count = Math.Min(_piece.Length - filled, _clip.Samples.Length - _next);
            if (count == 0)
            {
                Array.Clear(_piece, filled, _piece.Length - filled);
                if (filled == 0) _emptyPieces++;
                return;
            }
            Array.Copy(_clip.Samples, _next, _piece, filled, count);
            filled += count;
            _next += count;
        }
    }
}
