import type { TranslationResources } from './TranslationResources';

type Texts = typeof TranslationResources;
export type Namespace = keyof Texts;

type StoredKey<N extends Namespace> = N extends unknown ? keyof Texts[N] & string : never;

/** A plural is looked up without its suffix, a group by what stands before the point. */
type Key<N extends Namespace> = StoredKey<N> | PluralKey<StoredKey<N>>;
type PluralKey<K> = K extends `${infer Base}_0` ? Base : never;
/** The place of any text, such as "ViewTitles:SSOLoginView". */
export type TextAddress = { [N in Namespace]: `${N}:${StoredKey<N>}` }[Namespace];
export type GroupKey<N extends Namespace> = StoredKey<N> extends infer K ? Before<K> : never;
type Before<K> = K extends `${infer Group}.${string}` ? Group : never;

/**
 * What a namespace accepts as key: its own keys, "Namespace:Key", and patterns such as `Title.${status}`
 * that fit at least one key. A plain string passes unchecked.
 */
export type CheckedKey<
  N extends Namespace,
  K extends string,
> = K extends `${infer M extends Namespace}:${infer Rest}`
  ? [Extract<Key<M>, Rest>] extends [never]
    ? `${M}:${Key<M>}`
    : K
  : [Extract<Key<N>, K>] extends [never]
    ? Key<N>
    : K;
