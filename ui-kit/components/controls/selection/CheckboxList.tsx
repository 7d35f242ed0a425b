/*
 * Shows a list of consents, plain or folded away below one box that stands for them all. Pressing
 * that box calls `onSelectAll` or, without it, the `onCheck` of each item. The ticks live with the
 * owner, which must pass them back through `allSelected` and the items.
 */
import { Children, isValidElement } from 'react';

import { Column, Typography, type BoxProps } from '../../foundation';
import { Expandable } from '../content/Expandable';
import { CheckBox } from './CheckBox';
import { CheckboxListItem, type CheckboxListItemProps } from './CheckboxListItem';

export interface CheckboxListProps extends BoxProps {
  /** Puts a box for all consents above the list and folds the list away. */
  allowSelectAll?: boolean;
  /**
   * Not worked out from the items; the owner must keep it in step with them.
   */
  allSelected?: boolean;
  /** Without it, selecting all checks each item by itself. */
  onSelectAll?: (checked: boolean) => void;
  selectAllTitle?: string;
  selectAllDescription?: string;
  error?: boolean;
  errorMessage?: string;
}

export function CheckboxList({
  allowSelectAll,
  allSelected,
  onSelectAll,
  selectAllTitle = '',
  selectAllDescription = '',
  error,
  errorMessage,
  children,
  ...box
}: CheckboxListProps) {
  if (!allowSelectAll) return <Column>{children}</Column>;

  const checkEach = (checked: boolean) =>
    Children.forEach(children, (child) => {
      // Only direct children of this very type count; an item inside a fragment or a wrapper is
      // passed over.
      if (!isValidElement<CheckboxListItemProps<unknown>>(child) || child.type !== CheckboxListItem) return;
      // Three items mean three calls within one press, so an owner that keeps them in one state
      // should build each update on the one before.
      child.props.onCheck?.(checked, child.props.data);
    });

  return (
    <Column {...box}>
      <Column>
        <CheckBox
          checked={allSelected}
          accessibilityLabel={`${selectAllTitle} ${selectAllDescription}`.trim()}
          error={error}
          errorMessage={errorMessage}
          onPress={onSelectAll ?? checkEach}
        >
          <Typography variant="bodyMedium1" importantForAccessibility="no">
            {selectAllTitle}
          </Typography>
        </CheckBox>
        {selectAllDescription ? (
          <Typography variant="bodySmall1" marginTop={4} marginLeft={40} importantForAccessibility="no">
            {selectAllDescription}
          </Typography>
        ) : null}
      </Column>
      <Expandable marginLeft={40}>
        <Column>{children}</Column>
      </Expandable>
    </Column>
  );
}

// Must remain the same component that `checkEach` compares with, or selecting all would reach no
// item.
CheckboxList.Item = CheckboxListItem;
