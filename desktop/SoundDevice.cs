using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Engine;
using Engine.Sound;
using SDL;
using static SDL.SDL3;

namespace Desktop;

/// <summary>
/// Lets the mixer be heard. The device asks for sound when it needs some, on a thread of its own. Where there is no device nobody asks,
/// and a second thread waits for one. It also sees to it that a hidden game isn't woken fifty times a second, and a muted one never.
/// </summary>
sealed unsafe class SoundDevice : IDisposable
{
    enum Use { None, Quick, Calm }

    const int LookAgain = 1000, ListenAgain = 300;

    readonly Mixer mixer;
    readonly Thread thread;
    readonly ManualResetEvent over = new(false);

    public SoundDevice(Mixer mixer)
    {
        this.mixer = mixer;
        thread = new(Run) { Name = "Sound", IsBackground = true };
        thread.Start();
    }

    public void Dispose()
    {
        over.Set();
        thread.Join();
        over.Dispose();
    }

    void Run()
    {
        Quiet();
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO)) return;
        var self = GCHandle.Alloc(mixer);
        SDL_AudioStream* stream = null;
        byte* name = null;
        int known = -1;
        var use = Use.None;
        do
        {
            // Windows asks in a rhythm of its own
            var wanted = mixer.Muted ? Use.None : mixer.Unseen && !OperatingSystem.IsWindows() ? Use.Calm : Use.Quick;
            if (use != wanted)
            {
                Close(stream);
                stream = null;
                (use, known) = (wanted, -1);
            }
            if (use == Use.None) continue;
            if (stream == null && Devices() is var devices && devices != known)
            {
                known = devices;
                stream = Open((nint)self, use);
                name = Name(stream);
            }
            else if (Name(stream) is var now && now != name)
            {
                name = now;
                mixer.Renew();
            }
        }
        while (!over.WaitOne(use == Use.None ? ListenAgain : LookAgain));
        SDL_DestroyAudioStream(stream);
        self.Free();
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
    }

    void Close(SDL_AudioStream* stream)
    {
        if (stream == null) return;
        mixer.Closing = true;
        over.WaitOne((int)(1000 * Mixer.ClosingSeconds) + 100); // what is on its way has to be heard too
        SDL_DestroyAudioStream(stream);
        mixer.Closing = false;
    }

    /// <summary>Where there is no device, Linux's sound library would tell so in ten lines on the player's terminal.</summary>
    static void Quiet()
    {
        if (OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libasound.so.2", out nint library)
            && NativeLibrary.TryGetExport(library, "snd_lib_error_set_handler", out nint set))
            ((delegate* unmanaged<delegate* unmanaged<void>, int>)set)(&Nothing);
    }

    [UnmanagedCallersOnly]
    static void Nothing() { }

    /// <summary>A stream to the standard device: SDL moves it along when that is another one.</summary>
    static SDL_AudioStream* Open(nint mixer, Use use)
    {
        if (use == Use.Calm) SDL_SetHint(SDL_HINT_AUDIO_DEVICE_SAMPLE_FRAMES, "4096"u8);
        else SDL_ResetHint(SDL_HINT_AUDIO_DEVICE_SAMPLE_FRAMES);
        var format = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 2, freq = Pitch.Rate };
        var stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, &Feed, mixer);
        if (stream != null) SDL_ResumeAudioStreamDevice(stream);
        return stream;
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Feed(nint mixer, SDL_AudioStream* stream, int bytes, int _)
    {
        const int size = 1024;
        float* sound = stackalloc float[size];
        for (int left = bytes / sizeof(float); left > 0; left -= size)
        {
            int part = Math.Min(left, size);
            var span = new Span<float>(sound, part);
            // SDL's thread knows no exceptions: one would end the program
            try { ((Mixer)GCHandle.FromIntPtr(mixer).Target!).Read(span); }
            catch (Exception e) when (Faults.Outlived(e)) { span.Clear(); }
            SDL_PutAudioStreamData(stream, (nint)sound, part * sizeof(float));
        }
    }

    static byte* Name(SDL_AudioStream* stream) => stream == null ? null : Unsafe_SDL_GetAudioDeviceName(SDL_GetAudioStreamDevice(stream));

    static int Devices()
    {
        int count;
        SDL_free(SDL_GetAudioPlaybackDevices(&count));
        return count;
    }
}
