import type { AccessibilityState } from 'react-native';

type Props = Record<string, unknown>;

/** What a selected control is called, by its role; elsewhere "selected". */
const selectedNames: Record<string, string | undefined> = { button: 'aria-pressed', radio: 'aria-checked' };

const hasRole = (role: unknown) => role !== undefined && role !== 'text' && role !== 'none';

/** Says in ARIA what the phone's props say: react-native-web passes over them. */
export function accessibilityProps<P extends Props>(props: P): P {
  const { accessibilityState, importantForAccessibility, accessibilityLabel, accessibilityRole } = props;
  const isHeading = accessibilityRole === 'header';
  if (!accessibilityState && !importantForAccessibility && !accessibilityLabel && !isHeading) return props;

  const aria: Props = { ...props };
  const state = (accessibilityState ?? {}) as AccessibilityState;
  if (state.selected !== undefined) {
    aria[selectedNames[String(accessibilityRole)] ?? 'aria-selected'] ??= state.selected;
  }
  for (const name of ['disabled', 'checked', 'busy', 'expanded'] as const) {
    if (state[name] !== undefined) aria[`aria-${name}`] ??= state[name];
  }
  if (importantForAccessibility === 'no-hide-descendants') aria['aria-hidden'] = true;
  // A screen's main heading says that it is one; whatever else heads something lies below it.
  if (isHeading) aria['aria-level'] ??= 2;
  // A name needs a role to be read.
  if (accessibilityLabel && !hasRole(accessibilityRole) && !props['role']) aria['role'] = 'group';
  return aria as P;
}
