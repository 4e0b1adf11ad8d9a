namespace Stage.Ui;

// An event goes to the nearest object, from the graphic under the pointer upwards, with a component that handles it:
// to all such components of that object, disabled ones too. What a disabled control does with a press is its own affair.

/// <summary>Marks what makes an object a control: it handles a press or a click.</summary>
public interface IControl;

/// <summary>Told that a pointer came down on the object or on one below it.</summary>
public interface IPointerDown : IControl
{
    void PointerDown(Pointer pointer);
}

/// <summary>Told that the pointer that came down here was lifted, wherever it is by now, or that a list has begun to scroll with it.</summary>
public interface IPointerUp
{
    void PointerUp(Pointer pointer);
}

/// <summary>Told that a pointer that came down here has left.</summary>
public interface IPointerExit
{
    void PointerExit(Pointer pointer);
}

/// <summary>Told that a pointer came down and was lifted on the object.</summary>
public interface IPointerClick : IControl
{
    void PointerClick(Pointer pointer);
}

/// <summary>Told of each move of a pointer that came down here.</summary>
public interface IPointerDrag
{
    void PointerDrag(Pointer pointer);
}

/// <summary>Told that the wheel was turned above the object, by so many notches away from the player.</summary>
public interface IPointerWheel
{
    void PointerWheel(float notches);
}
