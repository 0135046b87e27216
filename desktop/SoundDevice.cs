using System.Runtime.InteropServices;
using Engine.Sound;
using SDL;
using static SDL.SDL3;

namespace Desktop;

/// <summary>
/// Lets the mixer be heard. A thread of its own opens the device and keeps it fed. Where there is none it waits for one, and
/// meanwhile nobody has to make any sound.
/// </summary>
public sealed unsafe class SoundDevice : IDisposable
{
    /// <summary>Played at a time, and kept ahead: enough for a pause of the runtime, too little to notice.</summary>
    const int Frames = 480, Ahead = 5 * Frames;
    const int Feed = 8, LookAgain = 3000;

    readonly Mixer mixer;
    readonly Thread thread;
    readonly ManualResetEventSlim over = new();

    public SoundDevice(Mixer mixer)
    {
        this.mixer = mixer;
        thread = new(Run) { Name = "Sound", IsBackground = true, Priority = ThreadPriority.AboveNormal };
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
        Silence();
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO)) return;
        var format = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 2, freq = Pitch.Rate };
        // one stream for the standard device: SDL moves it along when that changes
        SDL_AudioStream* stream;
        while ((stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, null, 0)) == null)
            if (!Another()) break;
        if (stream != null) Play(stream);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
    }

    /// <summary>Where there is no device, Linux's sound library would tell so in ten lines on the player's terminal.</summary>
    static void Silence()
    {
        if (OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libasound.so.2", out nint library) && NativeLibrary.TryGetExport(library, "snd_lib_error_set_handler", out nint set))
            ((delegate* unmanaged<delegate* unmanaged<void>, int>)set)(&Nothing);
    }

    [UnmanagedCallersOnly] static void Nothing() { }

    /// <summary>Waits until the list of devices changes: each try in vain makes some drivers write complaints.</summary>
    bool Another()
    {
        for (int known = Devices(); Devices() == known;) if (over.Wait(LookAgain)) return false;
        return true;
    }

    static int Devices()
    {
        int count;
        SDL_free(SDL_GetAudioPlaybackDevices(&count));
        return count;
    }

    void Play(SDL_AudioStream* stream)
    {
        const int size = Frames * 2;
        float* sound = stackalloc float[size];
        var device = SDL_GetAudioStreamDevice(stream);
        var name = Unsafe_SDL_GetAudioDeviceName(device);
        SDL_ResumeAudioStreamDevice(stream);
        do
        {
            while (SDL_GetAudioStreamQueued(stream) < Ahead * 2 * sizeof(float))
            {
                mixer.Read(new(sound, size));
                if (!SDL_PutAudioStreamData(stream, (nint)sound, size * sizeof(float))) break;
            }
            var now = Unsafe_SDL_GetAudioDeviceName(device);
            if (now != name) mixer.Renew();
            name = now;
        }
        while (!over.Wait(Feed));
        SDL_DestroyAudioStream(stream);
    }
}
