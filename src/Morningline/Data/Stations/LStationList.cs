using Morningline.Railway;

namespace Morningline.Data;

/// <summary>The stations. Their order gives the numbers by which other tables name them, so a new one comes last.</summary>
static class LStationList
{
    public static LStation[] list(LLStation l) =>
    [
        Station00HanshinLine.Row(l), // HANSHIN-LINE
        Station01HanshinLine.Row(l), // HANSHIN-LINE
        Station02HanshinLine.Row(l), // HANSHIN-LINE解放
        Station03HanshinLine.Row(l), // HANSHIN-LINE
        Station04HanshinLine.Row(l), // HANSHIN-LINE
        Station05Namba.Row(l), // Namba
        Station06Namba.Row(l), // Namba
        Station07Nippombashi.Row(l), // Nippombashi
        Station08Uehommachi.Row(l), // Uehommachi
        Station09Uehommachi1.Row(l), // Uehommachi_1
        Station10UehommachiUnderground.Row(l), // Uehommachi-Underground
        Station11Uehommachi3.Row(l), // Uehommachi3
        Station12Tsuruhashi.Row(l), // Tsuruhashi
        Station13Tsuruhashi.Row(l), // TSURUHASHI
        Station14Imazato.Row(l), // Imazato
        Station15Fuse.Row(l), // Fuse
        Station16Fuse.Row(l), // Fuse
        Station17KawachiEiwa.Row(l), // Kawachi-Eiwa
        Station18KawachiKosaka.Row(l), // Kawachi-Kosaka
        Station19Eiwa.Row(l), // EIWA
        Station20Yaenosato.Row(l), // Yaenosato
        Station21WakaeIwata.Row(l), // Wakae-Iwata
        Station22KawachiHanazono.Row(l), // Kawachi-Hanazono
        Station23HigashiHanazono.Row(l), // Higashi-Hanazono
        Station24HigashiHanazono.Row(l), // Higashi-Hanazono
        Station25HigashiHanazono.Row(l), // Higashi-Hanazono
        Station26HyotanYama.Row(l), // Hyotan-yama
        Station27HyotanYama.Row(l), // Hyotan-yama
        Station28Hiraoka.Row(l), // Hiraoka
        Station29Nukata.Row(l), // Nukata
        Station30Ishikiri.Row(l), // Ishikiri
        Station31HigashiHanazonoDepot.Row(l), // Higashi-Hanazono_Depot
        Station32HigashiHanazonoDepot.Row(l), // Higashi-Hanazono_Depot
        Station33HigashiHanazonoDepot.Row(l), // Higashi-Hanazono_Depot
        Station34HigashiHanazonoDepot.Row(l), // Higashi-Hanazono_Depot
        Station35OsakaLine.Row(l), // OSAKA-LINE
        Station36Ikoma.Row(l), // Ikoma
        Station37Ikoma.Row(l), // Ikoma
        Station38Ikoma.Row(l), // Ikoma
        Station39IkomaLine.Row(l), // IKOMA-LINE
        Station40HigashiIkoma.Row(l), // Higashi-Ikoma
        Station41HigashiIkoma.Row(l), // Higashi-Ikoma
        Station42Tomio.Row(l), // Tomio
        Station43Gakuemmae.Row(l), // Gakuemmae
        Station44Ayameike.Row(l), // Ayameike
        Station45DepotStart.Row(l), // DEPOT-START
        Station46Tomigaoka.Row(l), // TOMIGAOKA
        Station47YamatoSaidaiji.Row(l), // Yamato-Saidaiji
        Station48YamatoSaidaiji.Row(l), // Yamato-Saidaiji
        Station49ShinOmiya.Row(l), // Shin-Omiya
        Station50KintetsuNara.Row(l), // Kintetsu-Nara
        Station51KyotoLine.Row(l), // KYOTO-LINE
        Station52KyotoLine.Row(l), // KYOTO-LINE
        Station53KyotoLine.Row(l), // KYOTO-LINE
        Station54KashiharaLine.Row(l), // KASHIHARA-LINE
        Station55KashiharaLine.Row(l), // KASHIHARA-LINE
        Station56SaidaijiDepot.Row(l), // Saidaiji_Depot
        Station57SaidaijiDepot.Row(l), // Saidaiji_Depot
        Station58SaidaijiDepot.Row(l), // Saidaiji_Depot
        Station59SaidaijiDepot.Row(l), // Saidaiji_Depot
    ];
}
