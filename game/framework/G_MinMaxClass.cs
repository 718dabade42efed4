/*
 * Pairs two bounds of one type, kept as given: (5, 1) isn't reordered.
 */
namespace Lanternfall;

public class G_MinMaxClass<T>(T vMin, T vMax)
{
    public T a_vMinValue { get; set; } = vMin;
    public T a_vMaxValue { get; set; } = vMax;
}
