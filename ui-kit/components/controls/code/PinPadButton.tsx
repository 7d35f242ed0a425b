/*
 * Draws one place of the PIN pad: a digit, the back key or a gap. A press hands over the item
 * itself, so the pad needs no function of its own for each key, and the memo can skip keys whose
 * props stay the same.
 */
import { memo } from 'react';

import { useTranslation } from '@/core/i18n';

import { KeyboardBackIcon } from '../../../icons';
import { Center, TouchableOpacity, Typography } from '../../foundation';
import { BACK } from './usePin';

/**
 * Shared by keys and gaps, which keeps the columns straight.
 */
const SIZE = 72;

interface PinPadButtonProps {
  /** A digit, "back", or null for an empty place. */
  item: string | null;
  onPress: (key: string) => void;
}

export const PinPadButton = memo(function PinPadButton({ item, onPress }: PinPadButtonProps) {
  const { t } = useTranslation('accessible');
  if (item === null) return <Center width={SIZE} height={SIZE} />;
  return (
    <TouchableOpacity
      onPress={() => onPress(item)}
      accessibilityLabel={item === BACK ? t('PinPad.Back') : `${t('PinPad.Digit')} ${item}`}
    >
      <Center width={SIZE} height={SIZE}>
        {item === BACK ? (
          <KeyboardBackIcon width={24} height={18} />
        ) : (
          <Typography variant="headline1">{item}</Typography>
        )}
      </Center>
    </TouchableOpacity>
  );
});
