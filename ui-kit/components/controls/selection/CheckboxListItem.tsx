/*
 * Draws a checkbox with its title and, when there is a description, a part below it that folds
 * open and shut. The item keeps no state: `checked` comes from the owner, and a press goes back
 * through `onCheck` together with the item's `data`, so one handler can serve many items.
 */
import { Column, Typography } from '../../foundation';
import { Expandable } from '../content/Expandable';
import { CheckBox } from './CheckBox';

export interface CheckboxListItemProps<Data> {
  title: string;
  /**
   * Undefined or an empty string leaves out the folding part altogether.
   */
  description?: string;
  checked?: boolean;
  required?: boolean;
  /** Handed back to `onCheck`. */
  data?: Data;
  onCheck?: (checked: boolean, data: Data) => void;
  error?: boolean;
  errorMessage?: string;
  toggleExpandTitle?: string;
  toggleCollapseTitle?: string;
}

/**
 * `Data` is inferred from `data`. Without it the type is undefined, and undefined is what the cast
 * hands to `onCheck`.
 */
export function CheckboxListItem<Data = undefined>({
  title,
  description,
  checked,
  data,
  onCheck,
  error,
  errorMessage,
  toggleExpandTitle,
  toggleCollapseTitle,
}: CheckboxListItemProps<Data>) {
  return (
    <Column marginBottom={16}>
      <CheckBox
        checked={checked}
        accessibilityLabel={title}
        error={error}
        errorMessage={errorMessage}
        onPress={(isChecked) => onCheck?.(isChecked, data as Data)}
      >
        <Typography variant="bodyMedium1">{title}</Typography>
      </CheckBox>
      {description ? (
        <Expandable
          marginLeft={36}
          marginTop={11}
          expandText={toggleExpandTitle}
          collapsedText={toggleCollapseTitle}
          accessibilityLabel={description}
        >
          <Typography variant="bodyMedium1" marginLeft={2}>
            {description}
          </Typography>
        </Expandable>
      ) : null}
    </Column>
  );
}
