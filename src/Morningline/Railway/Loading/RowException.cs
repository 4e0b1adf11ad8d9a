namespace Morningline.Railway;

/// <summary>A table row that breaks a rule; the message names the row, the field and what is wrong.</summary>
public sealed class RowException(object row, string field, string fault) : Exception($"{(row as LRecurred)?.Place ?? row}, {field}: {fault}.");
