using System.Buffers.Binary;
using System.Runtime.InteropServices;

namespace Lanternfall.Engine;

/// <summary>A piece of sound: a WAV file with 16-bit samples, loaded by path. Its samples are read when it is heard.</summary>
public sealed class SoundClip
{
    readonly string file;
    readonly int dataStart, dataLength;
    short[]? samples;

    SoundClip(string path, string file)
    {
        (Path, this.file) = (path, file);
        using var reader = new BinaryReader(File.OpenRead(file));
        (Channels, Rate, dataStart, dataLength) = ReadHeader(reader);
    }

    /// <summary>Null, with a line in the log, when there is no such sound.</summary>
    /// <param name="path">With or without its ending.</param>
    public static SoundClip? Load(string path)
    {
        var resources = Host.Current.Resources;
        if ((resources.FindFile(path) ?? resources.FindFile(path + ".wav")) is { } file)
            try
            {
                return new SoundClip(path, file);
            }
            catch (Exception fault) when (fault is IOException or InvalidDataException)
            {
                Log.Once(LogLevel.Error, $"Sound \"{path}\": {fault.Message}");
                return null;
            }
        Log.Once(LogLevel.Warning, $"No sound \"{path}\"");
        return null;
    }

    public string Path { get; }
    public int Channels { get; }

    /// <summary>Samples a second of each channel.</summary>
    public int Rate { get; }
    internal int Frames => dataLength / (2 * Channels);

    /// <summary>Seconds.</summary>
    public float Length => (float)Frames / Rate;

    /// <summary>Only one long piece plays at a time: it isn't kept for the next time, and reading it takes longer than a frame.</summary>
    internal bool IsLong => Length > 20;

    /// <summary>One value a channel in turn.</summary>
    internal short[] Samples => samples ?? (IsLong ? Read() : samples = Read());

    short[] Read()
    {
        var read = new short[Frames * Channels];
        using var stream = File.OpenRead(file);
        stream.Position = dataStart;
        stream.ReadExactly(MemoryMarshal.AsBytes(read.AsSpan()));
        return read;
    }

    static (int Channels, int Rate, int Start, int Length) ReadHeader(BinaryReader reader)
    {
        static int Name(ReadOnlySpan<byte> text) => BinaryPrimitives.ReadInt32LittleEndian(text);
        if (reader.BaseStream.Length < 12 || reader.ReadInt32() != Name("RIFF"u8) || reader.ReadInt32() < 0 || reader.ReadInt32() != Name("WAVE"u8))
            throw new InvalidDataException("no WAV file");
        int channels = 0, rate = 0;
        while (reader.BaseStream.Position + 8 <= reader.BaseStream.Length)
        {
            int name = reader.ReadInt32();
            long length = reader.ReadUInt32(), start = reader.BaseStream.Position;
            if (name == Name("data"u8) && channels > 0)
                return (channels, rate, (int)start, (int)Math.Min(length, reader.BaseStream.Length - start));
            if (name == Name("fmt "u8))
            {
                int kind = reader.ReadInt16();
                channels = reader.ReadInt16();
                rate = reader.ReadInt32();
                reader.BaseStream.Position += 6;
                if (kind is not (1 or -2) || channels is not (1 or 2) || rate <= 0 || reader.ReadInt16() != 16)
                    throw new InvalidDataException("only one or two channels of 16-bit samples can be played");
            }
            reader.BaseStream.Position = start + length + (length & 1);
        }
        throw new InvalidDataException("no samples");
    }
}
