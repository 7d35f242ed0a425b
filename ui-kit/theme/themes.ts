/*
 * Assembles the theme objects: spacing, palette and text styles are shared, and only the component
 * tokens differ. The two kit themes start from the same tokens and replace a few leaves.
 */
import { colorValues } from './colorValues';
import { darkTokens, lightTokens, type ComponentTokens } from './componentTokens';
import { textVariants } from './textVariants';

export interface ReTheme {
  /** Every number means as many points; the record names the steps that the design uses. */
  spacing: Readonly<Record<number, number>>;
  colors: typeof colorValues;
  components: ComponentTokens;
  textVariants: typeof textVariants;
}

/**
 * Maps steps to themselves, so 16 gives 16; a step outside the list is undefined although the type
 * says number.
 */
const spacing = Object.fromEntries([0, 2, 4, 8, 9, 12, 16, 18, 24, 32, 48].map((step) => [step, step]));
const theme = (components: ComponentTokens): ReTheme => ({
  spacing,
  colors: colorValues,
  components,
  textVariants,
});

export const reLightTheme = theme(lightTokens);
export const reDarkTheme = theme(darkTokens);

const { AppCheckbox, AppInput, BottomTabs } = lightTokens;

/**
 * Spreading is shallow, so each level down to the changed leaf is copied. Leaving out an inner
 * spread would drop its other roles, and assigning in place would alter `reLightTheme` too.
 */
export const kitLightTheme = theme({
  ...lightTokens,
  AppCheckbox: {
    ...AppCheckbox,
    disabled: { ...AppCheckbox.disabled, border: 'darkBlue20', icon: 'darkBlue20' },
  },
  AppInput: { ...AppInput, focus: { ...AppInput.focus, outline: 'white' } },
  BottomTabs: { ...BottomTabs, bar: { ...BottomTabs.bar, active: 'greenTwo' } },
});

/**
 * The tab bar needs no override here: its active colour stays `greenOne`.
 */
export const kitDarkTheme = theme({
  ...darkTokens,
  AppCheckbox: {
    ...darkTokens.AppCheckbox,
    disabled: { ...darkTokens.AppCheckbox.disabled, border: 'grey', icon: 'grey' },
  },
  AppInput: { ...darkTokens.AppInput, focus: { ...darkTokens.AppInput.focus, outline: 'darkBlue' } },
});
