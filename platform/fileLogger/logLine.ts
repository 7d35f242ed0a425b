const asText = (part: unknown) => {
  if (typeof part === 'string') return part;
  if (part instanceof Error) return `${part.name}: ${part.message}`;
  try {
    return JSON.stringify(part) ?? String(part);
  } catch {
    return String(part);
  }
};

/** One line of the log, as the console has it: callers leave secrets out, and the API client masks what it logs. */
export const logLine = (level: string, parts: unknown[], time = new Date()) =>
  `${time.toISOString()} ${level} ${parts.map(asText).join(' ')}\n`;
