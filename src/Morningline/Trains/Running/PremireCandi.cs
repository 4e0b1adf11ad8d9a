using Stage.Scene;

namespace Morningline.Trains;

/// <summary>A vehicle that the player can look out of: a train, or the flying craft.</summary>
public interface PremireCandi
{
    /// <summary>What the player reads on the view buttons.</summary>
    string description { get; }

    /// <summary>The number under which a view button remembers the vehicle.</summary>
    int pcID { get; }

    /// <summary>Whether the vehicle answers to such a number.</summary>
    bool ContailsPCID(int id);

    /// <summary>Whether the player sees it best from outside.</summary>
    bool reqOuter { get; }

    /// <summary>What an outside camera follows, and its place as seen from there.</summary>
    (Transform Target, Vector3 Offset) GetData4Premire();

    /// <summary>Takes the focus, or gives it up.</summary>
    void SetPremire(bool value);

    /// <summary>Shows or hides its screen, which the menu and the result take the place of.</summary>
    void ShowScreen(bool value);

    /// <summary>Shows its state, once a frame while it is in focus.</summary>
    void UpdateUI();
}
