/*
 * Draws a titled group of radio buttons for a choice whose value the parent keeps.
 */
import { Column, RadioButton, RadioGroup, Typography } from '@/ui-kit';

/**
 * Value is the union of possible values, such as 'read' and 'management'. The record then demands
 * a text for each of them, and its order is the order on the screen.
 */
interface SharingRadioProps<Value extends string> {
  title: string;
  /** Each value with its text. */
  options: Record<Value, string>;
  value: Value;
  onChoose: (value: Value) => void;
}

export const SharingRadio = <Value extends string>({
  title,
  options,
  value,
  onChoose,
}: SharingRadioProps<Value>) => (
  <Column marginTop={32}>
    <Typography variant="bodyMedium2" accessibilityRole="header">
      {title}
    </Typography>
    <RadioGroup framed accessibilityLabel={title} value={value} onPress={onChoose}>
      {Object.entries<string>(options).map(([option, text]) => (
        <RadioButton key={option} value={option}>
          <Typography variant="bodyMedium1">{text}</Typography>
        </RadioButton>
      ))}
    </RadioGroup>
  </Column>
);
