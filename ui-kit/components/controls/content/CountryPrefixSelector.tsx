import { useEffect } from 'react';

import { useTranslation } from '@/core/i18n';

import { useReTheme } from '../../../theme';
import { accessibleGroup, Row, Typography } from '../../foundation';
import { FlagIcon, flags, type CountryVariant } from './flags';

export interface CountryPrefixSelectorProps {
  variant: CountryVariant;
  /** Receives the prefix once, when the box first shows. */
  onCountrySelected?: (prefix: string) => void;
  disabled?: boolean;
}

/** The fixed prefix before a phone number: the app knows one country, so there is nothing to choose. */
export function CountryPrefixSelector({
  variant,
  onCountrySelected,
  disabled = false,
}: CountryPrefixSelectorProps) {
  const { t } = useTranslation('accessible');
  const { AppInput } = useReTheme().components;
  const { prefix } = flags[variant];

  useEffect(() => {
    onCountrySelected?.(prefix);
    // eslint-disable-next-line react-hooks/exhaustive-deps -- told once
  }, []);

  return (
    <Row
      {...accessibleGroup}
      accessibilityRole="text"
      accessibilityLabel={`${t('CountryPrefixSelector')} ${prefix}`}
      accessibilityState={{ disabled }}
      minHeight={48}
      borderWidth={2}
      borderRadius={4}
      borderColor={AppInput.disabled.color}
      alignItems="center"
      justifyContent="space-between"
    >
      <FlagIcon variant={variant} width={24} height={24} marginLeft={12} />
      <Typography variant="bodyMedium1" marginHorizontal={12}>
        {prefix}
      </Typography>
    </Row>
  );
}
