import { memo, useState } from 'react';

import type { ContextChoice } from '@/core/accounts';
import { formatMsisdn } from '@/core/format';
import { Box, Typography } from '@/ui-kit';
import { LongList } from '@/ui-kit/longList';

import { AccessibilityTitle } from '../accessibility/AccessibilityTitle';
import { useContacts } from '../contacts/useContacts';
import { ContextOption } from './ContextOption';
import { useAgreementName } from './useAgreementName';

export interface ContextOptionItem extends ContextChoice {
  /** Stands above the first option of its kind. */
  heading?: string;
}

export const keyOfOption = ({ type, value }: ContextChoice) => `${type}-${value}`;

interface ContextOptionsProps {
  title: string;
  options: ContextOptionItem[];
}

/** Draws the options that are in sight, and a few around them. A tap changes two of them and leaves the list alone. */
export const ContextOptions = memo(function ContextOptions({ title, options }: ContextOptionsProps) {
  const { getContactName } = useContacts();
  const { getAgreementName } = useAgreementName();
  const [rowHeight, setRowHeight] = useState(0);

  const drawOption = ({ item, index }: { item: ContextOptionItem; index: number }) => {
    const { type, value, heading } = item;
    return (
      <>
        {heading ? (
          <Typography variant="bodyMedium1" marginTop={30}>
            {heading}
          </Typography>
        ) : null}
        <Box
          onLayout={index === 0 ? ({ nativeEvent }) => setRowHeight(nativeEvent.layout.height) : undefined}
        >
          <ContextOption
            value={keyOfOption(item)}
            label={type === 'msisdn' ? formatMsisdn(value) : value}
            name={type === 'msisdn' ? getContactName(value) : getAgreementName(value)}
          />
        </Box>
      </>
    );
  };

  return (
    <LongList
      data={options}
      keyExtractor={keyOfOption}
      renderItem={drawOption}
      // With a height for what is not drawn yet, one swipe or a drag of the scroll bar reaches the end.
      getItemLayout={
        rowHeight > 0
          ? (_data, index) => ({ index, length: rowHeight, offset: rowHeight * index })
          : undefined
      }
      style={{ flexGrow: 0 }}
      contentContainerStyle={{ paddingBottom: 34 }}
      ListHeaderComponent={<AccessibilityTitle>{title}</AccessibilityTitle>}
    />
  );
});
