import type { ReactNode } from 'react';

import { BasketIcon, LeftChevronIcon, Pressable, Row, Separator, TextWithAmount } from '@/ui-kit';

interface ServiceTileRowProps {
  amount: string;
  accessibilityHint?: string;
  onPress: () => void;
  children: ReactNode;
}

/** A line at the end of a tile that asks for money and leads to where it is paid. */
export const ServiceTileRow = ({ amount, children, ...pressable }: ServiceTileRowProps) => (
  <>
    <Separator />
    <Pressable {...pressable}>
      <Row alignItems="center" gap={16} minHeight={60} paddingHorizontal={16} paddingVertical={12}>
        <BasketIcon width={36} height={36} />
        <TextWithAmount amount={amount}>{children}</TextWithAmount>
        <LeftChevronIcon width={8} height={13} />
      </Row>
    </Pressable>
  </>
);
