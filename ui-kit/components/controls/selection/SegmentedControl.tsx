/*
 * Lays out one segment for each item and marks the one whose `index` equals `activeIndex`. The
 * owner keeps the choice: a press only reports the key through `onSetIndex`.
 */
import { memo } from 'react';

import { useReTheme } from '../../../theme';
import { Row, type BoxProps } from '../../foundation';
import { SegmentedControlItem } from './SegmentedControlItem';

export interface SegmentedControlProps<Key extends string | number> extends Omit<BoxProps, 'children'> {
  /**
   * `index` is also the React key, so it must be unique among the items.
   */
  items: readonly { index: Key; translation: string }[];
  /**
   * Compared with `===`; undefined marks no segment.
   */
  activeIndex?: Key;
  onSetIndex: (index: Key) => void;
}

function Segments<Key extends string | number>({
  items,
  activeIndex,
  onSetIndex,
  ...box
}: SegmentedControlProps<Key>) {
  const { border } = useReTheme().components.SegmentedControl;
  return (
    <Row flexWrap="wrap" borderStyle="solid" borderWidth={2} borderColor={border} borderRadius={18} {...box}>
      {items.map(({ index, translation }) => (
        <SegmentedControlItem
          key={index}
          index={index}
          translation={translation}
          active={index === activeIndex}
          onPress={onSetIndex}
        />
      ))}
    </Row>
  );
}

/**
 * `memo` loses the type parameter, and the cast gives it back to callers.
 */
export const SegmentedControl = memo(Segments) as typeof Segments;
