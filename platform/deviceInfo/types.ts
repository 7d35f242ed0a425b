/**
 * A closed set of words, so a misspelt kind does not compile.
 */
export type DeviceKind = 'phone' | 'tablet' | 'desktop';
