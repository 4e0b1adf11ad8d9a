using Morningline.Zorvel;

namespace Tests.Zorvel;

public class CollectionsTests : StageTest
{
    [Fact]
    public void A_missing_entry_is_made_once()
    {
        Dictionary<string, List<int>> dict = [];
        Assert.Null(dict.Value("a"));
        Assert.Empty(dict);
        List<int> made = dict.GetValue("a", key => [key.Length]);
        Assert.Same(made, dict.GetValue("a", _ => throw new InvalidOperationException("made twice")));
        Assert.Empty(dict.GetValue("b"));
    }

    [Fact]
    public void Lots_are_drawn_until_none_is_left()
    {
        List<string> list = ["a", "b", "c"];
        string?[] drawn = [list.GetAndRemoveAtRandom(), list.GetAndRemoveAtRandom(), list.GetAndRemoveAtRandom()];
        Assert.Equal(["a", "b", "c"], drawn.Order());
        Assert.Empty(Logged);
        Assert.Null(list.GetAndRemoveAtRandom());
        Assert.Contains("リストが空です！", Assert.Single(Logged));
    }
}
