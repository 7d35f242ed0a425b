import type { CheckedKey, GroupKey, Namespace } from './keys';
import { defaultNamespace, translate, type LookupOptions, type Values } from './translate';

export interface TextFunction<N extends Namespace> {
  <K extends string, M extends Namespace = N>(
    key: CheckedKey<M, K>,
    options?: Values & { ns?: M; count?: number; returnObjects?: never },
  ): string;
  /** With a text for a key that the namespace may lack. */
  (key: string, otherwise: string, options?: Values & { ns?: Namespace; count?: number }): string;
  /** All texts of a group, by what follows the point in their keys. */
  (key: GroupKey<N>, options: { returnObjects: true }): Record<string, string>;
}

const bind = <N extends Namespace>(namespace: N) =>
  ((key: string, second?: string | LookupOptions, third?: LookupOptions) =>
    typeof second === 'string'
      ? translate(namespace, key, third, second)
      : translate(namespace, key, second)) as TextFunction<N>;

/** For use outside components, with keys such as "ViewTitles:Security". */
export const t = bind(defaultNamespace);

const bound: { [N in Namespace]?: TextFunction<N> } = {};

/** The texts of one namespace. The function stays the same from drawing to drawing. */
export function useTranslation<N extends Namespace = typeof defaultNamespace>(namespace?: N) {
  const name = namespace ?? (defaultNamespace as N);
  const known = (bound[name] ??= bind(name)) as TextFunction<N>;
  return { t: known };
}
