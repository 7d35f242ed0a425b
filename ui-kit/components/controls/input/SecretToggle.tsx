/*
 * Draws the button that shows or hides a secret text. It keeps no state: its label and glyph name
 * what a press will do, and the owner of `isHidden` must change it.
 */
import { useTranslation } from '@/core/i18n';

import type { ColorName } from '../../../theme';
import { Pressable } from '../../foundation';
import { Glyph } from '../Glyph';

interface SecretToggleProps {
  isHidden: boolean;
  color: ColorName;
  onPress: () => void;
}

export function SecretToggle({ isHidden, color, onPress }: SecretToggleProps) {
  const { t } = useTranslation('accessible');
  return (
    <Pressable
      onPress={onPress}
      accessibilityLabel={t(isHidden ? 'Eye.show' : 'Eye.hide')}
      style={{ padding: 2 }}
    >
      <Glyph name={isHidden ? 'eye' : 'eyeOff'} size={20} color={color} />
    </Pressable>
  );
}
