/** The translucent form of a three- or six-digit colour. */
export function hexToRgbA(hex: string, alpha: number): string {
  // Anchored at both ends, so four, five or eight digits, a missing `#` or a trailing line break
  // give no match, and `digits` is undefined.
  const digits = /^#([\da-f]{3}|[\da-f]{6})$/i.exec(hex)?.[1];
  if (!digits) throw new Error('Bad Hex');
  // Three digits are doubled one by one first: `#abc` becomes `aabbcc`, which the shifts below
  // split into 170, 187 and 204.
  const color = parseInt(digits.length === 3 ? digits.replace(/./g, '$&$&') : digits, 16);
  return `rgba(${color >> 16},${(color >> 8) & 255},${color & 255},${alpha})`;
}

/**
 * `transparent` and the eight-digit greys are fine as colours but cannot go through `hexToRgbA`,
 * which throws on them.
 */
const stored = {
  white: '#FFFFFF',
  darkBlue: '#00283D',
  darkBlueTwo: '#335364',
  darkBlueThree: '#5b7682',
  backgroundBlack: '#000000',
  greenOne: '#13FB76',
  greenTwo: '#00AB5D',
  greenThree: '#008549',
  greenFive: '#007144',
  transparent: 'transparent',
  grey: '#FFFFFF33',
  greyTwo: '#78788052',
  greyThree: '#B6B6B6',
  greyFour: '#7b919e',
  redOne: '#FE5449',
  redTwo: '#DE0303',
  dividerLight: '#E6E6E6',
  yellowOne: '#FFC700',
  yellowTwo: '#FBAD18',
  blueOne: '#559FF6',
  blueTwo: '#0067DF',
} as const;

/**
 * Computed once while the module loads, so a base colour that `hexToRgbA` refuses would break the
 * import itself.
 */
const derived = {
  darkBlue20: hexToRgbA(stored.darkBlue, 0.2),
  darkBlue30: hexToRgbA(stored.darkBlue, 0.3),
  darkBlue90: hexToRgbA(stored.darkBlue, 0.9),
  darkBlueThree30: hexToRgbA(stored.darkBlue, 0.8),
  white20: hexToRgbA(stored.white, 0.2),
  white50: hexToRgbA(stored.white, 0.5),
  greenOne80: hexToRgbA(stored.greenOne, 0.2),
  greenOne30: hexToRgbA(stored.greenOne, 0.2),
  black26: hexToRgbA(stored.backgroundBlack, 0.26),
  black50: hexToRgbA(stored.backgroundBlack, 0.5),
} as const;

export type ColorAlphaName = keyof typeof derived;
/**
 * Taken from the keys, so a new entry in either object is a valid name at once.
 */
export type ColorName = keyof typeof stored | ColorAlphaName;

/** The palette: every colour that the app draws. */
export const colorValues: Readonly<Record<ColorName, string>> = { ...stored, ...derived };
