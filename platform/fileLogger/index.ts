import { File, Paths } from 'expo-file-system';

import { logLine } from './logLine';

const LIMIT = 512 * 1024;
const DELAY = 1000;

const names = ['tarvik.log', 'tarvik.1.log'] as const;
const file = (name: string) => new File(Paths.document, name);

let waiting = '';

function flush() {
  const lines = waiting;
  waiting = '';
  try {
    const log = file(names[0]);
    if (log.size > LIMIT) file(names[0]).moveSync(file(names[1]), { overwrite: true });
    if (!log.exists) log.create();
    log.write(lines, { append: true });
  } catch {
    // A full disk must not stop the app, and a line about it would end up here again.
  }
}

/** Copies every console line to a file in the app's documents, and gives the files' addresses. */
export function startFileLogger(): Promise<string[]> {
  for (const level of ['log', 'info', 'warn', 'error'] as const) {
    const print = console[level].bind(console);
    console[level] = (...parts: unknown[]) => {
      print(...parts);
      if (!waiting) setTimeout(flush, DELAY);
      waiting += logLine(level, parts);
    };
  }
  return Promise.resolve(names.map((name) => file(name).uri));
}
