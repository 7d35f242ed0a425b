/** The operator writes `null` for what it does not have. Here that is absent, as where it leaves the field out. */
export function withoutNulls(value: unknown): unknown {
  if (typeof value !== 'object' || value === null) return value;
  if (Array.isArray(value)) return value.filter((item) => item !== null).map(withoutNulls);
  const fields = value as Record<string, unknown>;
  for (const [name, field] of Object.entries(fields)) {
    if (field === null) delete fields[name];
    else fields[name] = withoutNulls(field);
  }
  return fields;
}
