/*
 * Draws a framed table whose cells come from the caller's components. The title stands above the
 * frame; the header, one row per item and the footer stand inside it, with a line above each row
 * and above the footer. Without items nothing is drawn, not even the title.
 */
import type { ComponentType } from 'react';

import { useReTheme } from '../../../theme';
import { accessibleGroup } from '../accessibleGroup';
import { Box, Row, type BoxProps } from '../Box';
import { Separator } from '../tiles/Separator';
import { isTextLarge } from './textSize';

export interface TableProps<Item> {
  items?: readonly Item[];
  TitleComponent?: ComponentType<{ items: readonly Item[] }>;
  /**
   * Its row is marked as hidden from a screen reader, so each item's row has to make sense without
   * the headings.
   */
  HeaderComponent: ComponentType;
  RowComponent: ComponentType<{ item: Item }>;
  FooterComponent?: ComponentType<{ items: readonly Item[] }>;
  /**
   * Works along the direction of the row: sideways as a rule, but downwards once large text has
   * turned the row into a column.
   */
  footerPosition?: BoxProps['justifyContent'];
}

export function Table<Item>({
  items,
  TitleComponent,
  HeaderComponent,
  RowComponent,
  FooterComponent,
  footerPosition = 'flex-end',
}: TableProps<Item>) {
  // The hook stands before the early return because React needs the same hooks in every render.
  const { border } = useReTheme().components.Table;
  if (!items?.length) return null;

  // At a font scale of 1.1 the measure is 1.21 and cells stay side by side; at 1.2 it is 1.44,
  // above the limit of 1.4, and they stack.
  const flexDirection = isTextLarge() ? 'column' : 'row';
  const row: BoxProps = { flexDirection, marginVertical: 12, marginHorizontal: 16 };
  return (
    <Box marginBottom={32}>
      {TitleComponent && <TitleComponent items={items} />}
      <Box borderWidth={2} borderRadius={4} borderColor={border}>
        <Row {...row} flex={1} importantForAccessibility="no-hide-descendants">
          <HeaderComponent />
        </Row>
        {items.map((item, index) => (
          <Box key={index}>
            <Separator backgroundColor={border} />
            <Row {...row} {...accessibleGroup}>
              <RowComponent item={item} />
            </Row>
          </Box>
        ))}
        {FooterComponent && (
          <>
            <Separator backgroundColor={border} />
            <Row {...row} justifyContent={footerPosition}>
              <FooterComponent items={items} />
            </Row>
          </>
        )}
      </Box>
    </Box>
  );
}
