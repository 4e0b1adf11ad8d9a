namespace Stage.Ui;

/// <summary>Sets sizes and places on a canvas by what an object holds, once a frame before it is drawn.</summary>
interface ILayout
{
    bool Running { get; }

    void Arrange();
}
