import { useRef, useState } from 'react';

import { useTranslation } from '@/core/i18n';

import { announceLater } from '../announceLater';

export const BACK = 'back';

interface PinOptions {
  length: number;
  onPinChange?: (pin: string, length: number) => void;
  onPinCompleted?: (pin: string) => void;
}

/** The PIN that key presses build. It lives in a ref, too: two quick presses may come before the next drawing. */
export function usePin({ length, onPinChange, onPinCompleted }: PinOptions) {
  const { t } = useTranslation('accessible');
  const latest = useRef('');
  const [pin, setPin] = useState('');

  const press = (key: string) => {
    announceLater(key === BACK ? t('PinPad.Cleared') : `${t('PinPad.Selected')} ${key}`);

    const next = key === BACK ? latest.current.slice(0, -1) : latest.current + key;
    if (next.length > length) return;
    latest.current = next;
    setPin(next);
    onPinChange?.(next, length);
    if (next.length === length) {
      onPinCompleted?.(next);
      announceLater(t('PinPad.Completed'));
    }
  };

  return { pin, press };
}
