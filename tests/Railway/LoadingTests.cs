using Morningline.Railway;

namespace Tests.Railway;

public class LoadingTests
{
    readonly List<string> diary = [];

    [Theory]
    [InlineData(false, false, "make a, make a1, end a1, make a2, end a2, end a, make b, make b1, end b1, make b2, end b2, end b, all there")]
    [InlineData(false, true, "make a, make a1, make a2, end a2, end a1, end a, make b, make b1, make b2, end b2, end b1, end b, all there")]
    [InlineData(true, false, "make a, make a1, end a1, make a2, end a2, make b, make b1, end b1, make b2, end b2, all there, end b, end a")]
    [InlineData(true, true, "make a, make a1, make a2, make b, make b1, make b2, all there, end b2, end b1, end b, end a2, end a1, end a")]
    public void Linked_rows_are_completed_once_everything_above_them_exists(bool parentsLinked, bool childrenLinked, string expected)
    {
        Table table = new(null, ["a", "b"], parentsLinked, ["1", "2"], childrenLinked, diary);
        Assert.Equal(expected, string.Join(", ", diary));
        Assert.Equal(["a", "b"], table.list.Select(item => item.name));
    }

    [Fact]
    public void Only_a_linked_row_knows_the_next_one()
    {
        Assert.Equal(["- b", "a c", "b -"], Neighbours(linked: true));
        Assert.Equal(["- -", "a -", "b -"], Neighbours(linked: false));
    }

    List<string> Neighbours(bool linked) =>
        [.. new Table(null, ["a", "b", "c"], linked, [], false, diary).list.Select(item => $"{item.prev?.name ?? "-"} {item.next?.name ?? "-"}")];

    sealed class Item(Row row) : LinkPN<Item>(row);

    sealed class Row(string name, bool link, string[] children, bool childrenLinked, Table loader, List<string> diary) : LRecurred<Item>(name, loader, link)
    {
        public override Item Instantiate()
        {
            diary.Add($"make {name}");
            return new(this);
        }

        public override void LoadChild() => _ = new Table(this, [.. children.Select(child => name + child)], childrenLinked, [], false, diary);

        internal override void Complete()
        {
            diary.Add($"end {name}");
            Loaded.LoadNeighbours(this);
        }
    }

    sealed class Table : LLRecurred<Item, Row, object?>
    {
        public Table(LRecurred? parent, string[] names, bool linked, string[] children, bool childrenLinked, List<string> diary) : base(parent, null) =>
            Load([.. names.Select(name => new Row(name, linked, children, childrenLinked, this, diary))], () =>
            {
                if (parent is null)
                    diary.Add("all there");
            });
    }
}
