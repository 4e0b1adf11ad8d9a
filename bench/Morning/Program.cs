using Morning;

Dictionary<string, Action<string[]>> benchmarks = new()
{
    ["stage"] = _ => StageFigures.Print(),
    ["railway"] = _ => RailwayFigures.Print(),
    ["drive"] = DriveFigures.Print,
};

if (args is not [string name, .. string[] options] || !benchmarks.TryGetValue(name, out Action<string[]>? print))
{
    Console.Error.WriteLine($"Usage: bench/run {string.Join(" | ", benchmarks.Keys)}");
    return 1;
}
print(options);
return 0;
