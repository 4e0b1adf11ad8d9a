using Stage.Scene;

namespace Stage.Ui;

/// <summary>Cuts off whatever lies below its object and outside its rectangle.</summary>
public sealed class Mask : Component;
