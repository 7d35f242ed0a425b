import { readdirSync, readFileSync, statSync } from 'node:fs';
import { join } from 'node:path';

import { stop } from './stop.mjs';

/** What only a developer's machine may have: the device that journeys steer, demo customers, the demo operator's secret. */
const forDevelopment = ['simulatedDevice', '@example.com', 'haslo-', 'local-development'];

/** Ends a build that would hand customers something meant for developers. */
export function checkRelease(folder) {
  const files = readdirSync(folder, { recursive: true }).map((name) => join(folder, name));
  for (const file of files.filter((name) => statSync(name).isFile())) {
    const content = readFileSync(file);
    const found = forDevelopment.find((text) => content.includes(text));
    if (found) stop(`${file} is not fit for customers: it holds "${found}".`);
  }
}
