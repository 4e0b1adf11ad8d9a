using System.Text.Json;
using System.Text.Json.Serialization;
using Morningline.Railway;
using Morningline.Zorvel;
using Stage.Device;
using Stage.Scene;

namespace Morningline.Trains;

/// <summary>Where each train of the timetable stands when the railway's day begins. The names are those of the file.</summary>
public sealed record TrainSaveData(TrainItemData[] items);

/// <summary>One train.</summary>
/// <param name="staffIdx">The number of its run.</param>
/// <param name="staffDir">The direction that its front faces: 1 towards higher positions, -1 towards lower ones.</param>
/// <param name="trackPos">Where its front is on the track, in metres.</param>
/// <param name="formIDs">The rolling ids of its sets, with commas between them. The first one leads a train with the direction -1.</param>
public sealed record TrainItemData(int staffIdx, int staffDir, int trackIdx, double trackPos, string formIDs)
{
    [JsonIgnore]
    public int[] FormIDs => Array.ConvertAll(formIDs.Split(','), int.Parse);
}

/// <summary>Reads the positions: those that a player has saved, or else the ones that come with the game.</summary>
public static partial class TrainSaveDataManager
{
    public const string KEY_SAVEDATA = "TamiruTrains";

    const string Shipped = "TrainInit";

    public static TrainItemData[] Load(LTrainManager loaded)
    {
        string saved = Preferences.Get(KEY_SAVEDATA, "");
        if (saved.Length == 0 || !DebugOptions.Current.UseContinue)
            return Read(Templates.Text(Shipped)!, loaded);
        try
        {
            return Read(saved, loaded);
        }
        catch (Exception fault) when (fault is JsonException or FormatException or OverflowException or RowException)
        {
            Log.Error($"The saved trains can't be placed, so those of {Shipped} are used. {fault.Message}");
            return Read(Templates.Text(Shipped)!, loaded);
        }
    }

    static TrainItemData[] Read(string text, LTrainManager loaded)
    {
        TrainItemData[] items = JsonSerializer.Deserialize(text, Json.Default.TrainSaveData)?.items ?? throw new FormatException("There are no trains.");
        Dictionary<int, int> free = loaded.formList.CountBy(set => set.rid).ToDictionary();
        foreach (TrainItemData item in items)
        {
            Rows.Pick(loaded.staffList, item.staffIdx, item, nameof(item.staffIdx));
            Track track = Rows.Pick(loaded.rl.trackList, item.trackIdx, item, nameof(item.trackIdx));
            if (item.trackPos < 0 || item.trackPos > track.length)
                throw new RowException(item, nameof(item.trackPos), $"{track} is {track.length} m long");
            if (item.staffDir is not (1 or -1))
                throw new RowException(item, nameof(item.staffDir), "only 1 and -1 are directions");
            foreach (int id in item.FormIDs)
                if (!free.TryGetValue(id, out int sets) || (free[id] = sets - 1) < 0)
                    throw new RowException(item, nameof(item.formIDs), $"no train set with the rolling id {id} is left");
        }
        return items;
    }

    [JsonSourceGenerationOptions(RespectNullableAnnotations = true, RespectRequiredConstructorParameters = true)]
    [JsonSerializable(typeof(TrainSaveData))]
    sealed partial class Json : JsonSerializerContext;
}
