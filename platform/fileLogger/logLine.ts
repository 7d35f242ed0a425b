const secrets = [
  /\b(Bearer|Basic)\s+[\w.~+/=-]+/gi,
  /("?\b(?:[\w-]*(?:password|token|secret)|pin|puk|pesel|code)"?\s*[:=]\s*)("[^"]*"|[^\s,;&"{}]+)/gi,
];

const asText = (part: unknown) => {
  if (typeof part === 'string') return part;
  if (part instanceof Error) return `${part.name}: ${part.message}`;
  try {
    return JSON.stringify(part) ?? String(part);
  } catch {
    return String(part);
  }
};

/** One line of the log. Callers leave secrets out; what slips through is masked here, before it reaches the disk. */
export function logLine(level: string, parts: unknown[], time = new Date()) {
  const text = secrets.reduce((line, secret) => line.replace(secret, '$1***'), parts.map(asText).join(' '));
  return `${time.toISOString()} ${level} ${text}\n`;
}
