using System.Text.Json;
using System.Text.Json.Serialization;
using Morningline.Data;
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

    public override string ToString() => $"Starting position of run {staffIdx}";
}

/// <summary>Keeps the positions: those that have been saved on this device, or else the ones that come with the game.</summary>
public static partial class TrainSaveDataManager
{
    public const string KEY_SAVEDATA = "TamiruTrains";

    const string Resource = "TrainInit";

    /// <summary>The positions with which a scenario begins.</summary>
    public static TrainItemData[] Load(LTrainManager loaded)
    {
        string saved = Preferences.Get(KEY_SAVEDATA, "");
        if (saved.Length == 0 || !DebugOptions.Current.UseContinue)
            return loaded.starts;
        try
        {
            TrainItemData[] items = Parse(saved);
            Check(items, loaded.staffList, loaded.rl.trackList);
            return items;
        }
        catch (Exception fault) when (fault is JsonException or FormatException or RowException)
        {
            Log.Error($"The saved trains can't be placed, so those of {Resource} are used. {fault.Message}");
            return loaded.starts;
        }
    }

    /// <summary>The positions that come with the game.</summary>
    public static TrainItemData[] Shipped()
    {
        try
        {
            return Parse(Templates.Text(Resource));
        }
        catch (Exception fault) when (fault is JsonException or FormatException)
        {
            throw new FormatException($"{Resource}: {fault.Message}", fault);
        }
    }

    /// <summary>None from no text.</summary>
    public static TrainSaveData? LoadFromJSON(string? jsonStr) =>
        string.IsNullOrEmpty(jsonStr) ? null : JsonSerializer.Deserialize(jsonStr, Json.Default.TrainSaveData);

    public static bool HasData(string key) => Preferences.Has(key);

    /// <summary>Stores positions. Under <see cref="KEY_SAVEDATA"/> they are those with which the next scenario begins.</summary>
    public static bool Save(string key, TrainSaveData data)
    {
        Preferences.Set(key, JsonSerializer.Serialize(data, Json.Default.TrainSaveData));
        return true;
    }

    static TrainItemData[] Parse(string? text) => LoadFromJSON(text)?.items ?? throw new FormatException("There are no trains.");

    /// <summary>Tells whether the railway can serve the positions; a fault names the train.</summary>
    public static void Check(TrainItemData[] items, Staff[] runs, Track[] tracks)
    {
        Dictionary<int, int> free = LFormationList.list().CountBy(set => set.rollingID).ToDictionary();
        foreach (TrainItemData item in items)
        {
            Staff run = Rows.Pick(runs, item.staffIdx, item, nameof(item.staffIdx));
            Track track = Rows.Pick(tracks, item.trackIdx, item, nameof(item.trackIdx));
            if (item.trackPos < 0 || item.trackPos > track.length)
                throw new RowException(item, nameof(item.trackPos), $"{track.name} is {track.length} m long");
            Route? route = track.Route(item.trackPos);
            if (!run.routeList.Contains(route))
                throw new RowException(item, nameof(item.trackPos), $"{track.name} isn't on the run's way there");
            if (item.staffDir is not (1 or -1))
                throw new RowException(item, nameof(item.staffDir), "only 1 and -1 are directions");
            if (route == run.routeList[0] && item.staffDir != (int)run.dir)
                throw new RowException(item, nameof(item.staffDir), $"the run begins {run.dir}");
            if (!item.formIDs.Split(',').All(id => int.TryParse(id, out _)))
                throw new RowException(item, nameof(item.formIDs), "rolling ids are numbers with commas between them");
            foreach (int id in item.FormIDs)
                if (!free.TryGetValue(id, out int sets) || (free[id] = sets - 1) < 0)
                    throw new RowException(item, nameof(item.formIDs), $"the trains before it leave no set with the rolling id {id}");
        }
    }

    [JsonSourceGenerationOptions(RespectNullableAnnotations = true, RespectRequiredConstructorParameters = true)]
    [JsonSerializable(typeof(TrainSaveData))]
    sealed partial class Json : JsonSerializerContext;
}
