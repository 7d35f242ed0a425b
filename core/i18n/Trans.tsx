import { cloneElement, type ReactElement } from 'react';

import { inGoodLines } from '../format';
import type { Namespace } from './keys';
import { splitRuns } from './splitRuns';
import { defaultNamespace, fill, lookUp, type Values } from './translate';

interface TransProps {
  i18nKey: string;
  ns?: Namespace;
  values?: Values;
  /** Text elements: the N-th shows what stands between <N> and </N>. */
  components: ReactElement[];
  /** The text to show when the namespace lacks the key. */
  children?: string;
}

/** A text with numbered tags, drawn in the styles that the caller hands in. */
export function Trans({ i18nKey, ns = defaultNamespace, values, components, children }: TransProps) {
  const text = lookUp(ns, i18nKey, {}, children) as string;
  return splitRuns(text).map((run, index) => {
    const content = inGoodLines(fill(run.text, values));
    const component = run.tag === undefined ? undefined : components[run.tag];
    return component ? cloneElement(component, { key: index }, content) : content;
  });
}
