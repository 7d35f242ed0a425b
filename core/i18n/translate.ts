import { sharedTexts } from './texts/shared';

export const defaultNamespace = 'common';

/** The values of a text's placeholders. */
export type Values = Record<string, string | number | boolean | null | undefined>;

export interface LookupOptions extends Values {
  ns?: string;
  count?: number;
  returnObjects?: boolean;
}

export type Resources = Record<string, Record<string, string> | undefined>;
let resources: Resources = sharedTexts;

export const setResources = (next: Resources) => {
  resources = next;
};

/** The plural forms of Polish. The phone's engine knows none. */
function pluralSuffix(count: number) {
  if (count === 1) return '_0';
  const few = [2, 3, 4].includes(count % 10) && ![12, 13, 14].includes(count % 100);
  return few ? '_1' : '_2';
}

/** Fills in the placeholders; one without a value becomes empty. Phone numbers stay on one line. */
export const fill = (text: string, values: Values = {}) =>
  text
    .replace(/{{\s*(\w+)\s*}}/g, (_placeholder, name: string) => String(values[name] ?? ''))
    .replace(/\b(\d{3}) (\d{3}) (\d{3})\b/g, '$1\u00a0$2\u00a0$3');

const readGroup = (texts: Record<string, string>, group: string) =>
  Object.fromEntries(
    Object.entries(texts)
      .filter(([key]) => key.startsWith(`${group}.`))
      .map(([key, text]) => [key.slice(group.length + 1), text]),
  );

/**
 * A text as it is written, its placeholders open. One that the namespace lacks is looked for nowhere else: `otherwise`
 * stands for it, or else the key.
 */
export function lookUp(bound: string, lookup: string, options: LookupOptions = {}, otherwise?: string) {
  const [, prefix = '', rest = ''] = /^(\w+):(.*)$/s.exec(lookup) ?? [];
  const [namespace, key] = resources[prefix] ? [prefix, rest] : [options.ns ?? bound, lookup];

  const texts = resources[namespace] ?? {};
  if (options.returnObjects) return readGroup(texts, key);

  const plural = options.count === undefined ? undefined : texts[key + pluralSuffix(options.count)];
  return plural ?? texts[key] ?? otherwise ?? key;
}

export function translate(bound: string, lookup: string, options?: LookupOptions, otherwise?: string) {
  const found = lookUp(bound, lookup, options, otherwise);
  return typeof found === 'string' ? fill(found, options) : found;
}
