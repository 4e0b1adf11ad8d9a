using Morning;

Dictionary<string, Action> benchmarks = new()
{
    ["stage"] = StageFigures.Print,
    ["railway"] = RailwayFigures.Print,
};

if (args is not [string name] || !benchmarks.TryGetValue(name, out Action? print))
{
    Console.Error.WriteLine($"Usage: bench/run {string.Join(" | ", benchmarks.Keys)}");
    return 1;
}
print();
return 0;
