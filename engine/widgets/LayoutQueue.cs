namespace Lanternfall.Engine;

/// <summary>
/// Widgets whose size or place must be worked out anew. Changes only put them here; the work is done once
/// a frame, or when somebody reads a size before that.
/// </summary>
internal sealed class LayoutQueue
{
    /// <summary>Who changes more often in one run has a size that depends on itself. All widgets together may: a wider window moves thousands.</summary>
    const int MostTimes = 100;

    readonly List<Widget> waiting = [];
    bool running;

    public void Add(Widget widget)
    {
        if (widget.Unsettled)
            return;
        widget.Unsettled = true;
        waiting.Add(widget);
    }

    public void RunBeforeReading()
    {
        if (waiting.Count > 0 && !running)
            Run();
    }

    /// <summary>A widget that gets another size puts its neighbours at the end of the same queue.</summary>
    public void Run()
    {
        running = true;
        for (int i = 0; i < waiting.Count; i++)
        {
            var widget = waiting[i];
            widget.Unsettled = false;
            if (!widget.Alive)
                continue;
            if (++widget.TimesSettled > MostTimes)
            {
                Log.Once(LogLevel.Error, $"{widget} never comes to rest: its size depends on itself");
                continue;
            }
            try
            {
                widget.Settle();
            }
            catch (Exception fault)
            {
                Log.Fault(widget, "layout", fault);
            }
        }
        foreach (var widget in waiting)
            widget.TimesSettled = 0;
        waiting.Clear();
        running = false;
    }
}
