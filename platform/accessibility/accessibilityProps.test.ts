import { accessibilityProps } from './accessibilityProps.web';

test.each([
  [{ accessibilityState: { checked: 'mixed', busy: true } }, { 'aria-checked': 'mixed', 'aria-busy': true }],
  [{ accessibilityRole: 'tab', accessibilityState: { selected: false } }, { 'aria-selected': false }],
  [{ accessibilityRole: 'button', accessibilityState: { selected: true } }, { 'aria-pressed': true }],
  [{ importantForAccessibility: 'no-hide-descendants' }, { 'aria-hidden': true }],
  [{ accessibilityRole: 'header' }, { 'aria-level': 2 }],
  [{ accessibilityRole: 'header', 'aria-level': 1 }, {}],
  [{ accessibilityLabel: 'Kwota' }, { role: 'group' }],
  [{ accessibilityLabel: 'Kwota', accessibilityRole: 'image' }, {}],
])('the browser reads %j as %j', (props, aria) =>
  expect(accessibilityProps(props)).toEqual({ ...props, ...aria }),
);
