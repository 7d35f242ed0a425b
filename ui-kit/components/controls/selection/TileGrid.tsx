/*
 * Lays out values as radio tiles in rows of equal cells, with the look of each tile left to
 * `renderComponent`. The values are first cut into rows; each tile then reports its height, and
 * the tallest one sets the least height for its row. The choice stays with the owner, who gets the
 * pressed value and passes `active` back.
 */
import { useState, type ReactNode } from 'react';

import { useTranslation } from '@/core/i18n';
import { arrowKeys } from '@/platform/focus';

import { useReTheme } from '../../../theme';
import { Box, Column, isTextLarge, Pressable, Row, type BoxProps } from '../../foundation';

type TileValue = string | number;

export interface TileGridProps<Value extends TileValue> extends Omit<BoxProps, 'children'> {
  values: readonly Value[];
  /** Tiles in a row. Large letters have room in half as many. */
  columns: number;
  /**
   * Null, undefined and an empty string mark no tile. The empty string needs its own check in
   * `isSame`, because `Number('')` is 0 and would mark a tile of 0.
   */
  active?: TileValue | null;
  error?: boolean;
  onPress: (value: Value) => void;
  renderComponent: (value: Value) => ReactNode;
}

/** The text 50 and the number 50 are the same amount. */
const isSame = (value: TileValue, active?: TileValue | null) =>
  active !== undefined &&
  active !== null &&
  active !== '' &&
  (value === active || Number(value) === Number(active));

/**
 * Fills the last row up with undefined, which the grid draws as an empty box so that the last
 * tiles keep their width. Five values in two columns give three rows, the third with one value and
 * one gap.
 */
function toRows<Value>(values: readonly Value[], columns: number) {
  // At least one column, whatever comes in: 2.7 gives 2, while 0, NaN and negative numbers give 1.
  const perRow = Math.max(1, Math.floor(columns) || 1);
  return Array.from({ length: Math.ceil(values.length / perRow) }, (_, row) =>
    Array.from({ length: perRow }, (__, column) => values[row * perRow + column]),
  );
}

export function TileGrid<Value extends TileValue>({
  values,
  columns,
  active,
  error,
  onPress,
  renderComponent,
  ...box
}: TileGridProps<Value>) {
  const { t } = useTranslation('accessible');
  const { Tile, ExtendedSvgIcon } = useReTheme().components;
  // The greatest height measured so far in each row, by row number. It only grows while the grid
  // is mounted.
  const [heights, setHeights] = useState<Record<number, number>>({});
  // An error colours all tiles alike, the chosen one too.
  const borderOf = (isActive: boolean) => {
    if (error) return Tile.error;
    return isActive ? ExtendedSvgIcon.contrastGreen : Tile.border;
  };

  // With large text the columns are halved and rounded up: 3 become 2, and 2 become 1.
  return (
    <Column rowGap={16} accessibilityRole="radiogroup" {...arrowKeys} {...box}>
      {toRows(values, isTextLarge() ? Math.ceil(columns / 2) : columns).map((cells, row) => (
        <Row key={row} columnGap={16}>
          {cells.map((value, column) =>
            value === undefined ? (
              <Box key={column} flex={1} />
            ) : (
              <Pressable
                key={column}
                onPress={() => onPress(value)}
                accessibilityRole="radio"
                accessibilityState={{ checked: isSame(value, active) }}
                accessibilityLabel={t('PremiumRateUnselectedLimit', { newLimit: value })}
                style={{ flex: 1 }}
              >
                <Box
                  alignItems="center"
                  justifyContent="center"
                  paddingVertical={25}
                  paddingHorizontal={8}
                  borderWidth={2}
                  borderRadius={4}
                  borderColor={borderOf(isSame(value, active))}
                  minHeight={heights[row]}
                  onLayout={({ nativeEvent }) => {
                    const { height } = nativeEvent.layout;
                    // Returning `before` itself tells React that nothing changed, which ends the
                    // round of layout and state. Tiles of 80 and 96 settle at 96: the lower one is
                    // laid out again at 96, which is no longer greater.
                    setHeights((before) =>
                      height > (before[row] ?? 0) ? { ...before, [row]: height } : before,
                    );
                  }}
                >
                  {renderComponent(value)}
                </Box>
              </Pressable>
            ),
          )}
        </Row>
      ))}
    </Column>
  );
}
