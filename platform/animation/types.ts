/** What this needs of a screen's navigation. */
export interface ScreenEvents {
  isFocused: () => boolean;
  addListener: (event: 'focus' | 'transitionEnd', listener: () => void) => () => void;
}
