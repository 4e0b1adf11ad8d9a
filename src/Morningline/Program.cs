Console.WriteLine("Morningline");
