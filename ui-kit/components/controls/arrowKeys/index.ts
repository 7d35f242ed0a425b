import type { OptionRole } from './types';

/** A phone's own keyboard control reaches each option by itself. */
export const arrowKeys = (_role: OptionRole): object => ({});
