namespace Morningline.Trains;

/// <summary>The cab screen as a train knows it: the levers in the driver's hands, and whoever shows what the train does.</summary>
public interface ICockpit
{
    MasconTBStandard mascon { get; }

    Reverser reverser { get; }

    HornPedal hornPedal { get; }

    bool Shown { set; }

    /// <summary>Shows a train that has taken the focus.</summary>
    void SetPremire(Train train);

    /// <summary>Shows its state, once a frame.</summary>
    void Run(Train train);

    /// <summary>The player has taken the handle from automatic operation.</summary>
    void CancelAuto();
}
