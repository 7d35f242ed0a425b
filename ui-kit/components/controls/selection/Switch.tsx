/*
 * Draws a tick as a checkbox and, when pressed, asks for the opposite of `value`: true reports
 * false, and the tick stays until the owner passes the new value.
 */
import { CircledTickIcon } from '../../../icons';
import { TouchableOpacity } from '../../foundation';

export interface SwitchProps {
  value: boolean;
  onSwitch: (value: boolean) => void;
  accessibilityLabel: string;
}

const SIZE = 36;

export const Switch = ({ value, onSwitch, accessibilityLabel }: SwitchProps) => (
  <TouchableOpacity
    onPress={() => onSwitch(!value)}
    accessibilityRole="checkbox"
    accessibilityState={{ checked: value }}
    accessibilityLabel={accessibilityLabel}
  >
    <CircledTickIcon width={SIZE} height={SIZE} enabled={value} />
  </TouchableOpacity>
);
