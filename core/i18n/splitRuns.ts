interface Run {
  text: string;
  tag?: number;
}

/** Cuts "Cześć, <1>Anno</1>!" into what stands outside its numbered tags and what stands inside. */
export function splitRuns(text: string): Run[] {
  const runs: Run[] = [];
  const parts = text.split(/<(\d+)>(.*?)<\/\1>/s);
  for (let i = 0; i < parts.length; i += 3) {
    runs.push({ text: parts[i] ?? '' });
    if (i + 2 < parts.length) runs.push({ tag: Number(parts[i + 1]), text: parts[i + 2] ?? '' });
  }
  return runs.filter((run) => run.text !== '');
}
