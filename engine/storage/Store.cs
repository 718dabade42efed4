using System.Globalization;

namespace Lanternfall.Engine;

/// <summary>Texts and whole numbers by key, kept on the device. This base keeps them in memory only.</summary>
public class Store
{
    protected readonly Dictionary<string, string> Values = new(StringComparer.Ordinal);

    public bool Has(string key) => Values.ContainsKey(key);
    public string GetText(string key, string missing = "") => Values.GetValueOrDefault(key, missing);
    public int GetNumber(string key, int missing = 0) => int.TryParse(GetText(key), CultureInfo.InvariantCulture, out int number) ? number : missing;

    public void Set(string key, string value)
    {
        Values[key] = value;
        Changed = true;
    }

    public void Set(string key, int value) => Set(key, value.ToString(CultureInfo.InvariantCulture));

    public void Delete(string key) => Changed |= Values.Remove(key);

    public bool Changed
    {
        get => changed;
        protected set => changed = value;
    }

    volatile bool changed;

    /// <summary>Raised at the start of a flush: who keeps unsaved records writes them now.</summary>
    public event Action? Flushing;

    /// <summary>Writes what has changed. Only an orderly exit waits for the disk.</summary>
    public void Flush(bool wait = false)
    {
        Flushing?.Invoke();
        bool write = Changed;
        // Before writing: a failed write sets it again.
        Changed = false;
        if (write || wait)
            Write(wait);
    }

    /// <summary>How often in a row the disk has refused what was flushed.</summary>
    public virtual int Refused => 0;

    /// <summary>Ends when the disk has what was last flushed, or has refused it.</summary>
    public virtual Task Written => Task.CompletedTask;

    protected virtual void Write(bool wait) { }
}
