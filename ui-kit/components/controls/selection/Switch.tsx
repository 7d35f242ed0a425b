import { CircledTickIcon } from '../../../icons';
import { TouchableOpacity } from '../../foundation';
import { TouchArea } from '../TouchArea';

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
    <TouchArea size={SIZE} />
    <CircledTickIcon width={SIZE} height={SIZE} enabled={value} />
  </TouchableOpacity>
);
