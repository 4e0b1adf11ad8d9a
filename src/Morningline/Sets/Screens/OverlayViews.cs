using Morningline.Game;
using Morningline.Zorvel;
using Stage.Scene;
using Stage.Ui;

namespace Morningline.Sets;

/// <summary>The view buttons, and the list that opens below them.</summary>
static class OverlayViews
{
    const float RowHeight = 34;
    const float ListWidth = 440;
    const float ListHeight = 272;
    const float Margin = 12;

    static readonly Vector2 upperLeft = new(0, 1);

    public static ViewManager Build(SceneObject panel)
    {
        ViewManager manager = new SceneObject("Views", panel).Add<ViewManager>();
        manager.Object.Place(Vector2.One, Vector2.Zero, new(0, OverlayScreen.ButtonHeight));
        (manager.Chosen, manager.Other, manager.Own) = (Look.Bright, Look.Dim, Look.Accent);
        manager.views = [ViewButton(manager, "View 1", 0), ViewButton(manager, "View 2", 1)];
        manager.trainSelector = TrainList(manager.Object);
        return manager;
    }

    static ViewSelector ViewButton(ViewManager manager, string name, int preset)
    {
        Image button = Look.Panel(manager.Object, name, upperLeft, Vector2.Zero, new(0, OverlayScreen.ButtonHeight));
        ViewSelector view = button.AddButton<ViewSelector>();
        button.Object.Add<ZVLongPressHandler>();
        (view.Preset, view.Fixed) = (preset, preset == 0);
        view.text = Look.Label(button.Object, "Text", new(0.5f), Vector2.Zero, Vector2.Zero, OverlayScreen.TextSize, Look.Dim);
        view.text.Ellipsis = true;
        view.text.Object.FillParent().SizeDelta = new(-2 * Margin, 0);
        return view;
    }

    static BTrainSelector TrainList(SceneObject views)
    {
        Templates.Register("Vehicle", LayRow, transform: UiRect.New);
        Image glass = Look.Panel(views, "Vehicles", upperLeft, new(0, -OverlayScreen.ButtonHeight - Look.Gap), new(ListWidth, ListHeight), Look.DeepGlass.WithAlpha(1));
        BTrainSelector list = glass.Object.Add<BTrainSelector>();
        SceneObject view = new("View", glass.Object);
        view.FillParent(4);
        view.Add<Mask>();
        ScrollView scroll = view.Add<ScrollView>();
        list.content = new("Content", view);
        scroll.Content = list.content.Place(new(0.5f, 1), Vector2.Zero, new(ListWidth - 8, 0));
        list.content.Add<VerticalLayout>();
        scroll.AddScrollBar();
        list.nodePrefab = Templates.Find("Vehicle")!.Get<ZVScrollNode>()!;
        return list;
    }

    static void LayRow(SceneObject row)
    {
        row.Rect.SizeDelta = new(ListWidth - 8, RowHeight);
        row.Add<Image>().Color = Color.Clear;
        row.AddPointerFeedback();
        ZVScrollNode node = row.Add<ZVScrollNode>();
        node.button = row.Add<Button>();
        node.text = CabParts.WriteName(row, "Text", 8, 12, ListWidth - 32, OverlayScreen.TextSize, Look.Bright);
    }
}
