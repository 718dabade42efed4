namespace Lanternfall.Content;

/// <summary>Lets a band of pitches through.</summary>
sealed class Filter
{
    readonly int rate;
    readonly double width;
    double turn, low, band;

    /// <param name="sharpness">0 lets nearly everything through, close to 1 it whistles.</param>
    public Filter(int rate, double hertz, double sharpness)
    {
        (this.rate, width) = (rate, 2 * (1 - sharpness));
        Tune(hertz);
    }

    public void Tune(double hertz) => turn = 2 * Math.Sin(Math.PI * Math.Min(hertz, rate / 7.0) / rate);

    public double Band(double sample)
    {
        low += turn * band;
        band += turn * (sample - low - width * band);
        return band;
    }
}

/// <summary>The same noise each time.</summary>
sealed class Noise
{
    uint state = 0x9E3779B9;

    /// <summary>-1 to 1.</summary>
    public double Next()
    {
        state ^= state << 13;
        state ^= state >> 17;
        state ^= state << 5;
        return state / 2147483648.0 - 1;
    }
}
