using System.Collections.ObjectModel;
using Stage.Scene;

namespace Morningline.Zorvel;

/// <summary>Where an object hands itself in once it is built.</summary>
public interface ZObjectLoader<TItem>
{
    void AddItem(TItem item);
}

/// <summary>Builds one item for each source record. The item's constructor takes the loader, reads <see cref="Src"/> and hands itself in.</summary>
public abstract class ZObjectLoader<TItem, TSrc, TLoader> : ZObjectLoader<TItem>
    where TLoader : ZObjectLoader<TItem, TSrc, TLoader>
{
    protected readonly Transform parent = ZVTransform.Create($"{typeof(TItem).FullName}s", parent: null);
    protected readonly List<TItem> list = [];

    /// <summary>Leaves the loading to the derived class.</summary>
    protected ZObjectLoader(Func<TLoader, TSrc[]> SrcList) => this.SrcList = SrcList((TLoader)this);

    /// <summary>Loads at once, after a preparation.</summary>
    protected ZObjectLoader(Func<TLoader, TSrc[]> SrcList, Action Prepare) : this(SrcList)
    {
        Prepare();
        StartLoad();
    }

    /// <summary>The record that an item is being built from.</summary>
    public TSrc Src { get; set; } = default!;

    public TSrc[] SrcList { get; }

    public ReadOnlyCollection<TItem> listReadOnly => list.AsReadOnly();

    public virtual void StartLoad()
    {
        foreach (TSrc src in SrcList)
        {
            Src = src;
            Activator.CreateInstance(typeof(TItem), this);
        }
    }

    public virtual void AddItem(TItem item) => list.Add(item);
}
