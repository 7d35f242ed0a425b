import { getFontScale } from '@/platform/accessibility';

/** A length that grows as the texts beside it do: the app enlarges them, and the phone does so once more. */
export const withText = (length: number) => length * Math.min(getFontScale(), 1.5) ** 2;

/** Two columns of such letters would break their words: what else stands side by side goes one below the other. */
export const isTextLarge = () => withText(1) > 1.4;
