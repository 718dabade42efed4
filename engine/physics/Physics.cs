namespace Lanternfall.Engine;

/// <summary>Overlap questions. Nothing is simulated.</summary>
public static class Physics
{
    /// <summary>
    /// Colliders on active objects of the masked layers that the turned box touches, as everything stands now.
    /// Nearest first, equally near ones in the order of their making.
    /// </summary>
    public static void OverlapBox(Vector3 center, Vector3 halfSize, Quaternion rotation, int mask, List<BoxCollider> found)
    {
        found.Clear();
        var box = new TurnedBox(center, halfSize, rotation);
        foreach (var collider in Host.Current.Tree.Colliders)
            if ((mask >> collider.Object.Layer & 1) != 0 && box.Touches(collider.Box))
                Insert(found, collider, center);
    }

    // A handful of hits: putting each in its place beats sorting, and makes no garbage.
    static void Insert(List<BoxCollider> found, BoxCollider collider, Vector3 center)
    {
        float distance = DistanceTo(collider, center);
        int at = found.Count;
        while (at > 0 && (DistanceTo(found[at - 1], center), found[at - 1].Age).CompareTo((distance, collider.Age)) > 0)
            at--;
        found.Insert(at, collider);
    }

    static float DistanceTo(BoxCollider collider, Vector3 center) => Vector3.DistanceSquared(collider.Box.Center, center);
}
