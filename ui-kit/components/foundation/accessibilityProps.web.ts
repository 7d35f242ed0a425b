import type { AccessibilityState } from 'react-native';

type Props = Record<string, unknown>;

const hasRole = (role: unknown) => role !== undefined && role !== 'text' && role !== 'none';

/** Says in ARIA what the phone's props say: react-native-web passes over them. */
export function accessibilityProps<P extends Props>(props: P): P {
  const { accessibilityState, importantForAccessibility, accessibilityLabel, accessibilityRole, accessible } =
    props;
  if (!accessibilityState && !importantForAccessibility && !accessibilityLabel && accessible !== false)
    return props;

  const aria: Props = { ...props };
  const state = (accessibilityState ?? {}) as AccessibilityState;
  for (const name of ['disabled', 'selected', 'checked', 'busy', 'expanded'] as const) {
    if (state[name] !== undefined) aria[`aria-${name}`] ??= state[name];
  }
  if (importantForAccessibility === 'no-hide-descendants') aria['aria-hidden'] = true;
  // A name needs a role to be read.
  if (accessibilityLabel && !hasRole(accessibilityRole) && !props['role']) aria['role'] = 'group';
  return aria as P;
}
