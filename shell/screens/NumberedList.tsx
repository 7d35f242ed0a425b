/*
 * Lays out children as numbered rows, each with a circle on the left and the step on the right.
 * The line between circles is a stretching box under each circle but the last, so it grows with
 * the height of its step, including the 24 of padding that separates the rows.
 */
import { Children, type ReactNode } from 'react';

import { accessibleGroup, Box, Center, Column, Row, Typography, useReTheme, type BoxProps } from '@/ui-kit';

import { extractTextFromChildren } from '../accessibility/extractTextFromChildren';

/**
 * The circle has a fixed size of 28, so font scaling is off: an enlarged number would outgrow it.
 */
export function CircledNumber({ index }: { index: number }) {
  const { color } = useReTheme().components.Typography;
  return (
    <Center width={28} height={28} borderRadius={14} borderWidth={2} borderColor={color}>
      <Typography variant="bodyMedium1" allowFontScaling={false}>
        {index}
      </Typography>
    </Center>
  );
}

interface NumberedListProps extends BoxProps {
  children: ReactNode;
  disableLine?: boolean;
}

/** Steps with their numbers, joined by a line. */
export function NumberedList({ children, disableLine = false, ...props }: NumberedListProps) {
  const { color } = useReTheme().components.Typography;
  // `toArray` drops null, undefined and booleans, so a step left out by a condition takes no
  // number.
  const steps = Children.toArray(children);
  return (
    <Column {...props}>
      {steps.map((step, position) => {
        const isLast = position === steps.length - 1;
        return (
          <Row
            key={position}
            accessibilityLabel={`${position + 1}. ${extractTextFromChildren(step)}`}
            {...accessibleGroup}
          >
            <Column alignItems="center" marginRight={16}>
              <CircledNumber index={position + 1} />
              {!isLast && !disableLine && <Box flex={1} width={2} backgroundColor={color} />}
            </Column>
            <Column flex={1} paddingBottom={isLast ? 0 : 24}>
              {step}
            </Column>
          </Row>
        );
      })}
    </Column>
  );
}
