namespace Stage.Drawing;

/// <summary>Finds room for small rectangles in a large square, side by side on shelves of their height.</summary>
sealed class ShelfPacker(int size)
{
    readonly List<Shelf> shelves = [];
    int top;

    /// <summary>Takes a place for a rectangle; false when no shelf has room and none can be added.</summary>
    public bool Place(int width, int height, out int x, out int y)
    {
        Shelf? shelf = FindShelf(width, height);
        if (shelf is null && top + height <= size)
        {
            shelves.Add(shelf = new(top, height));
            top += height;
        }
        (x, y) = (shelf?.End ?? 0, shelf?.Y ?? 0);
        if (shelf is null)
            return false;
        shelf.End += width;
        return true;
    }

    /// <summary>The lowest shelf that is high enough, unless it would waste a third of its height.</summary>
    Shelf? FindShelf(int width, int height)
    {
        Shelf? best = null;
        foreach (Shelf shelf in shelves)
            if (shelf.Height >= height && shelf.Height * 2 <= height * 3 && shelf.End + width <= size && shelf.Height < (best?.Height ?? int.MaxValue))
                best = shelf;
        return best;
    }

    sealed class Shelf(int y, int height)
    {
        public int Y { get; } = y;

        public int Height { get; } = height;

        public int End { get; set; }
    }
}
